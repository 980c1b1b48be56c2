using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>Frames grow richer with rarity: more lines, then corners, then a key pattern and a crest.</summary>
public static class CardFrame
{
    public static (SKColor Wood, SKColor Metal) ColoursOf(Rarity rarity) => rarity switch
    {
        Rarity.Uncommon => (Palette.Jade.Darker(0.2f), new(0xD2, 0xD8, 0xB4)),
        Rarity.Rare => (Palette.Indigo, Palette.Silver.Lighter(0.2f)),
        Rarity.Epic => (Palette.Vermilion.Darker(0.12f), Palette.GoldLight),
        _ => (new(0x5A, 0x38, 0x24), new(0xC0, 0x8E, 0x5C)),
    };

    /// <summary>Shape and colour both show the rarity, so that it does not depend on colour alone.</summary>
    public static Icon GemOf(Rarity rarity) => Icon.Common + (int)rarity;

    /// <summary>Width of the frame for a card of this width.</summary>
    public static float Thickness(float cardWidth) => cardWidth * 0.052f;

    public static void Paint(SKCanvas canvas, SKRect box, Rarity rarity, bool isLeader = false, bool isTreasure = false)
    {
        var (wood, metal) = ColoursOf(rarity);
        if (isLeader) (wood, metal) = (Palette.Lacquer.Lighter(0.04f), Palette.Gold.Lighter(0.2f));
        var unit = box.Width / 300;
        var thickness = Thickness(box.Width);
        PaintWood(canvas, box, wood, thickness, unit);

        using (var outer = Shapes.Box(Lacquer.Shrink(box, 2.5f * unit), 9 * unit)) canvas.Line(outer, metal, 2 * unit);
        using (var inner = Shapes.Box(Lacquer.Shrink(box, thickness), 4 * unit))
        {
            canvas.Line(inner, Palette.Lacquer, 5 * unit);
            canvas.Line(inner, metal, 2.2f * unit);
        }
        var isRich = isLeader || rarity == Rarity.Epic;
        if (isRich) PaintKeys(canvas, box, metal, thickness, unit);
        if (isTreasure) PaintNotches(canvas, box, metal, unit);
        else if (rarity >= Rarity.Uncommon || isLeader)
            Lacquer.Corners(canvas, box, (isRich ? 56 : rarity == Rarity.Rare ? 44 : 30) * unit, metal);
        PaintCrest(canvas, box.MidX, box.Top + thickness * 0.4f, unit, metal, rarity, isRich);
    }

    static void PaintWood(SKCanvas canvas, SKRect box, SKColor wood, float thickness, float unit)
    {
        using var ring = Shapes.Build(b =>
        {
            b.AddRoundRect(box, 11 * unit, 11 * unit);
            b.AddRoundRect(Lacquer.Shrink(box, thickness), 4 * unit, 4 * unit, SKPathDirection.CounterClockwise);
        });
        canvas.FillDown(ring, wood.Lighter(0.28f), wood, wood.Darker(0.45f));
        canvas.Mottle(ring, 0.5f, 0.5f);
    }

    static void PaintKeys(SKCanvas canvas, SKRect box, SKColor metal, float thickness, float unit)
    {
        var band = thickness - 5 * unit;
        var left = box.Left + 3.5f * unit;
        foreach (var x in new[] { left, box.Right - left + box.Left - band })
        {
            using var strip = Shapes.Box(SKRect.Create(x, box.Top + 50 * unit, band, box.Height - 100 * unit));
            canvas.Inside(strip, () => canvas.Cut(CutPattern.Meander, SKRect.Create(x + band / 2, box.Top, 0, box.Height), band * 1.05f,
                metal.Fade(0.85f)));
        }
    }

    static void PaintNotches(SKCanvas canvas, SKRect box, SKColor metal, float unit)
    {
        foreach (var (x, y) in new[] { (box.Left, box.Top), (box.Right, box.Top), (box.Left, box.Bottom), (box.Right, box.Bottom) })
            canvas.At(x + MathF.Sign(box.MidX - x) * 14 * unit, y + MathF.Sign(box.MidY - y) * 14 * unit, unit, () =>
            {
                using var boss = Shapes.Circle(0, 0, 15);
                canvas.Line(boss, Palette.Ink, 4);
                canvas.FillDown(boss, metal.Lighter(0.3f), metal, metal.Darker(0.3f));
                canvas.Line("M0,-5 L0,-4 M-6,4 C-2,8 2,8 6,4 M-10,-2 A10,10 0 0 1 10,-2", Palette.Ink, 2.4f);
            });
    }

    static void PaintCrest(SKCanvas canvas, float x, float y, float unit, SKColor metal, Rarity rarity, bool hasWings)
    {
        canvas.At(x, y, unit, () =>
        {
            const string wings = "M0,-16 C14,-14 24,-8 34,-8 C44,-14 58,-10 62,0 C50,0 46,8 34,8 C22,8 14,16 0,20 C-14,16 -22,8 -34,8 " +
                "C-46,8 -50,0 -62,0 C-58,-10 -44,-14 -34,-8 C-24,-8 -14,-14 0,-16 Z";
            if (hasWings)
            {
                canvas.Line(wings, Palette.Ink, 5);
                canvas.FillDown(Shapes.Of(wings), metal.Lighter(0.4f), metal, metal.Darker(0.25f));
            }
            var gem = GemOf(rarity);
            canvas.Sign(gem, 0, hasWings ? 1 : 4, hasWings ? 28 : 32, Icons.ColourOf(gem));
        });
    }
}
