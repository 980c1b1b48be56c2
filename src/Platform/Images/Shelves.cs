namespace Morvesk.Platform;

/// <summary>
/// Finds room for small pictures on a large one. They stand on shelves; a shelf that has become empty takes others, together with
/// its empty neighbours.
/// </summary>
public sealed class Shelves(int width, int height)
{
    readonly List<Shelf> shelves = [new(0, height)];

    /// <returns>The upper left corner; none when it is full.</returns>
    public (int X, int Y)? Reserve(int pictureWidth, int pictureHeight)
    {
        // A low picture on a high shelf would waste the room above it.
        var shelf = shelves.Find(shelf =>
            shelf.Pictures > 0 && shelf.Height >= pictureHeight && shelf.Height <= pictureHeight * 5 / 4 && shelf.End + pictureWidth <= width);
        shelf ??= pictureWidth <= width ? Open(pictureHeight) : null;
        if (shelf is null)
            return null;
        var x = shelf.End;
        shelf.End += pictureWidth;
        shelf.Pictures++;
        return (x, shelf.Top);
    }

    /// <param name="y">As <see cref="Reserve"/> gave it.</param>
    public void Release(int y)
    {
        var index = shelves.FindIndex(shelf => shelf.Top == y);
        var shelf = shelves[index];
        if (--shelf.Pictures > 0)
            return;
        shelf.End = 0;
        if (index + 1 < shelves.Count && shelves[index + 1].Pictures == 0)
            Join(index);
        if (index > 0 && shelves[index - 1].Pictures == 0)
            Join(index - 1);
    }

    Shelf? Open(int needed)
    {
        var index = shelves.FindIndex(shelf => shelf.Pictures == 0 && shelf.Height >= needed);
        if (index < 0)
            return null;
        var shelf = shelves[index];
        if (shelf.Height > needed)
        {
            shelves.Insert(index + 1, new(shelf.Top + needed, shelf.Height - needed));
            shelf.Height = needed;
        }
        return shelf;
    }

    void Join(int index)
    {
        shelves[index].Height += shelves[index + 1].Height;
        shelves.RemoveAt(index + 1);
    }

    sealed class Shelf(int top, int height)
    {
        public int Top => top;
        public int Height { get; set; } = height;
        public int End { get; set; }
        public int Pictures { get; set; }
    }
}
