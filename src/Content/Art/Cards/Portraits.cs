using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>Small framed faces for lists, the battle screen and profiles.</summary>
public static class Portraits
{
    public static void Square(SKCanvas canvas, SKRect box, CardArt card)
    {
        var edge = MathF.Max(2, box.Width * 0.035f);
        CardPicture.Square(canvas, box, card);
        using var outline = Shapes.Box(box, box.Width * 0.05f);
        canvas.Line(outline, Palette.Ink, edge * 2.4f);
        canvas.Line(outline, CardFrame.ColoursOf(card.Rarity).Metal, edge);
    }

    /// <summary>A leader's face in a ring of the side's colour.</summary>
    public static void Round(SKCanvas canvas, SKRect box, CardArt card, SKColor side, SKColor metal, bool mirrored = false)
    {
        var radius = box.Width * 0.42f;
        using (var disc = Shapes.Circle(box.MidX, box.MidY, radius))
            canvas.Inside(disc, () => canvas.At(box.MidX, box.MidY, 1, () =>
                CardPicture.Square(canvas, SKRect.Create(-radius, -radius, radius * 2, radius * 2), card), mirrored: mirrored));
        Frames.Ring(canvas, box, side, metal);
    }
}
