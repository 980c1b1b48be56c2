using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The warm parchment screen with the lamp behind it, before which the figures play.</summary>
public static class LampScreen
{
    static readonly SKColor Glow = new(0xC8, 0x74, 0x30);

    /// <summary>Dimming runs from 0, a full lamp, to 1, a lamp turned low so that cards and panels stand out.</summary>
    public static void Paint(SKCanvas canvas, SKRect box, SKPoint? lamp = null, float dimming = 0)
    {
        var centre = lamp ?? new SKPoint(box.MidX, box.Top + box.Height * 0.42f);
        using var sheet = Shapes.Box(box);
        var radius = MathF.Max(box.Width, box.Height) * 0.78f;
        canvas.FillRadialGradient(sheet, centre, radius,
            Palette.LampCore.Mix(Glow, dimming),
            Palette.Parchment.Mix(Palette.ParchmentDeep, 0.25f).Mix(Glow.Darker(0.25f), dimming),
            Palette.ParchmentDeep.Mix(Glow, 0.3f).Darker(0.05f + dimming * 0.55f),
            Palette.Umber.Mix(Palette.Vermilion, 0.12f).Darker(0.2f + dimming * 0.6f));
        canvas.Mottle(sheet, 0.16f, 2.6f);
        canvas.Mottle(sheet, 0.14f, 0.4f);
    }
}
