using SkiaSharp;

namespace Morvesk.Content.Art.Basics;

/// <summary>The colours of the lamp-lit stage.</summary>
public static class Palette
{
    public static readonly SKColor Lacquer = new(0x1A, 0x12, 0x10);
    public static readonly SKColor LacquerWarm = new(0x2E, 0x16, 0x12);
    public static readonly SKColor LacquerRed = new(0x4A, 0x17, 0x12);
    public static readonly SKColor Shade = new(0x26, 0x0F, 0x0A);
    public static readonly SKColor Ink = new(0x1F, 0x12, 0x0E);
    public static readonly SKColor LampCore = new(0xFF, 0xF4, 0xD6);
    public static readonly SKColor Parchment = new(0xF3, 0xDF, 0xB6);
    public static readonly SKColor ParchmentDeep = new(0xE0, 0xB8, 0x70);
    public static readonly SKColor Bone = new(0xF7, 0xEB, 0xD3);
    public static readonly SKColor Vermilion = new(0xC8, 0x32, 0x1F);
    public static readonly SKColor Jade = new(0x2F, 0x7F, 0x6B);
    public static readonly SKColor Indigo = new(0x27, 0x40, 0x6F);
    public static readonly SKColor Gold = new(0xD9, 0xA4, 0x41);
    public static readonly SKColor GoldLight = new(0xF6, 0xD9, 0x8A);
    public static readonly SKColor Silver = new(0xC4, 0xCE, 0xDA);
    public static readonly SKColor Plum = new(0x7A, 0x2E, 0x55);
    public static readonly SKColor Umber = new(0x7B, 0x4A, 0x26);

    public static SKColor Mix(this SKColor from, SKColor to, float fraction) => new(
        Blend(from.Red, to.Red, fraction),
        Blend(from.Green, to.Green, fraction),
        Blend(from.Blue, to.Blue, fraction),
        Blend(from.Alpha, to.Alpha, fraction));

    public static SKColor Lighter(this SKColor colour, float fraction) => colour.Mix(LampCore.WithAlpha(colour.Alpha), fraction);

    /// <summary>Shadows on this stage are red-brown, never grey.</summary>
    public static SKColor Darker(this SKColor colour, float fraction) => colour.Mix(Shade.WithAlpha(colour.Alpha), fraction);

    public static SKColor Fade(this SKColor colour, float factor) => colour.WithAlpha((byte)(colour.Alpha * factor));

    static byte Blend(byte from, byte to, float fraction) => (byte)Math.Clamp(from + (to - from) * fraction, 0, 255);
}
