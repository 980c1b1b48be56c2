using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>A plum branch that grows by a few seeded rules and carries blossoms along its twigs.</summary>
public static class PlumBranch
{
    public static void Paint(SKCanvas canvas, float x, float y, float radians, float length, SKColor bark, SKColor petal, Dice dice)
    {
        var blossoms = new List<(float X, float Y, float Size)>();
        PaintBranch(canvas, x, y, radians, length, length * 0.085f, bark, dice, blossoms, 0);
        foreach (var (blossomX, blossomY, size) in blossoms) PaintBlossom(canvas, blossomX, blossomY, size, petal, dice);
    }

    static void PaintBranch(SKCanvas canvas, float x, float y, float angle, float length, float width, SKColor bark, Dice dice,
        List<(float, float, float)> blossoms, int depth)
    {
        var bend = angle + dice.Between(-0.35f, 0.35f);
        var midX = x + MathF.Cos(angle) * length * 0.5f;
        var midY = y + MathF.Sin(angle) * length * 0.5f;
        var endX = midX + MathF.Cos(bend) * length * 0.5f;
        var endY = midY + MathF.Sin(bend) * length * 0.5f;
        using (var limb = Shapes.Build(b => { b.MoveTo(x, y); b.QuadTo(midX, midY, endX, endY); }))
        {
            canvas.Stroke(limb, bark, width);
            canvas.Stroke(limb, bark.Lighter(0.3f).Fade(0.5f), width * 0.25f);
        }
        if (depth > 1)
            for (var i = 0; i < 2; i++)
            {
                var fraction = dice.Next();
                blossoms.Add((midX + (endX - midX) * fraction + dice.Between(-4, 4), midY + (endY - midY) * fraction + dice.Between(-4, 4),
                    length * dice.Between(0.1f, 0.2f) + 3));
            }
        if (depth == 4) return;
        PaintBranch(canvas, endX, endY, bend + dice.Between(-0.3f, 0.25f), length * 0.74f, width * 0.66f, bark, dice, blossoms, depth + 1);
        PaintBranch(canvas, midX, midY, angle + dice.Pick(-0.85f, 0.8f), length * 0.58f, width * 0.5f, bark, dice, blossoms, depth + 1);
    }

    static void PaintBlossom(SKCanvas canvas, float x, float y, float size, SKColor petal, Dice dice)
    {
        using var flower = Shapes.Build(b => b.AddFlower(x, y, size));
        var tint = petal.Lighter(dice.Between(0, 0.45f));
        canvas.Stroke(flower, petal.Darker(0.45f), size * 0.16f);
        canvas.Fill(flower, tint);
        canvas.Dot(x, y, size * 0.24f, Palette.Gold);
    }
}
