using System.Buffers;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Morvesk.Desktop;

/// <summary>What the window has made of a picture. It goes with the picture.</summary>
sealed class Upload(Spot spot, Page? page, Rectangle place) : IDisposable
{
    /// <summary>The opacity of a pixel stands in its highest byte.</summary>
    const uint Opaque = 0xFF000000;

    int version = -1;

    public Spot Spot => spot;

    public void Refresh(Picture picture)
    {
        if (version == picture.Version)
            return;
        version = picture.Version;
        if (page is not null)
            page.Write(picture, place);
        else
            Write(picture.Bitmap.GetPixelSpan());
    }

    public void Dispose()
    {
        if (page is not null)
            page.Release(place);
        else
            spot.Texture.Dispose();
    }

    void Write(ReadOnlySpan<byte> pixels)
    {
        // Millions of bytes: as garbage they would be felt.
        var buffer = ArrayPool<byte>.Shared.Rent(pixels.Length);
        pixels.CopyTo(buffer);
        spot.Texture.SetData(buffer, 0, pixels.Length);
        ArrayPool<byte>.Shared.Return(buffer);
        spot = spot with { IsSolid = !MemoryMarshal.Cast<byte, uint>(pixels).ContainsAnyExceptInRange(Opaque, uint.MaxValue) };
    }
}
