using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Beasts;

/// <summary>The white tiger of the west: it prowls, low and heavy.</summary>
static class Tiger
{
    const int TailPieces = 6;

    static readonly SKColor White = new(0xFB, 0xEA, 0xCE), ShadedFur = new(0xC4, 0x96, 0x66), Flame = Palette.Vermilion;

    static readonly LongBody Tail = new("M-214,-92 C-176,-136 -150,-84 -180,-52 C-204,-24 -180,16 -112,-26", TailPieces, static position => 9 + 4 * position);

    public static Puppet Build()
    {
        var tiger = new Puppet();
        var trunk = tiger.Add(Bone.Body, null, 0, 0, 30, PaintTrunk);
        Tail.AttachPieces(tiger, Bone.Tail, trunk, default, TailPieces - 1, 0, 12, PaintTail);
        AddFrontLeg(Bone.FarArm, Bone.FarForearm, 104, 14, 10, ShadedFur);
        AddHindLeg(Bone.FarThigh, Bone.FarShin, -70, 6, 8, ShadedFur);
        AddHindLeg(Bone.NearThigh, Bone.NearShin, -102, -2, 42, White);
        AddFrontLeg(Bone.NearArm, Bone.NearForearm, 74, 6, 44, White);
        var head = tiger.Add(Bone.Head, trunk, 124, -30, 60, PaintHead);
        tiger.Add(Bone.Jaw, head, 26, 16, 55, PaintJaw);
        return tiger;

        void AddFrontLeg(Bone upper, Bone lower, float x, float y, int layer, SKColor colour)
        {
            var arm = tiger.Add(upper, trunk, x, y, layer, canvas => PaintArm(canvas, colour));
            tiger.Add(lower, arm, 6, 58, layer - 1, canvas => PaintPaw(canvas, colour));
        }

        void AddHindLeg(Bone upper, Bone lower, float x, float y, int layer, SKColor colour)
        {
            var thigh = tiger.Add(upper, trunk, x, y, layer, canvas => PaintThigh(canvas, colour));
            tiger.Add(lower, thigh, -18, 58, layer - 1, canvas => PaintFoot(canvas, colour));
        }
    }

    static void PaintTail(SKCanvas canvas, SKPath outline, float from, float to)
    {
        var isTip = from == 0;
        canvas.DrawPiece(outline, isTip ? Palette.Ink.Lighter(0.12f) : White, paintInside: () =>
        {
            foreach (var fraction in (float[])[0.25f, 0.75f])
                if (!isTip)
                    canvas.Line(Tail.GetPoint(float.Lerp(from, to, fraction), 1.2f),
                        Tail.GetPoint(float.Lerp(from, to, fraction - 0.1f), -0.3f), Palette.Ink, 6);
        });
    }

    static void PaintTrunk(SKCanvas canvas)
    {
        canvas.DrawPiece("M-138,-30 C-136,-74 -96,-86 -60,-70 C-26,-54 10,-50 40,-74 C72,-100 120,-88 138,-44 C142,0 120,38 86,44 C46,44 12,16 -26,22 C-58,38 -108,40 -126,12 C-134,0 -138,-14 -138,-30 Z",
            White, paintInside: () =>
            {
                canvas.Fill(Shapes.ParseCached("M-140,30 C-80,6 -30,12 20,18 C60,24 110,20 140,0 L140,60 L-140,60 Z"), Palette.LampCore.Fade(0.8f));
                PaintStripes(canvas, (-92, -82, 8, 52), (-66, -76, 6, 60), (-40, -72, 2, 54), (-14, -70, 0, 58), (12, -72, -2, 52), (38, -82, -6, 58), (62, -96, -8, 52), (92, -96, 6, 54), (-26, 40, 186, 34), (4, 36, 182, 30), (34, 44, 176, 36));
            });
    }

    /// <summary>Like brush strokes: broad at the edge, pointed at the end.</summary>
    static void PaintStripes(SKCanvas canvas, params ReadOnlySpan<(float X, float Y, float Turn, float Length)> stripes)
    {
        foreach (var (x, y, turn, length) in stripes)
            canvas.DrawAt(x, y, length / 50, () => canvas.Fill(Shapes.ParseCached("M-8,-4 C-8,14 2,20 -2,50 C10,34 14,16 8,-4 Z"), Palette.Ink), turn: turn);
    }

    static void PaintArm(SKCanvas canvas, SKColor colour)
    {
        canvas.DrawPiece("M-14,44 C-30,36 -38,46 -58,38 C-50,56 -32,62 -12,60 Z", Flame);
        canvas.DrawPiece("M-34,-26 C-46,4 -30,34 -16,62 C-6,74 16,74 24,62 C26,36 42,8 36,-24 C20,-44 -16,-46 -34,-26 Z", colour, paintInside: () =>
        {
            PaintWhorl(canvas, -2, -6, 1);
            PaintStripes(canvas, (-40, 10, -76, 34), (-30, 34, -80, 32), (40, 12, 80, 26), (30, 36, 82, 24));
        });
        canvas.DrawKnot(0, 0, Palette.Gold);
    }

    static void PaintPaw(SKCanvas canvas, SKColor colour)
    {
        canvas.Fill(Shapes.ParseCached("M24,66 L38,76 L26,76 Z"), Palette.Ink);
        canvas.DrawPiece("M-20,-8 C-22,16 -16,34 -18,48 C-22,60 -18,70 -8,72 L34,72 C46,70 46,54 36,48 C28,42 20,42 18,34 C20,16 24,4 20,-8 C10,-18 -10,-18 -20,-8 Z", colour, paintInside: () =>
        {
            PaintStripes(canvas, (-24, 14, -84, 26), (-22, 30, -84, 24), (24, 12, 84, 20));
            canvas.Stroke("M12,72 C10,62 12,56 16,54 M26,72 C24,62 26,58 30,56", Palette.Ink, 2.4f);
        });
        PaintClaws(canvas, 10, 70);
        canvas.DrawBand("M-19,2 C-8,8 10,8 21,0 L20,12 C10,19 -8,19 -20,13 Z", Palette.Gold);
    }

    static void PaintThigh(SKCanvas canvas, SKColor colour)
    {
        canvas.DrawPiece("M-30,36 C-46,30 -52,40 -70,32 C-64,50 -46,56 -26,54 Z", Flame);
        canvas.DrawPiece("M-36,-44 C-58,-16 -52,22 -36,56 C-28,70 -8,72 2,60 C16,44 46,26 46,-12 C46,-46 -8,-70 -36,-44 Z", colour, paintInside: () =>
        {
            PaintWhorl(canvas, 0, -12, 1.2f);
            PaintStripes(canvas, (-54, -14, -80, 38), (-50, 10, -80, 40), (-42, 34, -84, 34), (48, 4, 84, 30), (36, 26, 90, 26));
        });
        canvas.DrawKnot(0, -10, Palette.Gold);
    }

    static void PaintFoot(SKCanvas canvas, SKColor colour)
    {
        canvas.DrawPiece("M-20,-12 C-28,4 -30,18 -22,32 C-14,44 -16,54 -16,64 C-14,72 -6,74 0,74 L36,74 C48,72 46,56 36,52 C26,46 16,48 10,40 C6,30 14,12 20,-4 C14,-20 -10,-24 -20,-12 Z", colour, paintInside: () =>
        {
            PaintStripes(canvas, (-32, 10, -84, 28), (-28, 28, -84, 24));
            canvas.Stroke("M14,74 C12,64 14,60 18,58 M28,74 C26,64 28,60 32,58", Palette.Ink, 2.4f);
        });
        PaintClaws(canvas, 12, 72);
    }

    static void PaintClaws(SKCanvas canvas, float x, float y)
    {
        for (var i = 0; i < 3; i++)
            canvas.DrawAt(x + i * 12, y, 1, () => canvas.DrawBand("M-3,-4 C4,-4 9,0 10,7 C4,5 -1,4 -4,2 Z", Palette.GoldLight));
    }

    /// <summary>The cloud pattern on a strong joint.</summary>
    static void PaintWhorl(SKCanvas canvas, float x, float y, float size) => canvas.DrawAt(x, y, size, () =>
    {
        const string cloud = "M14,18 C-12,26 -26,2 -12,-14 C0,-26 22,-16 18,0 C14,12 -4,10 -4,0 C-4,-6 4,-8 7,-3";
        canvas.Stroke(cloud, Palette.Ink, 8);
        canvas.Stroke(cloud, Palette.Gold, 4.4f);
    });

    static void PaintHead(SKCanvas canvas)
    {
        canvas.Scale(1.18f);
        canvas.Translate(4, 4);
        // The far ear, a ruff of flames, and the ruff of fur behind its cheeks.
        canvas.DrawPiece("M20,-48 C20,-66 32,-76 44,-74 C50,-62 48,-48 40,-38 Z", ShadedFur);
        foreach (var (x, y, turn, size) in new[] { (-12f, 34f, -78f, 0.8f), (-24f, 22f, -48f, 1f), (-30f, 4f, -22f, 1.1f), (-28f, -16f, 2f, 1.1f), (-20f, -34f, 26f, 0.9f) })
            canvas.DrawAt(x, y, size, () => canvas.DrawPiece("M12,-14 C-8,-18 -22,-6 -52,-18 C-42,8 -18,16 12,12 Z", Flame, paintInside: () =>
                canvas.Stroke("M10,0 C-10,0 -22,0 -38,-8", Palette.Gold, 6)), turn: turn);
        canvas.DrawPiece("M-16,-42 C-38,-36 -36,-20 -48,-14 C-38,-8 -38,2 -46,12 C-34,12 -30,20 -32,34 C-20,28 -12,32 -8,44 C2,34 14,32 24,24 L24,-26 Z", White, paintInside: () =>
            PaintStripes(canvas, (-50, -14, -84, 32), (-46, 10, -102, 30), (-30, 34, -134, 28)));
        canvas.DrawPiece("M-18,20 C-34,-2 -34,-32 -12,-48 C6,-60 32,-60 46,-50 C58,-46 78,-46 92,-34 C100,-24 98,-10 88,-4 L36,8 C20,26 -4,32 -18,20 Z", White, paintInside: () =>
            PaintStripes(canvas, (-32, -26, -58, 26), (-36, -6, -80, 26), (-4, -62, -10, 17), (44, -62, 14, 14)));
        canvas.DrawPiece("M-16,-38 C-34,-50 -34,-70 -20,-80 C-4,-76 8,-64 8,-48 Z", White, paintInside: () => canvas.Fill(Shapes.ParseCached("M-14,-44 C-24,-52 -24,-64 -18,-70 C-8,-66 0,-58 0,-48 Z"), Flame));
        // 王, the king's sign on its brow.
        canvas.Stroke("M10,-53 L30,-53 M12,-46 L28,-46 M10,-39 L30,-39 M20,-53 L20,-39", Flame, 3.2f);
        // The eye lies deep under its brow.
        canvas.DrawPiece("M26,-26 C36,-34 52,-30 62,-18 C48,-12 32,-14 26,-26 Z", Palette.GoldLight);
        canvas.Dot(48, -21.5f, 4.6f, Palette.Ink);
        canvas.DrawPiece("M70,-18 C56,-26 44,-32 24,-26 C18,-30 8,-30 2,-24 C4,-38 22,-42 38,-38 C54,-36 66,-30 70,-18 Z", Palette.Gold);
        canvas.Stroke("M66,-38 C70,-34 70,-28 66,-24 M75,-38 C78,-34 78,-28 75,-24", Palette.Ink, 2.2f);
        PaintFang(canvas, 82, -4, 24);
        PaintFang(canvas, 56, 4, 13);
        // The lip with its whiskers.
        canvas.DrawPiece("M92,-22 C98,-12 96,2 86,4 C76,6 70,0 62,6 C52,14 40,10 36,2 C44,-12 66,-22 92,-22 Z", White.Lighter(0.5f));
        foreach (var (x, y) in new[] { (56f, -4f), (66f, -9f), (76f, -12f), (64f, 0f), (76f, -3f) })
            canvas.Dot(x, y, 1.7f, Palette.Ink);
        canvas.DrawPiece("M80,-38 C92,-42 104,-32 100,-20 C92,-18 84,-24 80,-38 Z", Flame);
    }

    static void PaintJaw(SKCanvas canvas)
    {
        canvas.Scale(1.18f);
        canvas.Translate(-18, -10);
        canvas.DrawPiece("M10,6 C32,12 50,14 60,2 C72,-4 86,2 82,14 C70,14 64,30 40,32 Z", Flame.Lighter(0.12f));
        canvas.DrawAt(72, 20, 1, () => PaintFang(canvas, 0, 0, 18), turn: 186);
        canvas.DrawPiece("M-14,12 C6,26 36,32 54,24 C64,18 74,14 82,20 C84,34 72,46 56,48 C32,54 0,48 -14,30 Z", White, paintInside: () =>
            PaintStripes(canvas, (6, 52, 184, 18), (24, 56, 180, 18)));
        canvas.DrawPiece("M50,46 C54,58 48,68 38,78 C36,68 26,62 30,48 Z", Flame);
    }

    static void PaintFang(SKCanvas canvas, float x, float y, float length) => canvas.DrawAt(x, y, 1, () =>
    {
        canvas.Fill(Shapes.ParseCached($"M-7,-3 C-5,{length / 2:0} -4,{length * 0.8f:0} -1,{length + 4:0} C4,{length / 2:0} 7,{length / 4:0} 7,-3 Z"), Palette.Ink);
        canvas.Fill(Shapes.ParseCached($"M-4.5,-3 C-3,{length / 2:0} -2,{length * 0.7f:0} -0.6,{length:0} C3,{length / 2:0} 4.5,{length / 4:0} 4.5,-3 Z"), Palette.LampCore);
    });
}
