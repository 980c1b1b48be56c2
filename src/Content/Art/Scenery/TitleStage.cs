using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Before the play: the bare stage and the name of the game, and the closed curtain between two scenes.</summary>
public static class TitleStage
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("title-stage", 852, 1386, PaintStage),
        new("title-earth", 852, 250, PaintEarth),
        new("title-name", 620, 300, PaintName) { ScalesUniformly = true },
        new("curtain", 852, 1386, PaintCurtain),
    ];

    static void PaintStage(SKCanvas canvas, SKRect box)
    {
        var (x, y) = (box.MidX, box.Top + 137); // the usual window begins 125 below
        LampScreen.Paint(canvas, box, new(x, y + 560), 0.12f);
        Landscape.PaintGlowingDisc(canvas, x, y + 640, 176, new(0xF4, 0x9A, 0x4E));
        var ground = new SKRect(box.Left, y + 420, box.Right, box.Bottom);
        Landscape.PaintPeaks(canvas, ground, y + 860, 250, 6, new(0xD8, 0xA6, 0x62), new(0xF0, 0xD4, 0x98), new Dice(3));
        Landscape.PaintPeaks(canvas, ground, y + 960, 200, 5, new(0xA4, 0x5A, 0x34), new(0xD8, 0x9A, 0x58), new Dice(8));
        Landscape.PaintCloudBank(canvas, x - 210, y + 830, 1.1f, Palette.Parchment, 0.9f);
        Landscape.PaintCloudBank(canvas, x + 240, y + 800, 1, Palette.Parchment, 0.9f);
        Grounds.DarkenBottom(canvas, new(box.Left, y + 900, box.Right, box.Bottom), 0.3f, 1);
    }

    /// <summary>The ground at the feet of the figures on the stage.</summary>
    static void PaintEarth(SKCanvas canvas, SKRect box)
    {
        Landscape.PaintPeaks(canvas, box, box.Top + 34, 26, 8, new(0x5A, 0x1E, 0x14), Palette.Lacquer, new Dice(12));
        using var earth = Shapes.Box(new(box.Left, box.Top + 56, box.Right, box.Bottom));
        canvas.FillGradient(earth, Palette.Lacquer.Fade(0), Palette.Lacquer.Fade(0.9f), Palette.Lacquer);
    }

    static void PaintName(SKCanvas canvas, SKRect box)
    {
        canvas.DrawAt(box.MidX, box.Top, 1, () =>
        {
            Lacquer.PaintSeal(canvas, 0, 56, 56, "燈影");
            canvas.WriteOutlined("MORVESK", 0, 200, 106, Palette.LacquerRed, Palette.LampCore, 6);
            canvas.WriteOutlined("Warlords by lamplight", 0, 256, 36, Palette.LacquerRed, Palette.LampCore, 4);
            canvas.Stroke("M-224,280 L224,280", Palette.Vermilion, 3.4f);
            canvas.Stroke("M-190,288 L190,288", Palette.Gold, 1.8f);
        });
    }

    /// <summary>Closed while the next scene is prepared.</summary>
    static void PaintCurtain(SKCanvas canvas, SKRect box)
    {
        Stage.PaintDrape(canvas, box, folds: 11);
        canvas.DrawAt(box.MidX, box.MidY - 60, 1, () =>
        {
            using var disc = Shapes.Circle(0, 0, 126);
            canvas.FillBlurred(disc, Palette.Lacquer.Fade(0.7f), 16);
            canvas.FillRadialGradient(disc, new(0, -30), 170, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
            canvas.Mottle(disc, 0.3f);
            canvas.Stroke(disc, Palette.Lacquer, 12);
            canvas.Stroke(disc, Palette.Gold, 5);
            canvas.Write("燈影", 0, 38, 104, Palette.LacquerRed, SKTextAlign.Center);
        });
        Grounds.DarkenBottom(canvas, box, 0.7f, 0.6f);
        canvas.DrawAt(box.Left, box.Top, 1, () => Stage.PaintValance(canvas, box.Width, 236, 9));
        // The lower edge is visible when the curtain rises.
        canvas.Line(new(box.Left, box.Bottom - 22), new(box.Right, box.Bottom - 22), Palette.Gold, 6);
        canvas.Line(new(box.Left, box.Bottom - 5), new(box.Right, box.Bottom - 5), Palette.GoldLight, 10);
    }
}
