namespace Morvesk.Platform;

/// <summary>
/// Finds room for small pictures on a large one. They are placed on shelves, and later ones fill the gaps of those removed. Empty
/// neighbouring shelves are merged.
/// </summary>
public sealed class ShelfPacker(int width, int height)
{
    readonly List<Shelf> shelves = [new(0, height, width)];

    /// <param name="allowWaste">Whether a low picture may go on a high shelf, wasting the space above it.</param>
    /// <returns>The upper left corner; null if there is no room.</returns>
    public (int X, int Y)? Reserve(int pictureWidth, int pictureHeight, bool allowWaste = false)
    {
        foreach (var shelf in shelves)
        {
            if (!shelf.IsEmpty && shelf.Height >= pictureHeight
                && (allowWaste || shelf.Height <= pictureHeight * 5 / 4) && shelf.Reserve(pictureWidth) is { } x)
                return (x, shelf.Top);
        }
        return pictureWidth <= width && Open(pictureHeight) is { } opened ? (opened.Reserve(pictureWidth)!.Value, opened.Top) : null;
    }

    /// <summary>Frees the place that <see cref="Reserve"/> returned.</summary>
    public void Release(int x, int y, int pictureWidth)
    {
        var index = shelves.FindIndex(shelf => shelf.Top == y);
        shelves[index].Release(x, pictureWidth);
        if (!shelves[index].IsEmpty)
            return;
        if (index + 1 < shelves.Count && shelves[index + 1].IsEmpty)
            MergeWithNext(index);
        if (index > 0 && shelves[index - 1].IsEmpty)
            MergeWithNext(index - 1);
    }

    Shelf? Open(int needed)
    {
        var index = shelves.FindIndex(shelf => shelf.IsEmpty && shelf.Height >= needed);
        if (index < 0)
            return null;
        var shelf = shelves[index];
        if (shelf.Height > needed)
        {
            shelves.Insert(index + 1, new(shelf.Top + needed, shelf.Height - needed, width));
            shelf.Height = needed;
        }
        return shelf;
    }

    void MergeWithNext(int index)
    {
        shelves[index].Height += shelves[index + 1].Height;
        shelves.RemoveAt(index + 1);
    }

    sealed class Shelf(int top, int height, int width)
    {
        /// <summary>The free parts from left to right; they never touch.</summary>
        readonly List<(int Start, int End)> gaps = [(0, width)];

        public int Top => top;
        public int Height { get; set; } = height;
        public bool IsEmpty => gaps is [(0, var end)] && end == width;

        public int? Reserve(int needed)
        {
            for (var i = 0; i < gaps.Count; i++)
            {
                var (start, end) = gaps[i];
                if (end - start < needed)
                    continue;
                if (end - start == needed)
                    gaps.RemoveAt(i);
                else
                    gaps[i] = (start + needed, end);
                return start;
            }
            return null;
        }

        public void Release(int start, int length)
        {
            var end = start + length;
            var next = gaps.FindIndex(gap => gap.Start >= end);
            if (next < 0)
                next = gaps.Count;
            if (next < gaps.Count && gaps[next].Start == end)
            {
                end = gaps[next].End;
                gaps.RemoveAt(next);
            }
            if (next > 0 && gaps[next - 1].End == start)
                gaps[next - 1] = (gaps[next - 1].Start, end);
            else
                gaps.Insert(next, (start, end));
        }
    }
}
