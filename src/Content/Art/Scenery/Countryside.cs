using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>
/// A piece of country up to its horizon. Positions are fractions of the usual window's half width, so -1 to 1 is always visible; the picture
/// goes on to 1.33. Heights are fractions of the sky, and other lengths are in units, of which the sky is 400 high.
/// </summary>
sealed class Countryside(SKCanvas canvas, SKRect sky, Dice dice)
{
    const float HalfWidthFraction = 320f / 852;

    public SKCanvas Canvas => canvas;
    public SKRect Sky => sky;
    public Dice Dice => dice;
    public float Unit => sky.Height / 400;

    public float X(float fractionFromMiddle) => sky.MidX + fractionFromMiddle * sky.Width * HalfWidthFraction;
    public float Y(float skyFraction) => sky.Top + skyFraction * sky.Height;

    public void PaintSky(params SKColor[] colours)
    {
        using var sheet = Shapes.Box(new(sky.Left, sky.Top, sky.Right, sky.Bottom + 30));
        canvas.FillGradient(sheet, colours);
        canvas.Mottle(sheet, 0.3f, 1.2f);
    }

    public void PaintSunOrMoon(float fractionFromMiddle, float skyFraction, float radius, SKColor colour) =>
        Landscape.PaintGlowingDisc(canvas, X(fractionFromMiddle), Y(skyFraction), radius * Unit, colour);

    public void PaintCloud(float fractionFromMiddle, float skyFraction, float scale, SKColor colour, float opacity = 0.9f) =>
        Landscape.PaintCloudBank(canvas, X(fractionFromMiddle), Y(skyFraction), scale * Unit, colour, opacity);

    public void PaintPeaks(float skyFractionAtFoot, float heightFraction, int count, SKColor top, SKColor bottom) =>
        Landscape.PaintPeaks(canvas, new(sky.Left, sky.Top, sky.Right, sky.Bottom + 40), Y(skyFractionAtFoot), heightFraction * sky.Height, count, top, bottom, dice);

    /// <summary>Low rounded hills.</summary>
    public void PaintHills(float skyFractionAtFoot, float heightFraction, SKColor top, SKColor bottom)
    {
        var phase = dice.Between(0, 6);
        using var ridge = Paper.CreateRidge(new(sky.Left, sky.Top, sky.Right, sky.Bottom + 40), x =>
            Y(skyFractionAtFoot) - heightFraction * sky.Height * (0.5f + 0.3f * MathF.Sin(X(0) / 90 + (x - sky.MidX) / sky.Width * 9 + phase)
                + 0.2f * MathF.Sin((x - sky.MidX) / sky.Width * 21 + phase * 2)));
        Paper.PaintSheet(canvas, ridge, top, bottom, Unit);
    }

    /// <summary>A steep wall of rock at each side, with ledges and folds; its foot reaches inwards by the given fraction.</summary>
    public void PaintCliffs(float skyFractionAtTop, float reachFraction, SKColor light, SKColor dark)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var phase = dice.Between(0, 6);
            // The upper edge of the rock: steep faces between ledges that lean inwards.
            float GetRockY(float x)
            {
                var distance = MathF.Max(0, 1.33f - side * (x - sky.MidX) / (sky.Width * HalfWidthFraction)) / reachFraction;
                var ledges = distance * 6 + 0.5f * MathF.Sin(distance * 9 + phase);
                var step = MathF.Floor(ledges) + MathF.Pow(ledges - MathF.Floor(ledges), 5);
                return Y(skyFractionAtTop + (1.05f - skyFractionAtTop) * MathF.Min(1.4f, MathF.Pow(step / 6, 1.5f)))
                    + (MathF.Sin(x / Unit * 0.31f + phase) * 2.6f + MathF.Sin(x / Unit * 0.73f) * 1.4f) * Unit;
            }
            using var cliff = Paper.CreateRidge(new(sky.Left, sky.Top, sky.Right, sky.Bottom + 40), GetRockY);
            Paper.PaintSheet(canvas, cliff, light, dark, Unit);
            using var folds = Shapes.Build(b =>
            {
                for (var fraction = 1.26f; fraction > 1.33f - reachFraction; fraction -= 0.11f)
                {
                    var (x, drop) = (X(side * fraction), dice.Between(26, 74) * Unit);
                    var y = GetRockY(x) + dice.Between(9, 20) * Unit;
                    b.MoveTo(x, y);
                    b.CubicTo(x - side * 5 * Unit, y + drop * 0.3f, x + side * 3 * Unit, y + drop * 0.6f, x - side * 6 * Unit, y + drop);
                }
            });
            canvas.DrawClipped(cliff, () => canvas.Stroke(folds, light.Lighter(0.4f).Fade(0.45f), 1.8f * Unit));
        }
    }

    public void PaintWater(float skyFractionAtTop, SKColor far, SKColor near)
    {
        using var band = Shapes.Box(new(sky.Left, Y(skyFractionAtTop), sky.Right, sky.Bottom + 30));
        canvas.DrawClipped(band, () => Landscape.PaintWater(canvas, sky, Y(skyFractionAtTop), far, near));
    }

    public void PaintMist(float skyFraction, float heightFraction, SKColor colour)
    {
        using var band = Shapes.Box(new(sky.Left, Y(skyFraction - heightFraction / 2), sky.Right, Y(skyFraction + heightFraction / 2)));
        canvas.FillGradient(band, colour.Fade(0), colour.Fade(0.85f), colour.Fade(0));
    }

    /// <summary>Streaks of rain, sand or wind.</summary>
    public void PaintStreaks(int count, float length, float angle, SKColor colour, float width = 1.6f)
    {
        var offset = new SKPoint(MathF.Cos(angle * MathF.PI / 180) * length * Unit, MathF.Sin(angle * MathF.PI / 180) * length * Unit);
        for (var i = 0; i < count; i++)
        {
            var from = new SKPoint(dice.Between(sky.Left, sky.Right), dice.Between(sky.Top, sky.Bottom));
            canvas.Line(from, from + offset, colour.Fade(dice.Between(0.25f, 0.8f)), width * Unit);
        }
    }
}
