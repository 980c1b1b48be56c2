using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>The three numbers of a card or unit. Each has its own shape and colour, so none needs a word.</summary>
public static class StatBadges
{
    public static readonly SKColor Steel = Icons.ColourOf(Icon.Attack);
    public static readonly SKColor Blood = Icons.ColourOf(Icon.Health);
    public static readonly SKColor Lantern = Icons.ColourOf(Icon.Cost);

    /// <summary>Attack: a blade behind a dark disc.</summary>
    public static void Attack(SKCanvas canvas, float x, float y, float size, int? value)
    {
        AttackGround(canvas, x, y, size);
        Number(canvas, x, y, size, value);
    }

    /// <summary>Health: a red heart.</summary>
    public static void Health(SKCanvas canvas, float x, float y, float size, int? value)
    {
        HealthGround(canvas, x, y, size);
        Number(canvas, x, y, size, value);
    }

    /// <summary>Cost: a lit lantern, the same sign as in the points gauge.</summary>
    public static void Cost(SKCanvas canvas, float x, float y, float size, int? value)
    {
        CostGround(canvas, x, y, size);
        Number(canvas, x, y, size, value);
    }

    internal static void AttackGround(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Sign(Icon.Attack, x + size * 0.05f, y - size * 0.05f, size * 1.45f, Steel);
        Disc(canvas, x, y, size * 0.4f, new SKColor(0x3A, 0x3A, 0x44), Steel);
    }

    internal static void HealthGround(SKCanvas canvas, float x, float y, float size) =>
        canvas.Sign(Icon.Health, x, y + size * 0.04f, size * 1.16f, Blood);

    internal static void CostGround(SKCanvas canvas, float x, float y, float size)
    {
        using (var glow = Shapes.Circle(x, y, size * 0.5f)) canvas.Soft(glow, Lantern.Fade(0.7f), size * 0.1f);
        canvas.Sign(Icon.Cost, x, y, size * 1.12f, Lantern);
    }

    public static void Disc(SKCanvas canvas, float x, float y, float radius, SKColor face, SKColor rim)
    {
        using var disc = Shapes.Circle(x, y, radius);
        canvas.Line(disc, Palette.Ink, radius * 0.42f);
        canvas.FillDown(disc, face.Lighter(0.2f), face.Darker(0.3f));
        canvas.Line(disc, rim, radius * 0.16f);
    }

    static void Number(SKCanvas canvas, float x, float y, float size, int? value) =>
        canvas.WriteRimmed($"{value}", x, y + size * 0.24f, size * 0.66f, SKColors.White, Palette.Ink, size * 0.075f);
}
