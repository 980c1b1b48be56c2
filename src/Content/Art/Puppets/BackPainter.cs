using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>The cloak behind a figure, the loose ends of its belt, and the flags of a general.</summary>
public static class BackPainter
{
    public static void PaintCloak(SKCanvas canvas, PuppetLook look)
    {
        var cloth = look.Colours.Main;
        canvas.DrawPiece("M26,-6 C0,-14 -24,-8 -40,14 C-64,60 -80,130 -124,212 C-104,214 -96,226 -84,224 C-70,222 -62,238 -46,234 " +
            "C-32,230 -22,242 -6,234 C20,160 40,80 26,-6 Z",
            cloth.Darker(0.12f), look.SecondPattern == CutPattern.Meander ? CutPattern.Clouds : look.SecondPattern, 30);
        canvas.Stroke("M-24,6 C-44,70 -64,140 -92,206 M-8,6 C-20,80 -32,150 -48,220", Palette.Ink.Fade(0.6f), 2.4f);
        canvas.Stroke("M-112,204 C-96,206 -90,216 -80,214 C-66,212 -58,226 -44,222 C-30,220 -20,230 -8,224", look.Colours.Trim, 5);
    }

    /// <summary>Two loose ends of the belt, blown back; they give even a standing figure some life.</summary>
    public static void PaintSash(SKCanvas canvas, PuppetLook look)
    {
        var cloth = look.Colours.Trim.Mix(look.Colours.Main, 0.25f);
        canvas.DrawPiece("M8,-8 C-30,-14 -44,20 -72,16 C-92,14 -100,0 -122,8 L-116,20 L-126,30 C-104,26 -96,38 -72,38 C-44,38 -30,10 8,10 Z", cloth);
        canvas.DrawPiece("M8,-4 C-18,6 -22,44 -52,54 C-70,60 -80,52 -98,66 L-90,74 L-94,88 C-78,76 -64,82 -46,74 C-14,62 -12,24 10,12 Z",
            cloth.Darker(0.18f));
    }

    public static void PaintFlags(SKCanvas canvas, PuppetLook look)
    {
        foreach (var turn in new[] { -62f, -40f, -18f })
            canvas.DrawAt(0, 0, 1, () =>
            {
                canvas.Stroke("M0,0 L0,-172", Palette.Ink, 6);
                canvas.Stroke("M0,0 L0,-172", look.Colours.Trim, 2.6f);
                canvas.DrawPiece("M-1,-168 C-26,-160 -50,-136 -84,-134 C-64,-112 -34,-96 -1,-92 Z", look.Colours.Second, CutPattern.None, 12, () =>
                {
                    canvas.Stroke("M-6,-158 C-26,-150 -44,-134 -66,-130 C-48,-114 -30,-106 -6,-102", look.Colours.Trim.Lighter(0.3f), 3);
                    canvas.Dot(-24, -130, 9, LeatherPainter.GetCutoutColour(look.Colours.Second));
                    canvas.Dot(-24, -130, 4, look.Colours.Second);
                });
                canvas.Dot(0, -176, 5.5f, Palette.Ink);
                canvas.Dot(0, -176, 3.6f, Palette.Vermilion);
            }, turn: turn);
    }
}
