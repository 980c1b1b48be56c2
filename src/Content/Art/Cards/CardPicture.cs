using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>The picture on a card without its frame: as a portrait, a square icon or a wide band, or the figure alone.</summary>
public static class CardPicture
{
    public static void PaintPortrait(SKCanvas canvas, SKRect box, CardArt card)
    {
        if (card.Treasure is { } treasure)
        {
            TreasurePainter.Paint(canvas, box, treasure, card.Seed);
            return;
        }
        Backdrop.Paint(canvas, box, card.Scene, card.Seed);
        if (card.Figure is not { } look) return;
        var (x, feetY, scale) = GetFigurePlacement(look, box);
        DrawFigure(canvas, box, look, card.Stance, x, feetY, scale);
    }

    /// <summary>The portrait without its figure, but with the light behind it.</summary>
    public static void PaintBackground(SKCanvas canvas, SKRect box, CardArt card)
    {
        Backdrop.Paint(canvas, box, card.Scene, card.Seed);
        if (card.Figure is not { } look) return;
        var (x, feetY, scale) = GetFigurePlacement(look, box);
        using var window = Shapes.Box(box);
        canvas.DrawClipped(window, () => PaintHalo(canvas, x, feetY, scale));
    }

    /// <summary>Where the figure of a portrait stands, and how large it is.</summary>
    public static (float X, float FeetY, float Scale) GetFigurePlacement(PuppetLook look, SKRect box)
    {
        // Generals and riders are shown close up, archers with room for the bow, plain soldiers with their boots.
        var (height, feet, left) = look switch
        {
            { Horse: not null } => (468, 1.15f, 0.06f),
            { Garment: Garment.Tunic } => (500, 0.91f, 0.02f),
            { Weapon: Weapon.Bow or Weapon.Crossbow } => (430, 1.1f, 0.13f),
            _ => (372, 1.27f, 0.05f),
        };
        return (box.MidX - box.Width * left, box.Top + box.Height * feet, box.Height / height);
    }

    /// <summary>Head and shoulders, readable at 60 pixels.</summary>
    public static void PaintSquare(SKCanvas canvas, SKRect box, CardArt card)
    {
        if (card.Treasure is { } treasure)
        {
            TreasurePainter.Paint(canvas, box, treasure, card.Seed);
            return;
        }
        Backdrop.Paint(canvas, box, card.Scene, card.Seed);
        if (card.Figure is not { } look) return;
        var scale = box.Height / 180;
        var saddleHeight = look.Horse is null ? 0 : 50;
        DrawFigure(canvas, box, look, Stance.Idle, box.MidX - 10 * scale, box.Top + (436 + saddleHeight) * scale, scale);
    }

    /// <summary>The wide band that cuts across the screen when a skill is used.</summary>
    /// <param name="headroom">Free height above the figure, on a scale on which the figure is 400 high. A still picture needs it to show the whole hat.</param>
    /// <param name="left">Where the figure stands, as a fraction of the width.</param>
    public static void PaintBand(SKCanvas canvas, SKRect box, CardArt card, float headroom = 0, float left = 0.24f)
    {
        Backdrop.Paint(canvas, box, card.Scene, card.Seed);
        using var sheet = Shapes.Box(box);
        canvas.DrawClipped(sheet, () => PaintSpeedLines(canvas, box, card.Seed));
        if (card.Figure is not { } look) return;
        var scale = box.Height / (196 + headroom);
        var saddleHeight = look.Horse is null ? 0 : 50;
        DrawFigure(canvas, box, look, Stance.Combat, box.Left + box.Width * left, box.Top + (390 + headroom + saddleHeight) * scale, scale);
    }

    /// <summary>The figure alone, without a background: feet near the lower edge, facing right.</summary>
    public static void PaintCutout(SKCanvas canvas, SKRect box, CardArt card)
    {
        if (card.Treasure is { } treasure)
        {
            canvas.DrawAt(box.MidX, box.MidY, box.Width / 280, () => TreasurePainter.PaintTreasure(canvas, treasure));
            return;
        }
        if (card.Figure is not { } look) return;
        using var puppet = PuppetBuilder.Build(look);
        var pose = Poses.Of(look, Stance.Idle);
        var bounds = puppet.GetBoundsWithShadow(pose);
        var scale = MathF.Min(box.Height / MathF.Max(490, bounds.Height), box.Width / MathF.Max(300, bounds.Width));
        canvas.DrawAt(box.MidX - bounds.MidX * scale, box.Bottom - bounds.Bottom * scale, scale, () => puppet.DrawWithShadow(canvas, pose));
    }

    static void DrawFigure(SKCanvas canvas, SKRect box, PuppetLook look, Stance stance, float x, float feetY, float scale)
    {
        using var window = Shapes.Box(box);
        using var puppet = PuppetBuilder.Build(look);
        canvas.DrawClipped(window, () =>
        {
            PaintHalo(canvas, x, feetY, scale);
            canvas.DrawAt(x, feetY, scale, () => puppet.DrawWithShadow(canvas, Poses.Of(look, stance)));
        });
    }

    static void PaintHalo(SKCanvas canvas, float x, float feetY, float scale)
    {
        using var halo = Shapes.Oval(x, feetY - 300 * scale, 110 * scale, 150 * scale);
        canvas.FillBlurred(halo, Palette.LampCore.Fade(0.5f), 42 * scale);
    }

    static void PaintSpeedLines(SKCanvas canvas, SKRect box, int seed)
    {
        var dice = new Dice(seed);
        using var lines = Shapes.Build(b =>
        {
            for (var i = 0; i < 26; i++)
            {
                var y = dice.Between(box.Top, box.Bottom);
                var x = dice.Between(box.Left, box.Right);
                var length = dice.Between(0.1f, 0.4f) * box.Width;
                var halfHeight = dice.Between(0.004f, 0.014f) * box.Height;
                b.AddPoly([new(x, y), new(x + length, y - halfHeight), new(x + length * 1.1f, y), new(x + length, y + halfHeight)], true);
            }
        });
        canvas.Fill(lines, Palette.LampCore.Fade(0.55f));
    }
}
