using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Beasts;

/// <summary>The black tortoise of the north, slow and sure, with the snake that lives on its shell.</summary>
static class Tortoise
{
    const int SnakePieces = 9;

    const string Shell = "M-150,34 C-158,-20 -112,-84 -34,-92 C50,-98 112,-44 122,30 C60,52 -84,54 -150,34 Z";

    static readonly SKColor Black = new(0x3A, 0x34, 0x40), Skin = new(0x2E, 0x5E, 0x74), Green = new(0x5C, 0xA8, 0x62);

    static readonly LongBody Snake = new("M-196,52 C-214,0 -176,-40 -134,-60 C-86,-84 -70,-128 -30,-124 C14,-120 -8,-70 36,-78 C76,-86 58,-150 96,-158", SnakePieces,
        static position => 4 + 10 * MathF.Min(1, position * 2.4f));

    public static Puppet Build()
    {
        var tortoise = new Puppet();
        var body = tortoise.Add(Bone.Body, null, 0, 0, 30, PaintShell);
        tortoise.Add(Bone.Tail, body, -136, 36, 8, canvas =>
            canvas.DrawPiece("M8,-10 C-20,-8 -36,10 -62,8 C-46,26 -14,28 10,14 Z", Skin, CutPattern.Scales, 10));
        tortoise.Add(Bone.FarThigh, body, -74, 36, 6, canvas => PaintLeg(canvas, Skin.Darker(0.35f)));
        tortoise.Add(Bone.FarArm, body, 84, 34, 7, canvas => PaintLeg(canvas, Skin.Darker(0.35f)));
        tortoise.Add(Bone.NearThigh, body, -106, 34, 20, canvas => PaintLeg(canvas, Skin));
        tortoise.Add(Bone.NearArm, body, 52, 38, 21, canvas => PaintLeg(canvas, Skin));
        var head = tortoise.Add(Bone.Head, body, 104, 14, 15, PaintHead);
        tortoise.Add(Bone.Jaw, head, 74, -40, 14, canvas => canvas.DrawPiece("M-14,-4 C4,4 20,4 34,-4 C34,10 20,20 2,18 C-10,16 -16,8 -14,-4 Z", Skin.Lighter(0.15f)));
        var (neck, joint) = Snake.AttachPieces(tortoise, Bone.Coil, body, default, 0, SnakePieces - 1, 40, PaintSnake)[^1];
        tortoise.Add(Bone.SnakeHead, neck, (Snake.GetPoint(1) - joint).X, (Snake.GetPoint(1) - joint).Y, 60, PaintSnakeHead);
        return tortoise;
    }

    static void PaintSnake(SKCanvas canvas, SKPath outline, float from, float to) => canvas.DrawPiece(outline, Green, paintInside: () =>
    {
        Snake.PaintBelly(canvas, from - 0.08f, to + 0.08f, 7, Palette.GoldLight, -0.35f);
        foreach (var position in (float[])[from, (from + to) / 2])
            canvas.DrawAt(Snake.GetPoint(position, 0.4f).X, Snake.GetPoint(position, 0.4f).Y, 1, () => canvas.Fill(Shapes.ParseCached("M-8,0 L0,-5 L8,0 L0,5 Z"), Palette.Vermilion), turn: Snake.GetHeading(position));
    });

    static void PaintSnakeHead(SKCanvas canvas)
    {
        canvas.Stroke("M40,4 C52,8 58,2 68,8 M56,5 L66,-2", Palette.Ink, 5);
        canvas.Stroke("M40,4 C52,8 58,2 68,8 M56,5 L66,-2", Palette.Vermilion, 2.6f);
        canvas.DrawPiece("M-14,-12 C-4,-26 22,-26 38,-14 C50,-6 50,4 42,8 C26,10 8,18 -8,14 C-18,8 -20,-4 -14,-12 Z", Green, paintInside: () =>
            canvas.Fill(Shapes.ParseCached("M-14,18 C8,10 30,6 50,2 L40,20 L-10,24 Z"), Palette.GoldLight));
        canvas.Stroke("M46,3 C30,4 16,8 6,8", Palette.Ink, 2.4f);
        canvas.Dot(18, -9, 6, Palette.Ink);
        canvas.Dot(18, -9, 4.4f, Palette.GoldLight);
        canvas.Stroke("M18,-12 L18,-6", Palette.Ink, 2.4f);
    }

    static void PaintShell(SKCanvas canvas)
    {
        canvas.DrawPiece(Shell, Black, paintInside: () =>
        {
            // Six-sided plates, each with a smaller one in it.
            for (var row = 0; row < 4; row++)
                for (var x = -170 + row % 2 * 34; x < 160; x += 68)
                {
                    using var plate = Shapes.Star(x, -74 + row * 34, 25, 25, 3);
                    using var inner = Shapes.Star(x, -74 + row * 34, 12, 12, 3);
                    canvas.Stroke(plate, Palette.Gold, 3);
                    canvas.Stroke(inner, LeatherPainter.GetCutoutColour(Black), 2);
                }
        });
        canvas.DrawBand("M-160,26 C-90,48 60,46 130,20 C136,30 134,42 128,46 C60,70 -90,72 -158,50 C-164,44 -164,34 -160,26 Z", Palette.Gold, CutPattern.Meander, 14);
    }

    static void PaintLeg(SKCanvas canvas, SKColor colour)
    {
        canvas.DrawPiece("M-26,-10 C-34,14 -26,34 -28,52 C-30,62 -24,68 -14,68 L26,68 C36,66 36,54 28,48 C22,36 32,14 26,-10 Z", colour, CutPattern.Scales, 13);
        for (var i = 0; i < 3; i++)
            canvas.DrawAt(-2 + i * 13, 64, 1, () => canvas.DrawBand("M-5,-5 C3,-6 9,0 10,8 C4,7 -3,6 -6,3 Z", Palette.GoldLight));
    }

    static void PaintHead(SKCanvas canvas)
    {
        canvas.DrawPiece("M-30,20 C-10,16 16,-8 30,-34 C36,-58 66,-72 92,-64 C112,-58 122,-44 116,-32 C106,-28 94,-30 84,-26 C66,-16 56,10 30,28 C6,42 -22,42 -30,20 Z", Skin, CutPattern.Scales, 14);
        // The beard and the brow of somebody who has seen a thousand years.
        canvas.DrawPiece("M84,-28 C92,-24 102,-24 110,-28 C112,-8 102,8 84,22 C88,10 86,4 80,0 C80,-10 78,-20 84,-28 Z", Palette.Bone);
        canvas.Stroke("M92,-20 C94,-10 94,0 90,8 M101,-22 C102,-12 100,-4 98,0", Palette.Ink, 1.8f);
        canvas.Dot(84, -50, 8, Palette.Ink);
        canvas.Dot(84, -50, 6, Palette.GoldLight);
        canvas.Dot(86, -50, 3, Palette.Ink);
        canvas.DrawPiece("M102,-58 C90,-68 76,-68 64,-54 C52,-54 44,-48 38,-36 C36,-56 54,-74 74,-76 C90,-76 102,-70 102,-58 Z", Palette.Bone);
    }
}
