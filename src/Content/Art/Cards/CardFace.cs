using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>
/// A whole card: picture, frame, name and numbers, for a 3:4 box of any size.
/// Small cards drop name and troop sign and enlarge the numbers, since only those can still be read.
/// </summary>
public static class CardFace
{
    const float SmallWidth = 170;

    /// <param name="hasNumbers">False where the numbers change and are drawn over the picture.</param>
    public static void Paint(SKCanvas canvas, SKRect box, CardArt card, bool hasNumbers = true)
    {
        PaintPictureAndFrame(canvas, box, card);
        PaintNameAndBadges(canvas, box, card, hasNumbers);
    }

    /// <summary>All that lies over picture and frame, the troop sign included.</summary>
    public static void PaintNameAndBadges(SKCanvas canvas, SKRect box, CardArt card, bool hasNumbers = true)
    {
        var unit = box.Width / 300;
        var isSmall = box.Width < SmallWidth;
        var badgeSize = (isSmall ? 92 : 68) * unit;
        var inset = (isSmall ? 46 : 39) * unit;
        if (!isSmall) PaintName(canvas, box, card, unit);
        if (!card.IsLeader) StatBadges.PaintCost(canvas, box.Left + inset, box.Top + inset, badgeSize, hasNumbers ? card.Cost : null);
        if (card.Treasure is not null) return;
        if (!isSmall) PaintTroop(canvas, box.Right - 34 * unit, box.Top + 36 * unit, unit, card);
        StatBadges.PaintAttack(canvas, box.Left + inset, box.Bottom - inset, badgeSize, hasNumbers ? card.Attack : null);
        StatBadges.PaintHealth(canvas, box.Right - inset, box.Bottom - inset, badgeSize, hasNumbers ? card.Health : null);
    }

    /// <summary>For the hand: there the badges are drawn wherever neighbouring cards leave room.</summary>
    public static void PaintPictureAndFrame(SKCanvas canvas, SKRect box, CardArt card)
    {
        var unit = box.Width / 300;
        using (var shade = Shapes.Box(box, 11 * unit))
            canvas.FillBlurred(shade, SKColors.Black.Fade(0.6f), 5 * unit);
        CardPicture.PaintPortrait(canvas, GetPictureArea(box), card);
        CardFrame.Paint(canvas, box, card.Rarity, card.IsLeader, card.Treasure is not null);
    }

    /// <summary>The area of the picture within the frame.</summary>
    public static SKRect GetPictureArea(SKRect box) => Lacquer.Shrink(box, CardFrame.GetThickness(box.Width) * 0.8f);

    static void PaintTroop(SKCanvas canvas, float x, float y, float unit, CardArt card)
    {
        StatBadges.PaintDisc(canvas, x, y, 22 * unit, CardFrame.GetColours(card.Rarity).Wood, Palette.GoldLight);
        canvas.DrawIcon(card.Troop, x, y, 30 * unit, Palette.Bone);
    }

    static void PaintName(SKCanvas canvas, SKRect box, CardArt card, float unit)
    {
        var height = 44 * unit;
        var side = (card.Treasure is null ? 74 : 36) * unit;
        var plate = new SKRect(box.Left + side, box.Bottom - 58 * unit, box.Right - side, box.Bottom - 58 * unit + height);
        using var outline = Shapes.Plaque(plate, 8 * unit);
        canvas.Stroke(outline, Palette.Ink, 5 * unit);
        canvas.FillGradient(outline, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
        canvas.Stroke(outline, Palette.Gold, 2 * unit);
        var size = 25 * unit;
        var width = Lettering.MeasureWidth(card.Name, size);
        var scale = (plate.Width - 16 * unit) / width;
        if (scale > 0.7f || !card.Name.Contains(' '))
        {
            size *= MathF.Min(1, scale);
            canvas.Write(card.Name, plate.MidX, plate.MidY + size * 0.36f, size, Palette.Lacquer, SKTextAlign.Center);
            return;
        }
        // On two lines, a name can be larger than on one.
        var middle = Enumerable.Range(0, card.Name.Length).Where(at => card.Name[at] == ' ').MinBy(at => Math.Abs(at - card.Name.Length / 2));
        string[] lines = [card.Name[..middle], card.Name[(middle + 1)..]];
        size = MathF.Min(19 * unit, size * (plate.Width - 16 * unit) / lines.Max(line => Lettering.MeasureWidth(line, size)));
        foreach (var (at, line) in lines.Index())
            canvas.Write(line, plate.MidX, plate.MidY + size * (at == 0 ? -0.14f : 0.86f), size, Palette.Lacquer, SKTextAlign.Center);
    }
}
