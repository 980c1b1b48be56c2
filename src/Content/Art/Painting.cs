using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art;

/// <summary>Widths of the edges that keep their size when a picture is stretched.</summary>
public readonly record struct Borders(float Left, float Top, float Right, float Bottom)
{
    public Borders(float all) : this(all, all, all, all)
    {
    }

    /// <summary>The same, reduced so that they don't overlap in a small picture.</summary>
    public Borders LimitTo(float width, float height)
    {
        var (scaleX, scaleY) = (Math.Min(1, width / (Left + Right)), Math.Min(1, height / (Top + Bottom)));
        return new(Left * scaleX, Top * scaleY, Right * scaleX, Bottom * scaleY);
    }

    public SKRect Shrink(SKRect box) => new(box.Left + Left, box.Top + Top, box.Right - Right, box.Bottom - Bottom);
}

/// <summary>
/// A picture that is painted on demand, at the size that is needed. Sizes are units of the canvas.
/// Painting takes 1 to 100 ms, so cache the pictures that you show.
/// </summary>
public sealed record Painting(string Name, float Width, float Height, Action<SKCanvas, SKRect> Draw)
{
    /// <summary>For nine-slice stretching; all zero where the picture must not be stretched.</summary>
    public Borders Slice { get; init; }

    /// <summary>Scales as a whole, like a seal; in other pictures only the middle grows or shrinks.</summary>
    public bool ScalesUniformly { get; init; }

    /// <summary>The same picture in another size. Corners and lines of a panel keep their width, unlike when it is stretched.</summary>
    public Painting WithSize(float width, float height) =>
        this with { Width = width, Height = height, Slice = Slice.LimitTo(width, height), Draw = ScalesUniformly ? (canvas, box) => DrawScaled(canvas, box) : Draw };

    /// <summary>RGBA pixels with premultiplied alpha.</summary>
    public SKBitmap Paint(float scale = 1)
    {
        var bitmap = new SKBitmap(new SKImageInfo(ToPixels(Width * scale), ToPixels(Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(bitmap.Width / Width, bitmap.Height / Height);
        Draw(canvas, SKRect.Create(Width, Height));
        return bitmap;
    }

    void DrawScaled(SKCanvas canvas, SKRect box)
    {
        var scale = MathF.Min(box.Width / Width, box.Height / Height);
        canvas.DrawAt(box.MidX - Width * scale / 2, box.MidY - Height * scale / 2, scale, () => Draw(canvas, SKRect.Create(Width, Height)));
    }

    static int ToPixels(float length) => Math.Max(1, (int)MathF.Round(length));
}
