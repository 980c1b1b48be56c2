using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>Small framed faces for lists, the battle screen and profiles.</summary>
public static class Portraits
{
    public static void PaintSquare(SKCanvas canvas, SKRect box, CardArt card)
    {
        var edge = MathF.Max(2, box.Width * 0.035f);
        CardPicture.PaintSquare(canvas, box, card);
        using var outline = Shapes.Box(box, box.Width * 0.05f);
        canvas.Stroke(outline, Palette.Ink, edge * 2.4f);
        canvas.Stroke(outline, CardFrame.GetColours(card.Rarity).Metal, edge);
    }

    /// <summary>A leader's face in a ring of the side's colour.</summary>
    public static void PaintRound(SKCanvas canvas, SKRect box, CardArt card, SKColor side, SKColor metal, bool isMirrored = false)
    {
        var radius = box.Width * 0.42f;
        using (var disc = Shapes.Circle(box.MidX, box.MidY, radius))
            canvas.DrawClipped(disc, () => canvas.DrawAt(box.MidX, box.MidY, 1, () =>
                CardPicture.PaintSquare(canvas, SKRect.Create(-radius, -radius, radius * 2, radius * 2), card), isMirrored: isMirrored));
        Frames.PaintRing(canvas, box, side, metal);
    }
}
