using System.Buffers;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Morvesk.Desktop;

/// <summary>
/// A large texture that many small pictures share, so that a whole screen of icons and letters is drawn at once.
/// </summary>
sealed class TextureAtlas : IDisposable
{
    /// <summary>Pixels. Larger pictures would leave much of an atlas empty, and get a texture of their own.</summary>
    const int MaxPixels = 256 * 256;

    const int MaxSide = 512;

    /// <summary>Smaller atlases would waste less of the last one, but each change from one to the other costs time.</summary>
    const int Size = 2048;

    /// <summary>Every atlas has a white corner, so that plain colours need no change of texture.</summary>
    const int WhiteSize = 4;

    readonly ShelfPacker packer = new(Size, Size);
    int pictures;

    public TextureAtlas(GraphicsDevice device)
    {
        Texture = TextureFactory.Make(device, Size, Size);
        packer.Reserve(WhiteSize, WhiteSize);
        Texture.SetData(0, new(0, 0, WhiteSize, WhiteSize), Enumerable.Repeat(uint.MaxValue, WhiteSize * WhiteSize).ToArray(), 0, WhiteSize * WhiteSize);
    }

    public Texture2D Texture { get; }

    public static bool CanHold(Picture picture) =>
        picture.Width * picture.Height <= MaxPixels && Math.Max(picture.Width, picture.Height) <= MaxSide;

    public bool IsEmpty => pictures == 0;

    public static TextureRegion GetWhitePixel(Texture2D texture) => new(texture, new(WhiteSize / 2f / Size), default);

    /// <summary>Finds room for a picture and an edge of one pixel around it.</summary>
    public Rectangle? Reserve(int width, int height, bool allowWaste)
    {
        if (packer.Reserve(width + 2, height + 2, allowWaste) is not var (x, y))
            return null;
        pictures++;
        return new(x + 1, y + 1, width, height);
    }

    public void Release(Rectangle area)
    {
        packer.Release(area.X - 1, area.Y - 1, area.Width + 2);
        pictures--;
    }

    /// <summary>The edge repeats the outermost pixels; otherwise neighbours would show where a picture is scaled.</summary>
    public void Write(Picture picture, Rectangle area)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Bitmap.GetPixelSpan());
        var (width, height) = (area.Width + 2, area.Height + 2);
        var withEdge = ArrayPool<uint>.Shared.Rent(width * height);
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(Math.Clamp(y - 1, 0, area.Height - 1) * area.Width, area.Width);
            var target = withEdge.AsSpan(y * width, width);
            row.CopyTo(target[1..]);
            (target[0], target[^1]) = (row[0], row[^1]);
        }
        Texture.SetData(0, new(area.X - 1, area.Y - 1, width, height), withEdge, 0, width * height);
        ArrayPool<uint>.Shared.Return(withEdge);
    }

    public void Dispose() => Texture.Dispose();
}
