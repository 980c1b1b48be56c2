using System.Buffers;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Morvesk.Desktop;

/// <summary>
/// A large texture that many small pictures share, so that a whole screen of icons and letters is drawn at once.
/// </summary>
sealed class Page : IDisposable
{
    /// <summary>Pixels. Larger pictures would leave much of a page empty, and get a texture of their own.</summary>
    const int LargestPicture = 256 * 256;

    const int LongestSide = 512;

    /// <summary>Smaller pages would waste less of the last one, but each change from one to the other costs time.</summary>
    const int Size = 2048;

    /// <summary>Every page has a white corner, so that plain colours need no change of texture.</summary>
    const int White = 4;

    readonly Shelves shelves = new(Size, Size);
    int pictures;

    public Page(GraphicsDevice device)
    {
        Texture = WindowTexture.Make(device, Size, Size);
        shelves.Reserve(White, White);
        Texture.SetData(0, new(0, 0, White, White), Enumerable.Repeat(uint.MaxValue, White * White).ToArray(), 0, White * White);
    }

    public Texture2D Texture { get; }

    public static bool Takes(Picture picture) =>
        picture.Width * picture.Height <= LargestPicture && Math.Max(picture.Width, picture.Height) <= LongestSide;

    public bool IsEmpty => pictures == 0;

    public static Spot PlainColour(Texture2D page) => new(page, new(White / 2f / Size), default);

    /// <summary>Finds room for a picture and an edge of one pixel around it.</summary>
    public Rectangle? Reserve(int width, int height, bool canWaste)
    {
        if (shelves.Reserve(width + 2, height + 2, canWaste) is not var (x, y))
            return null;
        pictures++;
        return new(x + 1, y + 1, width, height);
    }

    public void Release(Rectangle place)
    {
        shelves.Release(place.X - 1, place.Y - 1, place.Width + 2);
        pictures--;
    }

    /// <summary>The edge repeats the outermost pixels; otherwise neighbours would show where a picture is scaled.</summary>
    public void Write(Picture picture, Rectangle place)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Bitmap.GetPixelSpan());
        var (width, height) = (place.Width + 2, place.Height + 2);
        var withEdge = ArrayPool<uint>.Shared.Rent(width * height);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(Math.Clamp(y - 1, 0, place.Height - 1) * place.Width, place.Width);
            var target = withEdge.AsSpan(y * width, width);
            row.CopyTo(target[1..]);
            (target[0], target[^1]) = (row[0], row[^1]);
        }
        Texture.SetData(0, new(place.X - 1, place.Y - 1, width, height), withEdge, 0, width * height);
        ArrayPool<uint>.Shared.Return(withEdge);
    }

    public void Dispose() => Texture.Dispose();
}
