using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>The signs over figures and cells. They are shown 30 to 70 units wide, so each has its own shape and a rim.</summary>
static class BattleMarks
{
    static readonly SKColor Green = new(0x3C, 0xC8, 0x9C), Red = new(0xF0, 0x3C, 0x24);

    const string Shield = "M0,-52 C20,-42 38,-38 48,-36 C50,8 36,38 0,56 C-36,38 -50,8 -48,-36 C-38,-38 -20,-42 0,-52 Z";
    const string Bolt = "M-8,-96 L26,-34 L4,-28 L34,28 L12,30 L30,96 L-26,16 L-2,12 L-34,-38 L-10,-42 Z";

    public static IEnumerable<Painting> Pictures =>
    [
        CreateTarget("mark-hit", Icon.Attack, isTaunting: false), CreateTarget("mark-hit-taunt", Icon.Attack, isTaunting: true),
        CreateTarget("mark-shot", Icon.Archer, isTaunting: false), CreateTarget("mark-shot-taunt", Icon.Archer, isTaunting: true),
        Create("mark-crown-own", canvas => PaintCrown(canvas, Palette.Gold, Palette.Vermilion)),
        Create("mark-crown-other", canvas => PaintCrown(canvas, Palette.Silver, Palette.Indigo.Lighter(0.2f))),
        Create("mark-step", canvas => PaintConfirmation(canvas, Green.Darker(0.3f), () => canvas.DrawIcon(Icon.SureFoot, 0, 0, 70, Palette.Bone))),
        Create("mark-blade", canvas => PaintConfirmation(canvas, Palette.Vermilion, () => canvas.DrawIcon(Icon.Attack, 0, 0, 76, Palette.Bone))),
        Create("mark-arrow", canvas => PaintConfirmation(canvas, Palette.Vermilion, () => canvas.DrawIcon(Icon.Archer, 0, 0, 70, Palette.Bone))),
        Create("mark-skull", PaintSkull), Create("mark-loss", PaintDamageBurst), Create("mark-thought", PaintForecastCloud),
        Create("mark-change", PaintSwapArrows), Create("mark-break", PaintBreakthrough),
        Create("mark-back", canvas => PaintArrow(canvas, "M-44,46 L-44,-12 A39,39 0 0 1 34,-12 L34,-2 L56,-2 L21,42 L-14,-2 L8,-2 L8,-12 A13,13 0 0 0 -18,-12 L-18,46 Z")),
        .. from kind in (Icon[])[Icon.Spear, Icon.Infantry, Icon.Cavalry, Icon.HorseArcher, Icon.Archer, Icon.Siege, Icon.Treasure, Icon.Leader]
           from side in (string[])["own", "other"]
           select CreateTroopBadge($"kind-{side}-{Overlays.ToKebabCase(kind)}", kind, side == "own" ? Palette.Vermilion : Palette.Indigo),
        CreateBrackets("mark-cursor-green", Green), CreateBrackets("mark-cursor-red", Red), CreateBrackets("mark-chosen", Palette.Gold.Lighter(0.2f)),
        new("mark-closed", 200, 200, PaintCrossedCords),
        .. Enumerable.Range(1, 4).Select(bolt => new Painting("mark-lightning-" + bolt, 240, 240, (canvas, box) => PaintLightning(canvas, box, bolt))),
    ];

    static Painting Create(string name, Action<SKCanvas> draw) =>
        new(name, 96, 96, (canvas, box) => canvas.DrawAt(box.MidX, box.MidY, 0.74f, () => draw(canvas))) { ScalesUniformly = true };

    /// <summary>Marks a target that can be struck or shot. One that draws all attacks to itself gets a golden shield.</summary>
    static Painting CreateTarget(string name, Icon weapon, bool isTaunting) => Create(name, canvas =>
    {
        if (isTaunting)
        {
            canvas.FillBlurred(Shapes.ParseCached(Shield), Palette.Shade, 6);
            canvas.Stroke(Shield, Palette.Ink, 12);
            canvas.FillGradient(Shapes.ParseCached(Shield), Palette.GoldLight, Palette.Gold, Palette.Gold.Darker(0.3f));
        }
        PaintDisc(canvas, isTaunting ? 35 : 46, Palette.Vermilion);
        canvas.DrawIcon(weapon, 0, 0, isTaunting ? 58 : 74, Palette.Bone);
    });

    /// <summary>The badge of a soldier type, small beside the numbers.</summary>
    static Painting CreateTroopBadge(string name, Icon kind, SKColor side) => Create(name, canvas =>
    {
        PaintDisc(canvas, 52, side.Darker(0.35f));
        canvas.DrawIcon(kind, 0, 0, kind == Icon.Treasure ? 64 : 82, Palette.Bone);
    });

    static void PaintDisc(SKCanvas canvas, float radius, SKColor colour)
    {
        using var disc = Shapes.Circle(0, 0, radius);
        canvas.FillBlurred(disc, Palette.Shade, 6);
        canvas.Stroke(disc, Palette.Ink, 9);
        canvas.FillGradient(disc, colour.Lighter(0.22f), colour, colour.Darker(0.3f));
        canvas.Stroke(disc, Palette.GoldLight, 4);
    }

    /// <summary>A sign for what will happen on the cell, with a tick for the second tap.</summary>
    static void PaintConfirmation(SKCanvas canvas, SKColor colour, Action paintSign)
    {
        PaintDisc(canvas, 48, colour);
        canvas.DrawAt(-3, -3, 1, paintSign);
        canvas.DrawAt(36, 34, 1, () =>
        {
            using var disc = Shapes.Circle(0, 0, 21);
            canvas.Stroke(disc, Palette.Ink, 7);
            canvas.FillGradient(disc, Palette.LampCore, Palette.Gold);
            canvas.Stroke("M-10,0 L-2,9 L11,-9", Palette.Ink, 7);
        });
    }

    static void PaintCrown(SKCanvas canvas, SKColor metal, SKColor stone)
    {
        const string crown = "M-46,-18 C-34,-8 -26,-2 -20,4 C-18,-14 -10,-30 0,-42 C10,-30 18,-14 20,4 C26,-2 34,-8 46,-18 L36,36 C14,42 -14,42 -36,36 Z";
        canvas.FillBlurred(Shapes.ParseCached(crown), Palette.Shade, 6);
        canvas.Stroke(crown, Palette.Ink, 13);
        foreach (var (x, y) in new[] { (-46f, -20f), (0f, -44f), (46f, -20f) })
        {
            canvas.Dot(x, y, 12, Palette.Ink);
            canvas.Dot(x, y, 7, metal.Lighter(0.5f));
        }
        canvas.FillGradient(Shapes.ParseCached(crown), metal.Lighter(0.45f), metal, metal.Darker(0.22f));
        canvas.Stroke("M-33,22 C-12,28 12,28 33,22", Palette.Ink, 4);
        canvas.Dot(0, 5, 12, Palette.Ink);
        canvas.Dot(0, 5, 8.5f, stone);
    }

    static void PaintSkull(SKCanvas canvas) => canvas.DrawAt(0, 0, 1.3f, () =>
    {
        const string head = "M0,-36 C24,-36 36,-20 34,-2 C33,9 27,13 24,16 L24,25 C24,32 17,35 0,35 C-17,35 -24,32 -24,25 L-24,16 C-27,13 -33,9 -34,-2 C-36,-20 -24,-36 0,-36 Z";
        canvas.FillBlurred(Shapes.ParseCached(head), Palette.Shade, 6);
        canvas.Stroke(head, Palette.Ink, 10);
        canvas.FillGradient(Shapes.ParseCached(head), Palette.LampCore, Palette.Bone, Palette.ParchmentDeep);
        canvas.Fill(Shapes.ParseCached("M-24,-6 C-22,-15 -7,-14 -6,-5 C-5,6 -12,9 -18,7 C-23,6 -25,0 -24,-6 Z M24,-6 C22,-15 7,-14 6,-5 C5,6 12,9 18,7 " +
            "C23,6 25,0 24,-6 Z M0,6 L5,15 L-5,15 Z"), Palette.Ink);
        canvas.Stroke("M-12,23 L-12,33 M-4,23 L-4,34 M4,23 L4,34 M12,23 L12,33", Palette.Ink, 3);
    });

    /// <summary>The burst behind a damage number.</summary>
    static void PaintDamageBurst(SKCanvas canvas)
    {
        using var burst = Shapes.Star(0, 0, 58, 43, 12);
        canvas.FillBlurred(burst, Palette.Shade.Fade(0.8f), 6);
        canvas.Stroke(burst, Palette.Ink, 9);
        canvas.FillRadialGradient(burst, new(0, -9), 56, new(0xF0, 0x5A, 0x34), Palette.Vermilion, Palette.Vermilion.Darker(0.3f));
        canvas.Stroke(burst, Palette.GoldLight, 3);
    }

    /// <summary>The cloud behind a damage number that is only a forecast.</summary>
    static void PaintForecastCloud(SKCanvas canvas)
    {
        foreach (var (colour, rim) in new[] { (Palette.Ink, 5f), (Palette.Bone, 0) })
        {
            canvas.Dot(0, 0, 40 + rim, colour);
            for (var puff = 0; puff < 9; puff++)
            {
                var (sin, cos) = MathF.SinCos(puff * MathF.Tau / 9);
                canvas.Dot(40 * sin, 33 * cos, 16 + rim, colour);
            }
        }
    }

    /// <summary>Two arrows that chase each other: the card goes back and another one comes.</summary>
    static void PaintSwapArrows(SKCanvas canvas)
    {
        PaintDisc(canvas, 50, Palette.Vermilion);
        foreach (var turn in new[] { 0, 180 })
            canvas.DrawAt(0, 0, 1.24f, () =>
            {
                canvas.Stroke("M-20,-5 A21,21 0 0 1 12,-17", Palette.Bone, 6.5f);
                canvas.Fill(Shapes.ParseCached("M8,-29 L26,-11 L3,-6 Z"), Palette.Bone);
            }, turn: turn);
    }

    static void PaintBreakthrough(SKCanvas canvas)
    {
        PaintArrow(canvas, "M0,-54 L46,-8 L20,-8 L20,46 L-20,46 L-20,-8 L-46,-8 Z");
        canvas.Stroke("M-52,18 L-30,18 M30,18 L52,18", Palette.Ink, 17);
        canvas.Stroke("M-52,18 L-30,18 M30,18 L52,18", Palette.Vermilion, 9);
    }

    static void PaintArrow(SKCanvas canvas, string path)
    {
        canvas.FillBlurred(Shapes.ParseCached(path), Palette.Shade, 6);
        canvas.Stroke(path, Palette.Ink, 13);
        canvas.FillGradient(Shapes.ParseCached(path), Palette.LampCore, Palette.GoldLight, Palette.Gold);
    }

    /// <summary>Four brackets around a cell: the picture is 1.2 cells wide.</summary>
    static Painting CreateBrackets(string name, SKColor colour) => new(name, 240, 240, (canvas, box) =>
    {
        using (var ring = Shapes.Box(new Borders(18).Shrink(box), 6)) canvas.FillBlurred(ring, colour.Fade(0.4f), 9);
        using (var middle = Shapes.Box(new Borders(26).Shrink(box)))
        {
            using var hole = new SKPaint { BlendMode = SKBlendMode.DstOut, Color = SKColors.Black.Fade(0.75f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
            canvas.DrawPath(middle, hole);
        }
        foreach (var (shade, width) in new[] { (Palette.Ink, 24f), (colour, 15), (Palette.LampCore, 5) })
            for (var corner = 0; corner < 4; corner++)
                canvas.DrawAt(box.MidX, box.MidY, box.Width / 240, () => canvas.Stroke("M-104,-48 L-104,-104 L-48,-104", shade, width), turn: corner * 90);
    });

    /// <summary>Two crossed cords with a knot: the unit cannot go there.</summary>
    static void PaintCrossedCords(SKCanvas canvas, SKRect box) => canvas.DrawAt(box.MidX, box.MidY, box.Width / 200, () =>
    {
        using (var veil = Shapes.Box(new SKRect(-96, -96, 96, 96), 6)) canvas.Fill(veil, Palette.Lacquer.Fade(0.34f));
        foreach (var (colour, width) in new[] { (Palette.Ink, 25f), (Palette.Umber.Lighter(0.12f), 16) })
            canvas.Stroke("M-78,-78 L78,78 M78,-78 L-78,78", colour, width);
        for (var cord = -1; cord <= 1; cord += 2)
            for (var twist = -68; twist <= 68; twist += 17)
                canvas.Line(new(twist - 5, cord * twist + 5 * cord), new(twist + 7, cord * twist - 1 * cord), Palette.Ink.Fade(0.55f), 4);
        using var knot = Shapes.Circle(0, 0, 27);
        canvas.Stroke(knot, Palette.Ink, 10);
        canvas.FillGradient(knot, Palette.Vermilion.Lighter(0.2f), Palette.Vermilion.Darker(0.2f));
        canvas.Stroke("M-11,-11 L11,11 M11,-11 L-11,11", Palette.Bone, 7);
    });

    static void PaintLightning(SKCanvas canvas, SKRect box, int variant)
    {
        canvas.DrawAt(box.MidX, box.MidY, box.Width / 240, () =>
        {
            canvas.FillBlurred(Shapes.ParseCached(Bolt), new(0xFF, 0xB0, 0x3C), 14);
            canvas.Stroke(Bolt, new(0xFF, 0xC8, 0x5A), 7);
            canvas.Fill(Shapes.ParseCached(Bolt), Palette.LampCore);
            canvas.Stroke("M20,-30 L58,-52 L70,-40 M-22,18 L-58,34 L-64,56", Palette.LampCore, 4);
        }, turn: variant * 47 - 90, isMirrored: variant % 2 == 0);
    }
}
