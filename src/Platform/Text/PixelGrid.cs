using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// Aligns a text with the pixels of the picture. Letters that are upright and at rest are painted for exactly these pixels. While a
/// text grows, shrinks or turns, its letters are stretched instead of being repainted for every frame.
/// </summary>
struct PixelGrid
{
    /// <summary>Frames of rest after which letters are repainted.</summary>
    const int RestFrames = 4;

    float lastScale;
    int frames;
    Vector2 origin;

    /// <summary>Whether the pixels of the letters coincide with those of the picture.</summary>
    public bool IsPixelPerfect { get; private set; }

    /// <summary>Pixels per unit for which letters are painted.</summary>
    public float PaintScale { get; private set; }

    public void Update(DrawList list, WindowArea window)
    {
        var m = list.Transform;
        var (right, up) = (new Vector2(m.M11, m.M12), new Vector2(m.M21, m.M22));
        var isFlat = list.View == 0;
        var now = isFlat ? window.PictureScale * Math.Max(right.Length(), up.Length()) : window.PictureScale;
        if (PaintScale == 0)
            PaintScale = window.PictureScale;

        frames = IsSame(now, lastScale) ? frames + 1 : 0;
        lastScale = now;
        if (frames >= RestFrames && now > 0)
            PaintScale = now;
        else if (now > PaintScale)
            PaintScale = Math.Max(PaintScale, window.PictureScale); // a small text is coming closer

        IsPixelPerfect = isFlat && IsSame(now, PaintScale) && right.X > 0 && up.Y > 0 && Math.Abs(right.Y) + Math.Abs(up.X) < 1e-4f && IsSame(right.X, up.Y);
        origin = window.ToPicture(new(m.M41, m.M42));
    }

    /// <summary>Moves a point, in pixels from the text's pivot, to the nearest whole pixel of the picture.</summary>
    public readonly Vector2 Snap(Vector2 pixels) => IsPixelPerfect ? Round(origin + pixels) - origin : pixels;

    /// <summary>Splits a distance on a line into whole pixels and the steps within a pixel.</summary>
    public readonly (float Pixels, int Step) Split(float distance)
    {
        if (!IsPixelPerfect)
            return (distance, 0);
        var steps = (int)MathF.Round(distance * GlyphPainter.SubpixelSteps);
        return (steps / GlyphPainter.SubpixelSteps, steps % GlyphPainter.SubpixelSteps);
    }

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    static bool IsSame(float a, float b) => Math.Abs(a - b) <= 0.001f * Math.Abs(b);
}
