using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>The stone thrower that engineers bring along. Origin on the ground under its axle.</summary>
public static class SiegeEnginePainter
{
    static readonly SKColor Timber = new(0x8A, 0x4E, 0x28);

    public static void PaintFrame(SKCanvas canvas, PuppetLook look)
    {
        canvas.DrawPiece("M-86,-40 L86,-40 L86,-22 L-86,-22 Z", Timber, CutPattern.Studs, 17);
        canvas.DrawPiece("M-52,-36 L-8,-182 L8,-182 L-34,-36 Z", Timber);
        canvas.DrawPiece("M52,-36 L8,-182 L-8,-182 L34,-36 Z", Timber.Lighter(0.1f));
        canvas.DrawBand("M-30,-98 L30,-98 L33,-86 L-33,-86 Z", look.Colours.Trim);
        PaintWheel(canvas, -60, look.Colours.Main);
        PaintWheel(canvas, 60, look.Colours.Main);
    }

    /// <summary>The throwing beam; its pivot is the top of the frame.</summary>
    public static void PaintBeam(SKCanvas canvas, PuppetLook look)
    {
        canvas.DrawPiece("M-154,-8 L92,-10 L92,10 L-154,6 Z", Timber.Lighter(0.06f), CutPattern.Studs, 20);
        canvas.DrawPiece("M70,4 L104,4 L112,54 L62,54 Z", look.Colours.Second, CutPattern.Meander, 17);
        canvas.DrawPiece("M-184,-12 C-176,16 -140,16 -132,-12 Z", look.Colours.Second);
        canvas.DrawPiece(Shapes.Circle(-158, -22, 19), Palette.Silver.Darker(0.45f));
        canvas.DrawKnot(0, 0, look.Colours.Trim);
    }

    static void PaintWheel(SKCanvas canvas, float x, SKColor colour)
    {
        canvas.DrawPiece(Shapes.Circle(x, -26, 27), colour);
        for (var i = 0; i < 4; i++)
            canvas.DrawAt(x, -26, 1, () => canvas.Stroke("M-19,0 L19,0", LeatherPainter.GetCutoutColour(colour), 3), turn: i * 45);
        canvas.Dot(x, -26, 7, Palette.Ink);
        canvas.Dot(x, -26, 4.4f, Palette.Gold);
    }
}
