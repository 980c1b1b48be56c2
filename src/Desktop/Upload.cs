using System.Buffers;
using System.Runtime.InteropServices;
using Morvesk.Platform;
using SkiaSharp;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Morvesk.Desktop;

/// <summary>Where a picture was uploaded to. Freed together with the picture.</summary>
sealed class Upload(TextureRegion region, TextureAtlas? atlas, Rectangle area) : IUploadedPicture
{
    /// <summary>The opacity of a pixel is its highest byte.</summary>
    const uint Opaque = 0xFF000000;

    /// <summary>Pixels that are handed over at a time. The buffer stays, so it must not be as large as a picture.</summary>
    const int PixelsPerStrip = 1 << 16;

    int version = -1;

    public TextureRegion Region => region;

    public void Refresh(Picture picture)
    {
        if (version == picture.Version)
            return;
        version = picture.Version;
        if (atlas is not null)
            atlas.Write(picture, area);
        else
            Write(MemoryMarshal.Cast<byte, uint>(picture.Bitmap.GetPixelSpan()));
    }

    public void CopyTo(SKBitmap target)
    {
        var pixels = new byte[target.ByteCount];
        region.Texture.GetData(0, atlas is null ? null : area, pixels, 0, pixels.Length);
        pixels.CopyTo(target.GetPixelSpan());
    }

    public void Dispose()
    {
        if (atlas is not null)
            atlas.Release(area);
        else
            region.Texture.Dispose();
    }

    void Write(ReadOnlySpan<uint> pixels)
    {
        var (width, height) = (region.Texture.Width, region.Texture.Height);
        var rows = Math.Max(PixelsPerStrip / width, 1);
        var buffer = ArrayPool<uint>.Shared.Rent(rows * width);
        for (var y = 0; y < height; y += rows)
        {
            var strip = pixels.Slice(y * width, Math.Min(rows, height - y) * width);
            strip.CopyTo(buffer);
            region.Texture.SetData(0, new(0, y, width, strip.Length / width), buffer, 0, strip.Length);
        }
        ArrayPool<uint>.Shared.Return(buffer);
        region = region with { IsOpaque = !pixels.ContainsAnyExceptInRange(Opaque, uint.MaxValue) };
    }
}
