using Morvesk.Content.Art;
using SkiaSharp;

namespace Morvesk.Content.Bundles;

static class PaintingFile
{
    /// <summary>Fast compression: the smallest file would take longer than the painting.</summary>
    static readonly SKPngEncoderOptions FastCompression = new(SKPngEncoderFilterFlags.Sub, 1);

    public static byte[] ToPng(this Painting painting)
    {
        using var bitmap = painting.Paint();
        using var pixels = bitmap.PeekPixels();
        using var png = pixels.Encode(FastCompression)!;
        return png.ToArray();
    }
}
