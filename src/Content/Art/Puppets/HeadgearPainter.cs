using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Helmets, caps, crowns and hair. The strongest part of a silhouette, so each kind has its own outline.</summary>
public static class HeadgearPainter
{
    const string Dome = "M32,-60 C32,-92 12,-108 -6,-108 C-30,-108 -46,-84 -42,-54 C-18,-66 10,-68 32,-60 Z";
    const string Rim = "M37,-55 C12,-65 -18,-63 -46,-47 L-45,-58 C-18,-75 12,-77 35,-67 Z";
    const string NeckGuard = "M-43,-55 C-50,-36 -54,-14 -48,8 C-38,14 -24,10 -16,2 C-22,-18 -20,-40 -10,-60 Z";

    public static void Paint(SKCanvas canvas, PuppetLook look)
    {
        var (main, second, trim) = (look.Colours.Main, look.Colours.Second, look.Colours.Trim);
        switch (look.Headgear)
        {
            case Headgear.General: PaintGeneral(canvas, second, main, trim); break;
            case Headgear.Feathered: PaintFeathered(canvas, second, main, trim); break;
            case Headgear.Winged: PaintWinged(canvas, second, main, trim); break;
            case Headgear.Horned: PaintHorned(canvas, second, trim); break;
            case Headgear.Beast: PaintBeast(canvas, second, trim); break;
            case Headgear.Soldier: PaintSoldier(canvas, second, main, trim); break;
            case Headgear.FurHat: PaintFurHat(canvas, main, trim); break;
            case Headgear.MailHood: PaintMailHood(canvas, second, main, trim); break;
            case Headgear.Turban: PaintTurban(canvas, main, trim); break;
            case Headgear.ScholarCap: PaintScholarCap(canvas, second, trim); break;
            case Headgear.Crown: PaintCrown(canvas, second, trim); break;
            case Headgear.PrinceCrown: PaintPrinceCrown(canvas, main, trim); break;
            case Headgear.Headband: PaintHeadband(canvas, main, trim); break;
            case Headgear.Bun: PaintBun(canvas, main, trim); break;
            case Headgear.Topknot: PaintTopknot(canvas, main, trim); break;
            case Headgear.StrawHat: PaintStrawHat(canvas, main, trim); break;
            case Headgear.LadyLoops: PaintLadyLoops(canvas, main, trim); break;
            case Headgear.LadyPhoenix: PaintLadyPhoenix(canvas, main, trim); break;
        }
    }

    static void PaintHelmet(SKCanvas canvas, SKColor plate, SKColor trim)
    {
        canvas.DrawPiece(NeckGuard, plate, CutPattern.Scales, 13);
        canvas.DrawPiece(Dome, plate);
        canvas.Stroke("M-8,-104 C-14,-92 -18,-78 -18,-66 M-4,-106 C8,-94 14,-80 14,-68", LeatherPainter.GetCutoutColour(plate), 2.4f);
        canvas.DrawBand(Rim, trim, CutPattern.Studs, 13);
    }

    static void PaintGeneral(SKCanvas canvas, SKColor plate, SKColor plume, SKColor trim)
    {
        canvas.DrawPiece("M-8,-132 C-34,-150 -70,-136 -78,-92 C-70,-104 -62,-106 -56,-104 C-60,-94 -60,-86 -56,-78 C-48,-104 -30,-116 -8,-118 Z", plume);
        canvas.Stroke("M-14,-126 C-40,-134 -58,-122 -68,-104 M-16,-121 C-36,-122 -50,-108 -56,-92", LeatherPainter.GetCutoutColour(plume), 2);
        PaintHelmet(canvas, plate, trim);
        canvas.DrawBand("M-12,-106 L-10,-124 C-16,-132 -8,-142 -5,-148 C-2,-142 6,-132 0,-124 L2,-106 Z", trim);
        canvas.DrawPiece("M30,-62 C44,-74 42,-92 26,-100 C30,-88 18,-86 20,-74 C20,-68 24,-64 30,-62 Z", trim);
        canvas.Dot(27, -76, 4.5f, Palette.Vermilion);
    }

    static void PaintFeathered(SKCanvas canvas, SKColor plate, SKColor pompom, SKColor trim)
    {
        PaintFeather(canvas, "M-10,-100 C-20,-190 -90,-218 -168,-170 C-96,-200 -32,-176 -2,-100 Z", trim);
        PaintFeather(canvas, "M2,-100 C10,-200 -50,-252 -130,-236 C-48,-238 -8,-190 10,-100 Z", trim);
        PaintHelmet(canvas, plate, trim);
        canvas.DrawPiece("M34,-64 C40,-90 28,-116 4,-124 C10,-112 2,-106 -4,-112 C-4,-124 -16,-128 -24,-122 C-14,-116 -20,-104 -28,-104 " +
            "C-12,-96 10,-86 34,-64 Z",
            trim, CutPattern.Studs, 11);
        foreach (var (x, y) in new[] { (32f, -78f), (22f, -98f), (4f, -112f), (-14f, -116f) })
        {
            canvas.Dot(x, y, 7.5f, Palette.Ink);
            canvas.Dot(x, y, 5.6f, pompom.Lighter(0.2f));
            canvas.Dot(x + 1.5f, y - 1.5f, 2f, Palette.LampCore);
        }
    }

    static void PaintFeather(SKCanvas canvas, string outline, SKColor colour)
    {
        var path = Shapes.ParseCached(outline);
        canvas.FillGradient(path, colour.Lighter(0.3f), colour, colour.Darker(0.3f));
        canvas.DrawClipped(path, () =>
        {
            for (var i = 0; i < 18; i++)
            {
                var x = -180 + i * 11f;
                using var stripe = Shapes.Build(b => { b.MoveTo(x, -270); b.LineTo(x + 16, -90); });
                canvas.Stroke(stripe, Palette.Ink.Fade(0.75f), 3.4f);
            }
        });
        canvas.Stroke(path, Palette.Ink, 1.8f);
    }

    static void PaintWinged(SKCanvas canvas, SKColor plate, SKColor plume, SKColor trim)
    {
        PaintHelmet(canvas, plate, trim);
        canvas.DrawPiece("M-4,-104 C-8,-130 -2,-146 14,-160 C12,-148 18,-146 24,-150 C20,-132 14,-118 6,-104 Z", plume);
        canvas.DrawPiece("M0,-58 C-14,-84 -44,-110 -92,-118 C-82,-108 -80,-102 -86,-98 C-74,-96 -68,-90 -72,-84 C-60,-84 -54,-78 -58,-72 " +
            "C-46,-70 -20,-58 0,-58 Z", trim);
        canvas.Stroke("M-10,-64 C-30,-84 -54,-100 -78,-110 M-12,-61 C-32,-76 -50,-86 -70,-92 M-16,-60 C-32,-68 -42,-73 -56,-78", Palette.Ink, 2);
        canvas.Dot(-4, -62, 6.5f, Palette.Ink);
        canvas.Dot(-4, -62, 4.4f, plume.Lighter(0.2f));
    }

    static void PaintHorned(SKCanvas canvas, SKColor plate, SKColor trim)
    {
        canvas.DrawPiece("M-20,-98 C-58,-112 -74,-148 -60,-188 C-50,-154 -30,-134 -4,-128 C22,-134 42,-154 52,-188 C66,-148 50,-112 14,-98 Z", trim);
        canvas.Stroke("M-56,-166 C-50,-136 -32,-118 -8,-112 M48,-166 C42,-136 26,-118 6,-112", Palette.Ink.Fade(0.7f), 2.2f);
        PaintHelmet(canvas, plate, trim);
        canvas.DrawBand("M-18,-100 C-12,-116 8,-116 14,-100 L10,-88 L-14,-88 Z", trim);
        canvas.Dot(-2, -100, 5.4f, Palette.Vermilion.Lighter(0.1f));
    }

    static void PaintBeast(SKCanvas canvas, SKColor fur, SKColor trim)
    {
        canvas.DrawPiece("M-34,-66 C-56,-40 -62,-4 -50,26 C-34,20 -18,14 -10,4 C-20,-18 -18,-42 -6,-62 Z", fur, CutPattern.Clouds, 20);
        canvas.DrawPiece("M44,-58 C48,-72 40,-86 30,-90 C26,-108 0,-120 -22,-110 C-46,-100 -50,-76 -42,-52 C-16,-66 14,-66 44,-58 Z", fur);
        canvas.DrawPiece("M-26,-104 C-42,-112 -50,-126 -46,-142 C-32,-140 -14,-128 -10,-112 Z", fur);
        canvas.DrawPiece("M0,-112 C-4,-126 0,-138 10,-144 C18,-134 20,-120 14,-108 Z", fur);
        canvas.Fill(Shapes.ParseCached("M8,-92 C14,-100 26,-98 30,-90 C24,-86 14,-86 8,-92 Z"), Palette.LampCore);
        canvas.Dot(21, -92, 3.6f, Palette.Ink);
        canvas.Stroke("M-36,-76 L-18,-80 M-34,-90 L-16,-90 M-24,-102 L-10,-98 M2,-102 C14,-108 26,-106 33,-97", Palette.Ink, 3.4f);
        canvas.Fill(Shapes.ParseCached("M44,-58 L40,-46 L34,-60 Z M30,-61 L26,-50 L20,-63 Z M12,-64 L8,-54 L2,-64 Z"), Palette.Bone);
        canvas.Stroke("M44,-58 C14,-66 -16,-66 -42,-52", trim, 3.4f);
    }

    static void PaintSoldier(SKCanvas canvas, SKColor plate, SKColor tassel, SKColor trim)
    {
        canvas.DrawPiece("M-10,-118 C-28,-124 -46,-112 -50,-84 C-42,-92 -36,-92 -32,-90 C-26,-104 -18,-110 -6,-110 Z", tassel);
        canvas.DrawPiece("M-42,-50 C-50,-32 -50,-14 -44,0 C-34,4 -24,0 -18,-6 C-22,-22 -18,-40 -10,-56 Z", plate, CutPattern.Lattice, 11);
        canvas.DrawPiece("M34,-60 C30,-82 12,-98 -4,-116 C-22,-100 -42,-80 -44,-52 C-18,-66 12,-68 34,-60 Z", plate);
        canvas.Stroke("M-4,-112 C-10,-96 -14,-82 -14,-68", LeatherPainter.GetCutoutColour(plate), 2.4f);
        canvas.DrawBand("M40,-54 C12,-65 -18,-62 -50,-44 L-48,-55 C-18,-74 12,-76 36,-66 Z", trim);
        canvas.Dot(-4, -117, 6, Palette.Ink);
        canvas.Dot(-4, -117, 4, trim);
    }

    static void PaintFurHat(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        var fur = Palette.Umber.Darker(0.12f);
        canvas.DrawPiece("M-40,-56 C-60,-40 -66,-8 -56,22 C-48,10 -40,8 -34,12 C-32,-10 -26,-36 -10,-58 Z", fur);
        canvas.DrawPiece("M34,-66 C34,-92 18,-112 -4,-134 C-24,-112 -44,-94 -44,-60 C-18,-72 10,-76 34,-66 Z", cloth, CutPattern.Clouds, 26);
        canvas.DrawPiece("M42,-52 C46,-66 40,-80 28,-82 C6,-88 -22,-86 -42,-74 C-56,-66 -56,-48 -46,-42 C-20,-58 14,-62 42,-52 Z", fur,
            CutPattern.None, 10, () =>
            canvas.Stroke("M34,-74 L30,-62 M20,-78 L16,-64 M4,-80 L2,-66 M-12,-78 L-12,-64 M-28,-74 L-26,-60 M-42,-66 L-36,-54",
                Palette.Ink.Fade(0.7f), 2.2f));
        canvas.Dot(-4, -134, 8, Palette.Ink);
        canvas.Dot(-4, -134, 5.6f, trim);
    }

    static void PaintMailHood(SKCanvas canvas, SKColor mail, SKColor feather, SKColor trim)
    {
        canvas.DrawPiece("M-16,-100 C-34,-124 -30,-156 -8,-178 C-10,-160 0,-150 -2,-132 C-2,-118 -4,-108 -6,-100 Z", feather);
        canvas.Stroke("M-10,-102 C-20,-124 -20,-146 -12,-164", LeatherPainter.GetCutoutColour(feather), 2);
        canvas.DrawPiece("M30,-64 C32,-90 12,-106 -8,-105 C-36,-103 -48,-76 -46,-48 C-46,-22 -50,2 -42,26 C-26,34 0,30 14,18 C4,8 -4,-4 -6,-18 " +
            "C-8,-34 -4,-50 4,-60 Z", mail, CutPattern.Scales, 13);
        canvas.DrawBand("M34,-60 C14,-72 -14,-74 -44,-62 L-42,-74 C-14,-88 16,-86 33,-72 Z", trim, CutPattern.Lattice, 10);
        canvas.Dot(20, -72, 6, Palette.Ink);
        canvas.Dot(20, -72, 4, Palette.Vermilion.Lighter(0.2f));
    }

    static void PaintTurban(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M-34,-66 C-56,-62 -66,-40 -78,-30 C-66,-28 -58,-32 -54,-36 C-56,-24 -60,-16 -66,-8 C-46,-12 -34,-36 -28,-58 Z", cloth);
        canvas.DrawPiece("M32,-60 C36,-80 24,-98 0,-100 C-28,-102 -46,-84 -42,-56 C-20,-68 10,-70 32,-60 Z", cloth);
        canvas.Stroke("M30,-68 C10,-82 -16,-80 -40,-64 M26,-80 C8,-92 -16,-90 -36,-78", LeatherPainter.GetCutoutColour(cloth), 2.6f);
        canvas.DrawPiece("M-30,-84 C-44,-92 -50,-80 -44,-72 C-36,-62 -24,-70 -30,-84 Z", cloth);
        canvas.Dot(22, -72, 5, Palette.Ink);
        canvas.Dot(22, -72, 3.4f, trim);
    }

    static void PaintScholarCap(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M-34,-72 C-58,-60 -66,-20 -62,30 L-48,24 C-50,-14 -42,-44 -26,-60 Z", cloth);
        canvas.DrawPiece("M28,-62 L30,-96 C22,-116 8,-126 -10,-128 C-28,-126 -42,-114 -44,-98 L-40,-54 C-18,-68 8,-70 28,-62 Z", cloth);
        canvas.Stroke("M-10,-126 L-10,-68 M8,-120 L10,-68 M-28,-120 L-28,-64 M30,-96 C6,-104 -20,-104 -44,-96", LeatherPainter.GetCutoutColour(cloth), 2.4f);
        canvas.DrawBand("M34,-58 C10,-68 -16,-66 -42,-50 L-42,-60 C-16,-76 10,-78 33,-69 Z", trim);
        canvas.Dot(24, -70, 5, Palette.Ink);
        canvas.Dot(24, -70, 3.4f, Palette.Jade.Lighter(0.4f));
    }

    static void PaintCrown(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M28,-62 L24,-104 L-34,-104 L-40,-54 C-18,-68 8,-70 28,-62 Z", cloth, CutPattern.Clouds, 19);
        canvas.DrawBand("M35,-57 C10,-68 -16,-66 -44,-49 L-43,-60 C-16,-77 10,-79 34,-69 Z", trim, CutPattern.Studs, 12);
        canvas.DrawPiece("M58,-104 L54,-116 L-56,-122 L-62,-110 Z", trim);
        for (var i = 0; i < 3; i++)
        {
            PaintBeads(canvas, 54 - i * 7, -102, 7 - i, trim);
            PaintBeads(canvas, -58 + i * 7, -107, 7 - i, trim);
        }
        canvas.Stroke("M-44,-72 L42,-82", Palette.Ink, 5);
        canvas.Stroke("M-44,-72 L42,-82", trim.Lighter(0.4f), 2.4f);
    }

    static void PaintBeads(SKCanvas canvas, float x, float top, int count, SKColor colour)
    {
        for (var i = 0; i < count; i++)
        {
            canvas.Dot(x, top + i * 6.4f, 3.2f, Palette.Ink);
            canvas.Dot(x, top + i * 6.4f, 2.1f, i % 2 == 0 ? colour.Lighter(0.5f) : Palette.Vermilion.Lighter(0.2f));
        }
    }

    /// <summary>A little gold crown around the knot of hair, with long ribbons.</summary>
    static void PaintPrinceCrown(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M-24,-88 C-50,-86 -62,-56 -88,-44 C-74,-44 -70,-38 -66,-34 C-54,-50 -40,-70 -18,-76 Z", cloth);
        canvas.DrawPiece("M-20,-86 C-30,-112 -18,-134 -2,-134 C14,-132 14,-108 6,-88 Z", Palette.Ink.Lighter(0.08f));
        canvas.DrawPiece("M-28,-82 L-34,-108 L-20,-100 L-12,-122 L-2,-102 L12,-114 L12,-84 C0,-92 -14,-92 -28,-82 Z", trim);
        canvas.Dot(-8, -98, 4.6f, Palette.Ink);
        canvas.Dot(-8, -98, 3.2f, Palette.Vermilion.Lighter(0.2f));
        canvas.Stroke("M-46,-92 L28,-104", Palette.Ink, 5);
        canvas.Stroke("M-46,-92 L28,-104", trim.Lighter(0.4f), 2.6f);
    }

    /// <summary>Loose hair held by a tied cloth.</summary>
    static void PaintHeadband(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M-18,-88 C-54,-104 -76,-74 -70,-34 C-68,-10 -76,6 -88,16 C-60,16 -44,-10 -42,-34 C-40,-48 -36,-58 -30,-64 Z",
            Palette.Ink.Lighter(0.08f));
        canvas.DrawPiece("M-34,-62 C-56,-66 -66,-54 -92,-62 L-84,-50 L-94,-42 C-68,-38 -56,-46 -38,-48 Z", cloth);
        canvas.DrawBand("M32,-60 C12,-72 -16,-72 -40,-54 L-38,-68 C-14,-84 14,-84 31,-74 Z", cloth.Lighter(0.06f), CutPattern.Lattice, 10);
        canvas.Dot(22, -72, 5, Palette.Ink);
        canvas.Dot(22, -72, 3.4f, trim);
    }

    static void PaintBun(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        var hair = Palette.Ink.Lighter(0.07f);
        canvas.DrawPiece("M-32,-66 C-48,-44 -50,-4 -62,30 C-44,28 -30,6 -24,-18 C-28,-36 -28,-52 -24,-62 Z", hair);
        canvas.DrawPiece("M-20,-84 C-46,-94 -52,-122 -32,-130 C-8,-138 10,-114 0,-90 Z", hair);
        canvas.DrawBand("M8,-84 L4,-96 C-8,-100 -18,-98 -28,-90 L-24,-78 C-12,-86 -2,-88 8,-84 Z", cloth);
        canvas.DrawPiece("M-26,-84 C-44,-84 -56,-70 -70,-70 C-62,-64 -60,-58 -62,-50 C-46,-56 -34,-66 -22,-74 Z", cloth);
        PaintBlossom(canvas, 2, -88, 10, trim);
    }

    static void PaintTopknot(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M-22,-90 C-44,-92 -60,-76 -74,-48 C-62,-54 -56,-52 -52,-48 C-50,-64 -38,-76 -20,-80 Z", cloth);
        canvas.DrawPiece("M-20,-84 C-30,-104 -20,-124 -4,-124 C12,-122 14,-102 4,-86 Z", Palette.Ink.Lighter(0.08f));
        canvas.DrawBand("M10,-84 L8,-97 C-4,-103 -16,-101 -26,-94 L-22,-80 C-10,-88 0,-88 10,-84 Z", trim);
        canvas.Stroke("M-38,-100 L24,-108", Palette.Ink, 5);
        canvas.Stroke("M-38,-100 L24,-108", trim.Lighter(0.3f), 2.6f);
        canvas.Stroke("M27,-66 C8,-76 -18,-74 -37,-60", cloth, 5);
    }

    static void PaintStrawHat(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        var straw = new SKColor(0xC9, 0x97, 0x4E);
        canvas.Stroke("M-30,-60 C-30,-30 -10,4 12,8", cloth, 5);
        canvas.DrawPiece("M66,-50 C36,-66 14,-92 -4,-116 C-26,-94 -54,-66 -82,-44 C-40,-62 20,-66 66,-50 Z", straw);
        canvas.Stroke("M-4,-112 L-58,-54 M-4,-112 L-32,-60 M-4,-112 L-6,-62 M-4,-112 L22,-60 M-4,-112 L46,-56", Palette.Ink.Fade(0.7f), 1.8f);
        canvas.DrawBand("M-43,-78 C-18,-88 12,-88 32,-80 L42,-69 C16,-79 -24,-79 -56,-66 Z", cloth, CutPattern.Studs, 12);
        canvas.DrawPiece("M-4,-120 C6,-112 14,-102 20,-94 C4,-100 -14,-100 -26,-94 C-20,-104 -12,-112 -4,-120 Z", cloth);
        canvas.Dot(-4, -120, 5.5f, Palette.Ink);
        canvas.Dot(-4, -120, 3.6f, trim);
    }

    static void PaintLadyLoops(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        var hair = Palette.Ink.Lighter(0.07f);
        foreach (var loop in new[]
                 {
                     "M-10,-82 C-44,-96 -52,-140 -24,-148 C4,-152 8,-112 -4,-84 Z M-14,-94 C-34,-104 -38,-132 -22,-136 C-8,-136 -6,-112 -14,-94 Z",
                     "M-2,-84 C-14,-116 2,-154 26,-146 C46,-136 34,-98 8,-82 Z M4,-96 C-2,-116 10,-138 22,-134 C34,-126 24,-104 4,-96 Z",
                 })
        {
            using var ring = new SKPath(Shapes.ParseCached(loop)) { FillType = SKPathFillType.EvenOdd };
            canvas.DrawPiece(ring, hair);
        }
        canvas.DrawPiece("M-34,-66 C-46,-44 -46,-10 -38,14 C-28,8 -24,-6 -22,-20 C-28,-36 -28,-52 -24,-62 Z", hair);
        PaintBlossom(canvas, 10, -84, 13, cloth);
        canvas.Stroke("M-6,-84 L-56,-96", Palette.Ink, 4.6f);
        canvas.Stroke("M-6,-84 L-56,-96", trim, 2.4f);
        PaintBeads(canvas, -54, -90, 6, trim);
    }

    static void PaintLadyPhoenix(SKCanvas canvas, SKColor cloth, SKColor trim)
    {
        canvas.DrawPiece("M-26,-74 C-58,-84 -66,-52 -52,-36 C-40,-26 -26,-36 -26,-50 Z", Palette.Ink.Lighter(0.07f));
        canvas.DrawPiece("M32,-62 C36,-84 26,-100 8,-110 C10,-122 4,-132 -8,-136 C-8,-124 -16,-118 -24,-120 C-28,-110 -36,-106 -44,-108 " +
            "C-44,-92 -42,-70 -38,-56 C-18,-70 10,-72 32,-62 Z",
            trim, CutPattern.Petals, 17);
        canvas.DrawPiece("M24,-104 C38,-112 46,-126 42,-144 C32,-140 30,-132 22,-130 C10,-128 4,-118 8,-108 Z", cloth);
        canvas.Dot(34, -130, 2.6f, Palette.LampCore);
        PaintBeads(canvas, 36, -64, 5, trim);
        PaintBeads(canvas, -40, -54, 9, trim);
    }

    static void PaintBlossom(SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        using var flower = Shapes.Build(b => b.AddFlower(x, y, radius));
        canvas.Stroke(flower, Palette.Ink, 3);
        canvas.Fill(flower, colour.Lighter(0.35f));
        canvas.Dot(x, y, radius * 0.28f, Palette.GoldLight);
    }
}
