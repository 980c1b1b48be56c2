using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>Objects by which players recognise the effects of abilities: a leaf heals, a charm binds, a pennant strengthens. They are coloured.</summary>
static class EffectSymbols
{
    static readonly SKColor Wind = new(0xE8, 0xF0, 0xE6), Violet = new(0x9A, 0x5A, 0xB8), Willow = new(0x6E, 0xC0, 0x7A);

    public static IEnumerable<Painting> Pictures =>
    [
        Create("fx-flame", 64, 96, canvas => PaintLayers(canvas,
            "M0,44 C-30,38 -26,8 -14,-6 C-14,4 -8,6 -6,2 C-10,-16 2,-28 2,-44 C14,-30 28,-14 22,4 C26,2 27,-2 27,-6 C34,18 26,40 0,44 Z",
            Palette.Vermilion, new(0xF2, 0x8A, 0x2C), Palette.LampCore)),
        Create("fx-leaf", 64, 36, canvas =>
        {
            PaintShape(canvas, "M-28,2 C-14,-16 10,-16 28,0 C10,14 -14,16 -28,2 Z", Willow);
            canvas.Stroke("M-26,2 L18,0", Willow.Darker(0.55f), 2.6f);
        }),
        Create("fx-drop", 40, 56, canvas =>
        {
            PaintShape(canvas, "M0,-24 C8,-8 16,0 15,10 C13,24 -13,24 -15,10 C-16,0 -8,-8 0,-24 Z", Violet);
            canvas.Stroke("M-7,9 C-6,14 -4,16 -1,17", Palette.LampCore.Fade(0.8f), 3);
        }),
        Create("fx-bolt", 120, 240, PaintBolt),
        Create("fx-scorch", 200, 100, PaintScorch),
        Create("fx-gust", 200, 90, canvas =>
        {
            const string gust = "M-92,20 C-30,-4 20,26 60,6 C92,-10 84,-38 62,-32 C48,-28 52,-14 62,-16 M-70,34 C-20,18 30,44 86,24 M-50,0 C-24,-8 0,0 18,-4";
            canvas.Stroke(gust, Palette.Umber.Fade(0.45f), 9);
            canvas.Stroke(gust, Wind, 4.6f);
        }),
        Create("fx-thread", 40, 200, canvas =>
        {
            const string thread = "M0,-94 C-22,-64 20,-44 0,-14 C-20,14 20,36 2,62 C-4,74 -2,84 4,92";
            canvas.Stroke(thread, Palette.Ink.Fade(0.7f), 9);
            canvas.Stroke(thread, Violet.Lighter(0.15f), 5);
        }),
        Create("fx-pennant", 72, 150, canvas =>
        {
            canvas.Stroke("M-24,70 L-24,-66", Palette.Ink, 8);
            canvas.Stroke("M-24,70 L-24,-66", Palette.GoldLight, 4);
            PaintShape(canvas, "M-22,-62 C0,-72 10,-52 30,-60 L18,-34 L30,-10 C10,-2 0,-20 -22,-12 Z", Palette.Vermilion);
            canvas.Stroke("M-14,-50 C0,-56 8,-42 18,-46 M-14,-24 C0,-30 8,-18 18,-22", Palette.GoldLight, 3);
        }),
        Create("fx-grass", 150, 130, canvas =>
        {
            foreach (var (x, lean, height) in new[] { (-44f, -16f, 84f), (-26f, 10f, 108f), (-8f, -8f, 118f), (10f, 12f, 112f),
                (28f, -6f, 100f), (46f, 18f, 80f) })
                PaintShape(canvas, FormattableString.Invariant($"M{x - 9},62 C{x - 6},{62 - height * 0.5f} {x + lean * 0.4f},{62 - height * 0.8f} {x + lean},{62 - height} C{x + lean * 0.7f},{62 - height * 0.6f} {x + 9},{62 - height * 0.4f} {x + 9},62 Z"),
                    new(0x5A, 0x8A, 0x4E));
        }),
        Create("fx-charm", 84, 150, canvas =>
        {
            using var paper = Shapes.Box(new(-34, -68, 34, 68), 2);
            canvas.FillBlurred(paper, Palette.Shade.Fade(0.7f), 5);
            canvas.FillGradient(paper, new(0xFA, 0xE4, 0x8C), new(0xE8, 0xBE, 0x52));
            canvas.Stroke(paper, Palette.Ink, 4);
            using var inner = Shapes.Box(new(-27, -61, 27, 61), 2);
            canvas.Stroke(inner, Palette.Vermilion, 2.6f);
            canvas.Write("封", 0, 2, 48, Palette.Vermilion, SKTextAlign.Center);
            canvas.Stroke("M-12,18 L12,18 M0,18 L0,50 M-14,34 C-6,26 6,42 14,34", Palette.Vermilion, 5);
        }),
        Create("fx-order", 130, 150, canvas =>
        {
            canvas.Stroke("M-52,70 L-52,-68", Palette.Ink, 9);
            canvas.Stroke("M-52,70 L-52,-68", Palette.Umber.Lighter(0.25f), 5);
            PaintShape(canvas, "M-50,-64 L60,-44 L44,-18 L58,10 L-50,30 Z", Palette.Vermilion);
            canvas.Stroke("M-44,-56 L50,-39 M-44,22 L48,5", Palette.GoldLight, 3.4f);
            canvas.Write("令", -4, 2, 54, Palette.LampCore, SKTextAlign.Center);
        }),
        Create("fx-shield", 180, 180, PaintShield),
        Create("fx-guard", 130, 150, PaintGuard),
        Create("fx-sack", 90, 90, canvas =>
        {
            PaintShape(canvas, "M-14,-34 C-6,-26 6,-26 14,-34 L10,-16 C38,-4 42,36 30,38 L-30,38 C-42,36 -38,-4 -10,-16 Z", new(0xC8, 0x9A, 0x5E));
            canvas.Stroke("M-11,-17 L11,-17", Palette.Vermilion, 6);
            canvas.Write("米", 0, 27, 32, Palette.LacquerRed, SKTextAlign.Center);
        }),
        new("fx-card", 90, 120, (canvas, box) => CardBack.Paint(canvas, Lacquer.Shrink(box, 3), Sleeve.Named("Lacquer"))),
        Create("fx-coin", 44, 44, canvas => canvas.DrawIcon(Icon.Coin, 0, 0, 38, Palette.Gold)),
        Create("fx-blades", 140, 140, canvas =>
        {
            foreach (var isMirrored in new[] { false, true })
                canvas.DrawAt(0, 0, 1, () => canvas.DrawIcon(Icon.Attack, 0, 0, 124, Palette.Silver), isMirrored: isMirrored);
            using var spark = Shapes.Star(0, -4, 26, 7, 8);
            canvas.FillBlurred(spark, new(0xFF, 0xA8, 0x48), 6);
            canvas.Fill(spark, Palette.LampCore);
        }),
    ];

    static Painting Create(string name, float width, float height, Action<SKCanvas> draw) =>
        new(name, width, height, (canvas, box) => canvas.DrawAt(box.MidX, box.MidY, box.Width / width, () => draw(canvas)));

    static void PaintShape(SKCanvas canvas, string outline, SKColor colour)
    {
        canvas.Stroke(outline, Palette.Ink, 5);
        canvas.FillGradient(Shapes.ParseCached(outline), colour.Lighter(0.35f), colour, colour.Darker(0.2f));
    }

    /// <summary>The same form three times, each smaller and brighter.</summary>
    static void PaintLayers(SKCanvas canvas, string outline, params SKColor[] colours)
    {
        canvas.FillBlurred(Shapes.ParseCached(outline), colours[1].Fade(0.6f), 6);
        for (var i = 0; i < colours.Length; i++)
            canvas.DrawAt(0, i * 11, 1 - i * 0.29f, () => canvas.Fill(Shapes.ParseCached(outline), colours[i]));
    }

    static void PaintBolt(SKCanvas canvas)
    {
        const string bolt = "M18,-116 L-22,-34 L2,-30 L-30,34 L-6,38 L-18,112 L38,16 L12,12 L42,-42 L18,-46 L44,-116 Z";
        const string forks = "M-26,-26 L-48,-6 L-44,14 M36,20 L52,34 L44,58";
        canvas.FillBlurred(Shapes.ParseCached(bolt), new(0xFF, 0xC0, 0x5A), 9);
        canvas.Stroke(forks, Palette.LampCore, 5);
        canvas.Stroke(bolt, Palette.GoldLight, 4);
        canvas.Fill(Shapes.ParseCached(bolt), Palette.LampCore);
    }

    /// <summary>The burnt ground after lightning.</summary>
    static void PaintScorch(SKCanvas canvas)
    {
        using var burnt = Shapes.Build(b =>
        {
            for (var i = 0; i < 28; i++)
            {
                var (angle, reach) = (i * MathF.Tau / 28, i % 2 == 0 ? 1 : 0.74f + i % 3 * 0.08f);
                var point = new SKPoint(MathF.Cos(angle) * 92 * reach, MathF.Sin(angle) * 42 * reach);
                if (i == 0) b.MoveTo(point); else b.LineTo(point);
            }
            b.Close();
        });
        canvas.FillBlurred(burnt, Palette.Lacquer.Fade(0.5f), 5);
        canvas.Fill(burnt, Palette.Lacquer.Fade(0.78f));
        using var glow = Shapes.Oval(0, 0, 44, 18);
        canvas.Stroke(glow, new(0xE8, 0x6A, 0x24), 4);
    }

    /// <summary>A round shield of light that takes one blow.</summary>
    static void PaintShield(SKCanvas canvas)
    {
        using var disc = Shapes.Circle(0, 0, 78);
        canvas.FillBlurred(disc, new SKColor(0x6A, 0xD8, 0xB4).Fade(0.5f), 8);
        canvas.FillRadialGradient(disc, new(0, 0), 78, Palette.LampCore.Fade(0.06f), new SKColor(0x8A, 0xE0, 0xC0).Fade(0.22f),
            new SKColor(0x4A, 0xC0, 0x9C).Fade(0.62f));
        foreach (var (radius, width) in new[] { (78f, 5f), (62f, 2.4f), (24f, 2.4f) })
        {
            using var ring = Shapes.Circle(0, 0, radius);
            canvas.Stroke(ring, Palette.LampCore.Fade(0.9f), width);
        }
        for (var i = 0; i < 8; i++)
            canvas.DrawAt(0, 0, 1, () => canvas.Stroke("M0,-28 C-14,-40 -10,-54 0,-58 C10,-54 14,-40 0,-28", Palette.LampCore.Fade(0.75f), 2.4f), turn: i * 45);
    }

    /// <summary>A shield bearer, small, who steps in front of his leader.</summary>
    static void PaintGuard(SKCanvas canvas)
    {
        var look = Soldiers.Find("soldier-201")! with { Headgear = Headgear.General };
        using var puppet = PuppetBuilder.Build(look, Proportions.LargeHead);
        canvas.DrawAt(-10, 66, 0.3f, () => puppet.Draw(canvas, Poses.Of(look, Stance.Skill)));
    }
}
