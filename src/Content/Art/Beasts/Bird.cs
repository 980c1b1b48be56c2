using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Beasts;

/// <summary>The vermilion bird of the south: it rides on its own fire.</summary>
static class Bird
{
    static readonly SKColor Red = Palette.Vermilion, Flame = new(0xE8, 0x7A, 0x2C), Teal = new(0x1F, 0x7C, 0x86);

    public static Puppet Build()
    {
        var bird = new Puppet();
        var body = bird.Add(Bone.Body, null, 0, 0, 30, PaintBody);
        for (var i = 0; i < 4; i++)
        {
            var plume = i;
            bird.Add(Bone.Plume, body, -44 + i * 4, 26 + i * 6, 10 + (i == 1 ? 5 : i), canvas => PaintPlume(canvas, plume));
        }
        bird.Add(Bone.FarThigh, body, 10, 48, 15, canvas => PaintLeg(canvas, Palette.Gold.Darker(0.3f)));
        bird.Add(Bone.NearThigh, body, -8, 50, 16, canvas => PaintLeg(canvas, Palette.Gold));
        bird.Add(Bone.FarWing, body, 26, -20, 5, canvas => PaintWing(canvas, isNear: false));
        bird.Add(Bone.NearWing, body, -10, -18, 50, canvas => PaintWing(canvas, isNear: true));
        bird.Add(Bone.Head, body, 44, -34, 40, PaintHead);
        return bird;
    }

    /// <summary>A feather from the origin to the right.</summary>
    static void PaintFeather(SKCanvas canvas, float x, float y, float turn, float length, float width,
        SKColor colour, SKColor tip) => canvas.DrawAt(x, y, 1, () =>
    {
        using var feather = Shapes.Build(b =>
        {
            b.MoveTo(0, -width * 0.2f);
            b.CubicTo(length * 0.3f, -width * 0.7f, length * 0.8f, -width * 0.6f, length, -width * 0.1f);
            b.CubicTo(length * 0.96f, width * 0.4f, length * 0.6f, width * 0.6f, 0, width * 0.3f);
            b.Close();
        });
        canvas.DrawPiece(feather, colour, paintInside: () =>
        {
            canvas.Fill(Shapes.ParseCached($"M{length * 0.84f:0},{-width:0} L{length * 0.78f:0},0 L{length * 0.84f:0},{width:0} L{length * 1.1f:0},{width:0} L{length * 1.1f:0},{-width:0} Z"), tip);
            canvas.Line(new(length * 0.1f, 0), new(length * 0.9f, -width * 0.06f), LeatherPainter.GetCutoutColour(colour), 2);
            for (var x = length * 0.25f; x < length * 0.74f; x += 8)
                canvas.Stroke(Shapes.Build(b => { b.MoveTo(x - 5, -width * 0.42f); b.LineTo(x, 0); b.LineTo(x - 5, width * 0.36f); }), LeatherPainter.GetCutoutColour(colour).Fade(0.8f), 1.3f);
        });
    }, turn: turn);

    static void PaintWing(SKCanvas canvas, bool isNear)
    {
        var dim = isNear ? 0 : 0.22f;
        var side = isNear ? -1 : 1;
        canvas.Scale(side, 1);
        // Long feathers on the outside, then two shorter rows over them.
        for (var i = 0; i < 10; i++)
            PaintFeather(canvas, 34, -30 - i * 3, 24 - i * 10.5f, 106 + 34 * MathF.Sin(i * 0.3f), 34, (i % 2 == 0 ? Red : Red.Darker(0.18f)).Darker(dim), Palette.Gold.Darker(dim));
        for (var i = 0; i < 8; i++)
            PaintFeather(canvas, 26, -30 - i * 3, 28 - i * 13, 74 + 16 * MathF.Sin(i * 0.4f), 30, Flame.Darker(dim), Red.Darker(dim));
        for (var i = 0; i < 7; i++)
            PaintFeather(canvas, 20, -26 - i * 4, 34 - i * 15, 44 + 8 * MathF.Sin(i * 0.5f), 26, Teal.Darker(dim), Palette.GoldLight.Darker(dim));
        canvas.DrawPiece("M-14,10 C-26,-18 -14,-52 14,-74 C28,-82 40,-76 40,-64 C38,-44 44,-20 36,0 C22,18 0,22 -14,10 Z",
            Red.Darker(dim), CutPattern.Scales, 13);
        canvas.DrawKnot(0, 0, Palette.Gold);
    }

    static void PaintPlume(SKCanvas canvas, int plume)
    {
        var (line, end, turn) = new[]
        {
            ("M8,-8 C-40,-14 -84,10 -150,-16", new SKPoint(-150, -16), 0f),
            ("M8,-4 C-36,10 -70,60 -142,56", new(-142, 56), -20),
            ("M6,0 C-24,26 -40,84 -104,112", new(-104, 112), -44),
            ("M4,2 C-8,34 -6,90 -50,136", new(-50, 136), -66),
        }[plume];
        var shaft = new LongBody(line, 1, static position => 10 - 6 * position);
        using var stem = shaft.CreateOutline(0, 1);
        for (var position = 0.2f; position < 0.9f; position += 0.13f)
            foreach (var side in (int[])[1, -1])
                canvas.DrawAt(shaft.GetPoint(position).X, shaft.GetPoint(position).Y, 1, () =>
                {
                    canvas.Scale(1, side);
                    canvas.DrawPiece("M-6,0 C2,-14 18,-18 36,-17 C32,-6 18,4 2,4 Z", side > 0 ? Flame : Palette.Gold);
                }, turn: shaft.GetHeading(position));
        canvas.DrawPiece(stem, Red);
        // The eye of the feather.
        canvas.DrawAt(end.X, end.Y, 1, () =>
        {
            canvas.DrawPiece("M18,0 C10,-24 -18,-26 -44,0 C-18,26 10,24 18,0 Z", Red, paintInside: () => canvas.Stroke("M18,0 C10,-24 -18,-26 -44,0 C-18,26 10,24 18,0 Z", Palette.Gold, 12));
            canvas.Dot(-6, 0, 11, Palette.Ink);
            canvas.Dot(-6, 0, 9, Teal);
            canvas.Dot(-6, 0, 4, Palette.GoldLight);
        }, turn: turn);
    }

    static void PaintLeg(SKCanvas canvas, SKColor colour)
    {
        canvas.DrawPiece("M-14,-10 C-18,8 -10,22 -2,30 C8,22 16,6 12,-10 Z", Red, CutPattern.Scales, 10);
        canvas.Stroke("M-1,26 L-8,58 M-8,58 L-26,66 M-8,58 L-8,74 M-8,58 L10,68", Palette.Ink, 8);
        canvas.Stroke("M-1,26 L-8,58 M-8,58 L-26,66 M-8,58 L-8,74 M-8,58 L10,68", colour, 4);
    }

    static void PaintBody(SKCanvas canvas) =>
        canvas.DrawPiece("M-62,26 C-50,-14 -20,-44 20,-52 C46,-58 66,-44 66,-22 C66,16 34,56 -8,60 C-34,62 -56,48 -62,26 Z", Flame, CutPattern.Scales, 17, () =>
        {
            // Its back is a cloak of red with a golden hem.
            var cloak = Shapes.ParseCached("M-70,40 C-40,34 -6,28 14,8 C30,-10 34,-30 46,-62 L-70,-62 Z");
            canvas.Fill(cloak, Red);
            canvas.DrawClipped(cloak, () => canvas.DrawPattern(CutPattern.Clouds, new(-64, -50, 50, 40), 26, LeatherPainter.GetCutoutColour(Red)));
            canvas.Stroke("M-70,40 C-40,34 -6,28 14,8 C30,-10 34,-30 46,-62", Palette.Ink, 9);
            canvas.Stroke("M-70,40 C-40,34 -6,28 14,8 C30,-10 34,-30 46,-62", Palette.Gold, 5.5f);
        });

    static void PaintHead(SKCanvas canvas)
    {
        // A crown of feathers, each with a drop of light.
        foreach (var (turn, length) in new[] { (-168f, 58f), (-146f, 70f), (-122f, 64f), (-100f, 50f) })
        {
            PaintFeather(canvas, 26, -58, turn, length, 13, Teal, Palette.GoldLight);
        }
        canvas.DrawPiece("M-30,20 C-30,0 -2,-8 6,-26 C10,-38 2,-46 6,-62 C12,-82 42,-82 50,-60 C54,-46 44,-36 38,-28 C40,-8 36,14 18,28 C0,38 -24,36 -30,20 Z", Red, CutPattern.Scales, 11);
        canvas.DrawPiece("M44,-70 C62,-74 80,-62 84,-44 C76,-50 66,-50 58,-46 C52,-42 46,-44 44,-50 Z", Palette.Gold);
        canvas.Stroke("M48,-55 C58,-58 68,-56 76,-50", Palette.Ink, 2);
        canvas.DrawPiece("M44,-46 C52,-44 54,-32 46,-24 C38,-28 36,-38 44,-46 Z", Flame);
        canvas.DrawPiece("M14,-62 C24,-72 42,-70 50,-60 C40,-50 24,-50 14,-62 Z", Palette.LampCore);
        canvas.Dot(34, -61, 5, Palette.Ink);
        canvas.Stroke("M8,-62 C20,-74 42,-74 52,-62", Palette.Ink, 3.4f);
    }
}
