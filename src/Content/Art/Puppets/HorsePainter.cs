using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>The horse in its own joints. The body's origin is the middle of the back, under the saddle.</summary>
public static class HorsePainter
{
    public static void PaintBody(SKCanvas canvas, PuppetLook look, SKColor coat)
    {
        canvas.DrawPiece("M-92,6 C-108,14 -112,44 -102,66 C-92,80 -70,76 -58,74 C-30,84 20,90 50,82 C74,80 92,62 92,40 C94,18 84,-2 66,-10 " +
            "C44,-6 30,2 4,4 C-30,6 -62,-10 -92,6 Z",
            coat);
        canvas.Stroke("M-92,24 C-76,20 -66,34 -76,46 M76,20 C62,26 60,44 72,54", LeatherPainter.GetCutoutColour(coat).Fade(0.8f), 3);
        canvas.Stroke("M-102,34 C-80,30 -56,30 -40,30 M48,30 C66,34 80,30 93,28", look.Colours.Trim, 5);
        for (var i = 0; i < 4; i++)
        {
            canvas.DrawPiece(Shapes.ParseCached("M-3,0 L3,0 L6,16 L0,22 L-6,16 Z").Moved(54 + i * 11, 34), Palette.Vermilion);
            canvas.DrawPiece(Shapes.ParseCached("M-3,0 L3,0 L6,16 L0,22 L-6,16 Z").Moved(-92 + i * 12, 34), Palette.Vermilion);
        }
        canvas.DrawPiece("M-48,-6 C-20,2 20,2 44,-6 C50,20 52,44 50,64 C20,76 -24,76 -52,64 C-54,44 -54,20 -48,-6 Z", look.Colours.Main,
            look.SecondPattern, 17);
        canvas.DrawBand("M-52,52 C-24,64 20,64 51,52 L50,64 C20,76 -24,76 -52,64 Z", look.Colours.Trim);
        canvas.DrawPiece("M-42,-14 C-34,-24 -24,-14 -4,-10 C14,-12 24,-28 38,-24 C40,-10 36,4 26,8 C4,12 -20,12 -36,8 Z", look.Colours.Second);
    }

    public static void PaintNeck(SKCanvas canvas, PuppetLook look, SKColor coat)
    {
        var mane = coat.Darker(0.65f);
        canvas.DrawPiece("M-34,8 C-34,-30 -16,-72 16,-100 L8,-118 C-10,-110 -16,-100 -22,-96 C-20,-86 -34,-80 -36,-70 C-34,-60 -46,-50 -46,-40 " +
            "C-42,-28 -50,-16 -46,-2 Z", mane);
        canvas.DrawPiece("M-34,14 C-34,-30 -14,-78 12,-100 C14,-108 14,-116 18,-124 C26,-118 30,-110 32,-104 C46,-96 62,-78 78,-58 " +
            "C84,-50 82,-40 74,-38 C66,-34 58,-40 52,-46 C44,-50 36,-52 30,-54 " +
                     "C22,-42 22,-16 32,10 C20,26 -16,28 -34,14 Z", coat);
        canvas.Stroke("M30,-54 C22,-60 20,-68 24,-78", Palette.Ink, 2.6f);
        canvas.Fill(Shapes.ParseCached("M32,-88 C38,-92 46,-88 48,-82 C42,-80 34,-82 32,-88 Z"), Palette.LampCore);
        canvas.Dot(41, -85, 3.2f, Palette.Ink);
        canvas.Dot(75, -50, 2.4f, Palette.Ink);
        canvas.Stroke("M64,-38 C68,-44 72,-45 78,-44", Palette.Ink, 2);
        canvas.Stroke("M50,-48 C56,-58 60,-66 62,-76 M24,-78 L62,-76 M28,-104 C22,-94 20,-86 24,-78 M52,-52 C30,-20 0,0 -26,4",
            look.Colours.Trim, 3.6f);
        canvas.Dot(24, -78, 5, look.Colours.Trim);
        canvas.DrawPiece("M18,-122 C14,-138 22,-150 32,-156 C32,-144 40,-140 38,-130 C34,-122 26,-118 18,-122 Z", Palette.Vermilion);
        canvas.DrawPiece("M8,18 C-2,30 -2,42 4,54 L10,46 L16,54 C22,42 20,28 8,18 Z", Palette.Vermilion);
    }

    public static void PaintTail(SKCanvas canvas, SKColor coat) =>
        canvas.DrawPiece("M10,-8 C-16,-18 -38,0 -44,30 C-48,60 -40,84 -56,112 C-36,106 -28,92 -26,80 C-26,92 -26,100 -32,110 " +
            "C-10,92 -14,50 -8,34 C-4,20 4,14 12,12 Z", coat.Darker(0.65f));

    public static void PaintFrontLeg(SKCanvas canvas, SKColor coat) => canvas.DrawPiece(
        "M-16,-12 C-20,12 -12,30 -8,46 C-8,62 -8,76 -9,88 L-12,104 L14,104 L12,92 C8,86 8,66 9,48 C16,30 22,10 18,-12 C8,-22 -8,-22 -16,-12 Z",
        coat, CutPattern.None, 10, () => PaintHoof(canvas));

    public static void PaintBackLeg(SKCanvas canvas, SKColor coat) => canvas.DrawPiece(
        "M-24,-18 C-30,10 -18,24 -16,34 C-26,44 -26,52 -22,64 C-20,76 -20,82 -21,90 L-24,104 L2,104 L0,92 C-6,84 -6,68 -6,58 " +
            "C8,42 26,20 24,-12 C12,-28 -14,-28 -24,-18 Z",
        coat, CutPattern.None, 10, () => PaintHoof(canvas));

    static void PaintHoof(SKCanvas canvas)
    {
        canvas.Stroke("M-40,99 L40,99", Palette.Ink, 12);
        canvas.Stroke("M-40,88 L40,88", Palette.Bone, 5);
    }
}
