using SkiaSharp;

namespace Morvesk.Platform;

/// <summary>Red, green, blue and opacity from 0 to 1, not premultiplied. Values above 1 brighten.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>White with an opacity of 0, so that white can fade to it without darkening.</summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    /// <summary>Converts a number such as 0xC8321F.</summary>
    public static Color Hex(int rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    public static Color Lerp(Color from, Color to, float fraction) => new(
        from.R + (to.R - from.R) * fraction,
        from.G + (to.G - from.G) * fraction,
        from.B + (to.B - from.B) * fraction,
        from.A + (to.A - from.A) * fraction);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static implicit operator Color(SKColor color) =>
        new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);
}
