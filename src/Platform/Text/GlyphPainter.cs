using System.Runtime.InteropServices;
using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>
/// Paints each glyph once for every size in pixels at which it is shown. The window keeps these small pictures together in shared
/// textures. Glyphs that haven't been shown for a while are removed to make room.
/// </summary>
sealed class GlyphPainter(Stage stage) : IDisposable
{
    /// <summary>Larger letters are stretched from this size.</summary>
    public const float MaxSize = 400;

    /// <summary>Steps within a pixel, for positions and sizes. Without them, small letters would be spaced unevenly.</summary>
    public const int SubpixelSteps = 4;

    const int DefaultLimit = 4000;
    const int FramesToKeep = 120;

    readonly Dictionary<ulong, PaintedGlyph> glyphs = [];
    int limit = DefaultLimit;

    /// <param name="step">How many steps within a pixel the glyph is shifted right.</param>
    public PaintedGlyph GetOrPaint(Glyph glyph, float size, int step, Brush brush)
    {
        var steps = (ulong)Math.Max(size * SubpixelSteps + 0.5f, SubpixelSteps);
        var (edge, blur) = (Math.Min((ulong)(brush.Edge * SubpixelSteps + 0.5f), 255), Math.Min((ulong)(brush.Blur * SubpixelSteps + 0.5f), 255));
        var key = glyph.Id | steps << 16 | (ulong)step << 28 | edge << 30 | blur << 38 | (ulong)glyph.Font.Number << 46;
        if (!glyphs.TryGetValue(key, out var painted))
        {
            MakeRoom();
            glyphs[key] = painted = Paint(glyph,
                steps / (float)SubpixelSteps, step / (float)SubpixelSteps, edge / (float)SubpixelSteps, blur / (float)SubpixelSteps);
        }
        painted.LastUsedFrame = stage.Clock.Frame;
        return painted;
    }

    public void Dispose()
    {
        foreach (var glyph in glyphs.Values)
            glyph.Picture?.Dispose();
        glyphs.Clear();
    }

    void MakeRoom()
    {
        if (glyphs.Count < limit)
            return;
        foreach (var (key, glyph) in glyphs)
        {
            if (glyph.LastUsedFrame >= stage.Clock.Frame - FramesToKeep)
                continue;
            glyph.Picture?.Dispose();
            glyphs.Remove(key);
        }
        limit = Math.Max(DefaultLimit, glyphs.Count * 2);
    }

    static PaintedGlyph Paint(Glyph glyph, float size, float shift, float edge, float blur)
    {
        using var font = new SKFont(glyph.Font.Typeface, size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.Slight };
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        if (edge > 0)
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, edge * 2, SKStrokeJoin.Round);
        using var softness = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur / 2) : null;
        paint.MaskFilter = softness;

        font.MeasureText([glyph.Id], out var ink, paint);
        if (ink.IsEmpty)
            return new(null, default);
        var margin = 1 + (int)MathF.Ceiling(blur * 1.5f);
        var (left, top) = ((int)MathF.Floor(ink.Left + shift) - margin, (int)MathF.Floor(ink.Top) - margin);
        var (right, bottom) = ((int)MathF.Ceiling(ink.Right + shift) + margin, (int)MathF.Ceiling(ink.Bottom) + margin);

        using var builder = new SKTextBlobBuilder();
        builder.AddRun([glyph.Id], font, new(shift - left, -top));
        using var blob = builder.Build();
        using var bitmap = new SKBitmap(new SKImageInfo(right - left, bottom - top, Picture.Format, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap))
            canvas.DrawText(blob, 0, 0, paint);

        var visible = GetVisibleBounds(bitmap);
        if (visible.IsEmpty)
            return new(null, default);
        // An empty pixel all around keeps the edge as smooth as the rest when the picture is stretched.
        var cut = Picture.Paint(visible.Width + 2, visible.Height + 2,
            canvas => canvas.DrawBitmap(bitmap, 1 - visible.Left, 1 - visible.Top, SKSamplingOptions.Default));
        return new(cut, new(left + visible.Left, -top - visible.Bottom, visible.Width, visible.Height));
    }

    /// <summary>The visible part. Fonts report a larger one, and every pixel drawn costs time on machines without a graphics card.</summary>
    static SKRectI GetVisibleBounds(SKBitmap bitmap)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        var (left, top, right, bottom) = (bitmap.Width, bitmap.Height, 0, 0);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.Width, bitmap.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }
        return new(left, top, right, bottom);
    }
}
