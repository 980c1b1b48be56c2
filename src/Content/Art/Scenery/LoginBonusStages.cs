using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The lamp-lit stages on which the host greets the player and hands over the gift of the day.</summary>
public static class LoginBonusStages
{
    /// <summary>The upper edge of the floor.</summary>
    const float Floor = 765;

    static readonly SKPoint GiftCentre = new(590, 501);

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-welcome", 852, 1386, (canvas, box) => PaintStage(canvas, box, far =>
        {
            Landscape.PaintPeaks(canvas, far, Floor - 40, 250, 5, new(0xE4, 0xB2, 0x6C), new(0xF4, 0xDC, 0xA4), new Dice(8));
            Landscape.PaintPeaks(canvas, far, Floor - 10, 120, 7, new(0xB8, 0x66, 0x3A), new(0xE6, 0xB4, 0x70), new Dice(3));
        })),
        new("ground-roll-call", 852, 1386, (canvas, box) => PaintStage(canvas, box, _ => { })),
    ];

    static void PaintStage(SKCanvas canvas, SKRect box, Action<SKRect> paintBackdrop)
    {
        LampScreen.Paint(canvas, box, new(406, 485), 0.15f);
        using (var rays = Shapes.Star(GiftCentre.X, GiftCentre.Y, 860, 96, 20))
            canvas.FillRadialGradient(rays, GiftCentre, 600, Palette.LampCore, Palette.GoldLight.Fade(0.5f), Palette.GoldLight.Fade(0));
        paintBackdrop(new(box.Left, 300, box.Right, box.Bottom));
        Landscape.PaintCloudBank(canvas, 146, Floor + 8, 1.2f, Palette.Parchment);
        Landscape.PaintCloudBank(canvas, 706, Floor + 14, 1.3f, Palette.Parchment);
        Grounds.PaintBoards(canvas, new(box.Left, Floor, box.Right, box.Bottom));
    }
}
