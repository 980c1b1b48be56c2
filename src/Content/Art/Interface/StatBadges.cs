using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>The three numbers of a card or unit. Each has its own shape and colour, so none needs a word.</summary>
public static class StatBadges
{
    public static readonly SKColor Steel = Icons.GetColour(Icon.Attack);
    public static readonly SKColor Blood = Icons.GetColour(Icon.Health);
    public static readonly SKColor Lantern = Icons.GetColour(Icon.Cost);

    /// <summary>Attack: a blade behind a dark disc.</summary>
    public static void PaintAttack(SKCanvas canvas, float x, float y, float size, int? value)
    {
        PaintAttackBackground(canvas, x, y, size);
        PaintNumber(canvas, x, y, size, value);
    }

    /// <summary>Health: a red heart.</summary>
    public static void PaintHealth(SKCanvas canvas, float x, float y, float size, int? value)
    {
        PaintHealthBackground(canvas, x, y, size);
        PaintNumber(canvas, x, y, size, value);
    }

    /// <summary>Cost: a lit lantern, the same sign as in the points gauge.</summary>
    public static void PaintCost(SKCanvas canvas, float x, float y, float size, int? value)
    {
        PaintCostBackground(canvas, x, y, size);
        PaintNumber(canvas, x, y, size, value);
    }

    internal static void PaintAttackBackground(SKCanvas canvas, float x, float y, float size)
    {
        canvas.DrawIcon(Icon.Attack, x + size * 0.05f, y - size * 0.05f, size * 1.45f, Steel);
        PaintDisc(canvas, x, y, size * 0.4f, new SKColor(0x3A, 0x3A, 0x44), Steel);
    }

    internal static void PaintHealthBackground(SKCanvas canvas, float x, float y, float size) =>
        canvas.DrawIcon(Icon.Health, x, y + size * 0.04f, size * 1.16f, Blood);

    internal static void PaintCostBackground(SKCanvas canvas, float x, float y, float size)
    {
        using (var glow = Shapes.Circle(x, y, size * 0.5f)) canvas.FillBlurred(glow, Lantern.Fade(0.7f), size * 0.1f);
        canvas.DrawIcon(Icon.Cost, x, y, size * 1.12f, Lantern);
    }

    public static void PaintDisc(SKCanvas canvas, float x, float y, float radius, SKColor face, SKColor rim)
    {
        using var disc = Shapes.Circle(x, y, radius);
        canvas.Stroke(disc, Palette.Ink, radius * 0.42f);
        canvas.FillGradient(disc, face.Lighter(0.2f), face.Darker(0.3f));
        canvas.Stroke(disc, rim, radius * 0.16f);
    }

    static void PaintNumber(SKCanvas canvas, float x, float y, float size, int? value) =>
        canvas.WriteOutlined($"{value}", x, y + size * 0.24f, size * 0.66f, SKColors.White, Palette.Ink, size * 0.075f);
}
