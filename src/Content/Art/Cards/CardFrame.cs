using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>Frames grow richer with rarity: more lines, then corners, then a key pattern and a crest.</summary>
public static class CardFrame
{
    public static (SKColor Wood, SKColor Metal) GetColours(Rarity rarity) => rarity switch
    {
        Rarity.Uncommon => (Palette.Jade.Darker(0.2f), new(0xD2, 0xD8, 0xB4)),
        Rarity.Rare => (Palette.Indigo, Palette.Silver.Lighter(0.2f)),
        Rarity.Epic => (Palette.Vermilion.Darker(0.12f), Palette.GoldLight),
        _ => (new(0x5A, 0x38, 0x24), new(0xC0, 0x8E, 0x5C)),
    };

    /// <summary>Shape and colour both show the rarity, so that it does not depend on colour alone.</summary>
    public static Icon GetGem(Rarity rarity) => Icon.Common + (int)rarity;

    /// <summary>Width of the frame for a card of this width.</summary>
    public static float GetThickness(float cardWidth) => cardWidth * 0.052f;

    public static void Paint(SKCanvas canvas, SKRect box, Rarity rarity, bool isLeader = false, bool isTreasure = false)
    {
        var (wood, metal) = GetColours(rarity);
        if (isLeader) (wood, metal) = (Palette.Lacquer.Lighter(0.04f), Palette.Gold.Lighter(0.2f));
        var unit = box.Width / 300;
        var thickness = GetThickness(box.Width);
        PaintWood(canvas, box, wood, thickness, unit);

        using (var outer = Shapes.Box(Lacquer.Shrink(box, 2.5f * unit), 9 * unit)) canvas.Stroke(outer, metal, 2 * unit);
        using (var inner = Shapes.Box(Lacquer.Shrink(box, thickness), 4 * unit))
        {
            canvas.Stroke(inner, Palette.Lacquer, 5 * unit);
            canvas.Stroke(inner, metal, 2.2f * unit);
        }
        var isOrnate = isLeader || rarity == Rarity.Epic;
        if (isOrnate) PaintKeyPattern(canvas, box, metal, thickness, unit);
        if (isTreasure) PaintCornerStuds(canvas, box, metal, unit);
        else if (rarity >= Rarity.Uncommon || isLeader)
            Lacquer.PaintCorners(canvas, box, (isOrnate ? 56 : rarity == Rarity.Rare ? 44 : 30) * unit, metal);
        PaintCrest(canvas, box.MidX, box.Top + thickness * 0.4f, unit, metal, rarity, isOrnate);
    }

    static void PaintWood(SKCanvas canvas, SKRect box, SKColor wood, float thickness, float unit)
    {
        using var ring = Shapes.Build(b =>
        {
            b.AddRoundRect(box, 11 * unit, 11 * unit);
            b.AddRoundRect(Lacquer.Shrink(box, thickness), 4 * unit, 4 * unit, SKPathDirection.CounterClockwise);
        });
        canvas.FillGradient(ring, wood.Lighter(0.28f), wood, wood.Darker(0.45f));
        canvas.Mottle(ring, 0.5f, 0.5f);
    }

    static void PaintKeyPattern(SKCanvas canvas, SKRect box, SKColor metal, float thickness, float unit)
    {
        var band = thickness - 5 * unit;
        var left = box.Left + 3.5f * unit;
        foreach (var x in new[] { left, box.Right - left + box.Left - band })
        {
            using var strip = Shapes.Box(SKRect.Create(x, box.Top + 50 * unit, band, box.Height - 100 * unit));
            canvas.DrawClipped(strip, () => canvas.DrawPattern(CutPattern.Meander, SKRect.Create(x + band / 2, box.Top, 0, box.Height), band * 1.05f,
                metal.Fade(0.85f)));
        }
    }

    static void PaintCornerStuds(SKCanvas canvas, SKRect box, SKColor metal, float unit)
    {
        foreach (var (x, y) in new[] { (box.Left, box.Top), (box.Right, box.Top), (box.Left, box.Bottom), (box.Right, box.Bottom) })
            canvas.DrawAt(x + MathF.Sign(box.MidX - x) * 14 * unit, y + MathF.Sign(box.MidY - y) * 14 * unit, unit, () =>
            {
                using var stud = Shapes.Circle(0, 0, 15);
                canvas.Stroke(stud, Palette.Ink, 4);
                canvas.FillGradient(stud, metal.Lighter(0.3f), metal, metal.Darker(0.3f));
                canvas.Stroke("M0,-5 L0,-4 M-6,4 C-2,8 2,8 6,4 M-10,-2 A10,10 0 0 1 10,-2", Palette.Ink, 2.4f);
            });
    }

    static void PaintCrest(SKCanvas canvas, float x, float y, float unit, SKColor metal, Rarity rarity, bool hasWings)
    {
        canvas.DrawAt(x, y, unit, () =>
        {
            const string wings = "M0,-16 C14,-14 24,-8 34,-8 C44,-14 58,-10 62,0 C50,0 46,8 34,8 C22,8 14,16 0,20 C-14,16 -22,8 -34,8 " +
                "C-46,8 -50,0 -62,0 C-58,-10 -44,-14 -34,-8 C-24,-8 -14,-14 0,-16 Z";
            if (hasWings)
            {
                canvas.Stroke(wings, Palette.Ink, 5);
                canvas.FillGradient(Shapes.ParseCached(wings), metal.Lighter(0.4f), metal, metal.Darker(0.25f));
            }
            var gem = GetGem(rarity);
            canvas.DrawIcon(gem, 0, hasWings ? 1 : 4, hasWings ? 28 : 32, Icons.GetColour(gem));
        });
    }
}
