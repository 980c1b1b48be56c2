using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Natural forms of the backdrops: peaks, clouds, water, moon, snow and flames.</summary>
public static class Landscape
{
    /// <summary>Steep peaks as in old ink paintings, with folds cut into their flanks.</summary>
    public static void PaintPeaks(SKCanvas canvas, SKRect box, float foot, float height, int count, SKColor top, SKColor bottom, Dice dice)
    {
        var unit = box.Height / 400;
        var peaks = new (float X, float Height, float Width)[count];
        for (var i = 0; i < count; i++)
            peaks[i] = (box.Left + box.Width * (i + dice.Between(0.15f, 0.85f)) / count, height * dice.Between(0.5f, 1f),
                box.Width / count * dice.Between(0.45f, 0.8f));
        var phase = dice.Between(0, 6);
        float GetRidgeY(float x)
        {
            var best = 0f;
            foreach (var peak in peaks)
            {
                var distance = MathF.Abs(x - peak.X) / peak.Width;
                best = MathF.Max(best, peak.Height * MathF.Exp(-MathF.Pow(distance, 1.5f) * 1.5f));
            }
            return foot - best - (MathF.Sin(x / unit * 0.21f + phase) * 2.4f + MathF.Sin(x / unit * 0.47f + phase) * 1.3f) * unit;
        }
        using var ridge = Paper.CreateRidge(box, GetRidgeY);
        Paper.PaintSheet(canvas, ridge, top, bottom, unit);
        using var folds = Shapes.Build(b =>
        {
            foreach (var peak in peaks)
                for (var i = -2; i <= 2; i++)
                {
                    var x = peak.X + i * peak.Width * 0.24f;
                    var y = GetRidgeY(x) + (8 + MathF.Abs(i) * 4) * unit;
                    var drop = peak.Height * dice.Between(0.18f, 0.42f);
                    b.MoveTo(x, y);
                    b.CubicTo(x + i * 5 * unit, y + drop * 0.3f, x + (i * 4 - 5) * unit, y + drop * 0.6f, x + i * 11 * unit, y + drop);
                }
        });
        canvas.Stroke(folds, top.Lighter(0.4f).Fade(0.5f), 1.6f * unit);
    }

    /// <summary>A drifting bank of curled clouds.</summary>
    public static void PaintCloudBank(SKCanvas canvas, float x, float y, float scale, SKColor colour, float opacity = 1)
    {
        const string bank =
            "M-120,14 C-104,2 -84,6 -76,8 C-86,-14 -52,-26 -42,-8 C-44,-38 2,-44 8,-18 C24,-34 58,-20 48,2 C66,-8 82,4 74,14 " +
                "C92,8 108,12 122,20 C90,26 60,24 40,24 C0,30 -60,28 -120,14 Z";
        const string curls =
            "M-68,8 C-74,-6 -52,-12 -50,0 C-50,8 -60,8 -59,1 M-30,-4 C-34,-28 -2,-30 -2,-10 C-4,2 -20,0 -16,-10 M20,4 C18,-16 42,-14 40,0 " +
                "C38,8 28,6 30,0 M-50,18 C-20,20 20,20 60,16";
        canvas.DrawAt(x, y, scale, () =>
        {
            canvas.FillGradient(Shapes.ParseCached(bank), colour.Lighter(0.25f).Fade(opacity), colour.Fade(opacity * 0.75f));
            canvas.Stroke(curls, colour.Darker(0.3f).Fade(opacity * 0.8f), 2.2f);
            canvas.Stroke(bank, colour.Lighter(0.6f).Fade(opacity), 1.8f);
        });
    }

    /// <summary>Rows of overlapping wave scales; nearer rows are larger and darker.</summary>
    public static void PaintWater(SKCanvas canvas, SKRect box, float top, SKColor far, SKColor near)
    {
        var unit = box.Height / 400;
        using var bed = Shapes.Box(new SKRect(box.Left, top, box.Right, box.Bottom));
        canvas.FillGradient(bed, far, near);
        var y = top;
        for (var row = 0; y < box.Bottom + 20 * unit; row++)
        {
            var size = (13 + row * 4.2f) * unit;
            var nearness = Math.Clamp((y - top) / (box.Bottom - top), 0, 1);
            var colour = far.Mix(near, nearness);
            for (var x = box.Left - (row % 2) * size; x < box.Right + size; x += size * 2)
            {
                using var scale = Shapes.Oval(x, y + size * 0.55f, size, size * 0.62f);
                canvas.Fill(scale, colour);
                canvas.Stroke(scale, colour.Lighter(0.55f).Fade(0.7f), 1.3f * unit);
                using var inner = Shapes.Oval(x, y + size * 0.62f, size * 0.6f, size * 0.36f);
                canvas.Stroke(inner, colour.Lighter(0.45f).Fade(0.5f), 1.1f * unit);
            }
            y += size * 0.44f;
        }
    }

    public static void PaintGlowingDisc(SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        using var disc = Shapes.Circle(x, y, radius);
        canvas.FillBlurred(disc, colour.Fade(0.55f), radius * 0.45f);
        canvas.FillRadialGradient(disc, new SKPoint(x - radius * 0.2f, y - radius * 0.2f), radius * 1.3f, colour.Lighter(0.5f), colour);
    }

    public static void PaintSnowfall(SKCanvas canvas, SKRect box, Dice dice, int count = 110)
    {
        var unit = box.Height / 400;
        for (var i = 0; i < count; i++)
            canvas.Dot(dice.Between(box.Left, box.Right), dice.Between(box.Top, box.Bottom), dice.Between(0.7f, 2.8f) * unit,
                Palette.Bone.Fade(dice.Between(0.4f, 0.95f)));
    }

    /// <summary>Flames of three nested tongues.</summary>
    public static void PaintFire(SKCanvas canvas, float x, float y, float scale, Dice dice)
    {
        const string tongue = "M-16,4 C-26,-14 -14,-26 -16,-44 C-4,-36 -6,-26 0,-24 C4,-40 -4,-54 6,-72 C10,-52 24,-42 20,-26 " +
            "C26,-28 26,-36 25,-40 C36,-22 30,-4 16,4 Z";
        canvas.DrawAt(x, y, scale, () =>
        {
            var shape = Shapes.ParseCached(tongue);
            canvas.FillBlurred(shape, new SKColor(0xFF, 0x8A, 0x2A).Fade(0.6f), 14);
            canvas.FillGradient(shape, new SKColor(0xC8, 0x32, 0x1F), new SKColor(0xEE, 0x6A, 0x22));
            canvas.DrawAt(1, 3, 0.68f, () => canvas.FillGradient(shape, new SKColor(0xF2, 0x8A, 0x2C), Palette.Gold));
            canvas.DrawAt(2, 3, 0.36f, () => canvas.Fill(shape, Palette.LampCore));
        }, turn: dice.Between(-8, 8), isMirrored: dice.Chance(0.5f));
    }
}
