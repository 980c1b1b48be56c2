using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The bare lamp-lit screen for duels, victories and defeats, and the light effects for them.</summary>
public static class BattleMoments
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-duel", 852, 1386, PaintDuel),
        new("ground-victory", 852, 1386, PaintVictory),
        new("ground-defeat", 852, 1386, PaintDefeat),
        new("ground-formation", 852, 1386, PaintFormation),
        new("rays", 600, 600, (canvas, box) =>
        {
            using var rays = Shapes.Star(box.MidX, box.MidY, box.Width / 2, box.Width * 0.08f, 15);
            canvas.FillRadialGradient(rays, new(box.MidX, box.MidY), box.Width / 2, Palette.LampCore, new SKColor(0xFF, 0xD0, 0x78).Fade(0.5f), Palette.LampCore.Fade(0));
        }),
        new("spark", 200, 200, (canvas, box) =>
        {
            using var spark = Shapes.Star(box.MidX, box.MidY, box.Width * 0.4f, box.Width * 0.09f, 9);
            canvas.FillBlurred(spark, new SKColor(0xFF, 0x8A, 0x2A), 9);
            canvas.Fill(spark, Palette.LampCore);
        }),
        new("stroke", 600, 400, (canvas, _) => PaintStroke(canvas, new(250, 346), 296)),
        new("lantern", 120, 190, (canvas, box) => Stage.PaintLantern(canvas, box.MidX, box.MidY - 14, 0.62f, ropeLength: 80)) { ScalesUniformly = true },
        new("valance", 852, 170, (canvas, box) => Stage.PaintValance(canvas, box.Width, box.Height - 20, 9)),
    ];

    /// <summary>The path of a blade around a shoulder, widest and brightest where it hits, at the lower right.</summary>
    static void PaintStroke(SKCanvas canvas, SKPoint shoulder, float reach)
    {
        var ember = new SKColor(0xFF, 0x8A, 0x2A);
        using var stroke = Shapes.Build(b =>
        {
            const int steps = 40;
            for (var i = 0; i <= steps * 2 + 1; i++)
            {
                var fraction = (i <= steps ? i : steps * 2 + 1 - i) / (float)steps;
                var angle = (140 * fraction - 138) * MathF.PI / 180;
                var radius = reach + (i <= steps ? 22 : -34) * MathF.Pow(fraction, 0.8f) * (1 - MathF.Pow(fraction, 14) * 0.8f);
                var point = new SKPoint(shoulder.X + radius * MathF.Cos(angle), shoulder.Y + radius * MathF.Sin(angle));
                if (i == 0) b.MoveTo(point); else b.LineTo(point);
            }
            b.Close();
        });
        using var shader = SKShader.CreateLinearGradient(new(40, 0), new(500, 0), [ember.Fade(0), ember.Fade(0.55f), Palette.GoldLight, Palette.LampCore], SKShaderTileMode.Clamp);
        canvas.FillBlurred(stroke, ember.Fade(0.45f), 12);
        canvas.FillWith(stroke, shader);
        foreach (var (from, shift) in new[] { (-120f, 30f), (-96f, 40f), (-104f, -44f) })
        {
            using var streak = Shapes.Build(b => b.AddArc(SKRect.Create(shoulder.X - reach - shift, shoulder.Y - reach - shift, 2 * (reach + shift), 2 * (reach + shift)), from, -8 - from));
            canvas.Stroke(streak, Palette.LampCore.Fade(0.75f), 2.6f);
        }
    }

    static void PaintDuel(SKCanvas canvas, SKRect box)
    {
        var y = box.Top + 125;
        LampScreen.Paint(canvas, box, new(box.MidX, y + 520), 0.05f);
        var ground = new SKRect(box.Left, y + 400, box.Right, box.Bottom);
        Landscape.PaintPeaks(canvas, ground, y + 800, 230, 6, new(0xDE, 0xAE, 0x6A), new(0xF4, 0xDC, 0xA4), new Dice(5));
        canvas.Write("斬", box.MidX, y + 610, 430, Palette.Vermilion.Fade(0.15f), SKTextAlign.Center);
        Landscape.PaintPeaks(canvas, ground, y + 956, 46, 8, new(0x4A, 0x17, 0x12), Palette.Lacquer, new Dice(2));
        Grounds.DarkenBottom(canvas, new(box.Left, y + 930, box.Right, box.Bottom), 0.2f, 1);
        PaintFrame(canvas, box);
    }

    /// <summary>Dark lacquer with a glow behind the figure on it.</summary>
    static void PaintFormation(SKCanvas canvas, SKRect box)
    {
        canvas.Clear(Palette.Lacquer);
        using var sheet = Shapes.Box(box);
        var centre = new SKPoint(box.MidX, box.Top + 660);
        canvas.FillRadialGradient(sheet, centre, 760, new(0xB8, 0x4A, 0x26), new(0x6A, 0x1E, 0x16), Palette.LacquerWarm, Palette.Lacquer);
        canvas.Mottle(sheet, 0.35f, 1.4f);
        using var rays = Shapes.Star(centre.X, centre.Y, 1000, 90, 19);
        canvas.FillRadialGradient(rays, centre, 760, Palette.LampCore.Fade(0.5f), Palette.GoldLight.Fade(0.2f), Palette.Gold.Fade(0));
    }

    static void PaintVictory(SKCanvas canvas, SKRect box)
    {
        var y = box.Top + 125;
        LampScreen.Paint(canvas, box, new(box.MidX, y + 400), 0.1f);
        using (var rays = Shapes.Star(box.MidX, y + 420, 1100, 60, 15))
            canvas.FillRadialGradient(rays, new(box.MidX, y + 420), 620, Palette.LampCore, new SKColor(0xFF, 0xD0, 0x78).Fade(0.5f), Palette.LampCore.Fade(0));
        canvas.Write("勝", box.MidX, y + 590, 520, Palette.Vermilion.Fade(0.16f), SKTextAlign.Center);
        Landscape.PaintCloudBank(canvas, box.MidX - 190, y + 640, 1.3f, Palette.Parchment);
        Landscape.PaintCloudBank(canvas, box.MidX + 210, y + 660, 1.2f, Palette.Parchment);
        foreach (var side in new[] { -1, 1 })
            Stage.PaintLantern(canvas, box.MidX + side * 260, y + 250, 0.66f, ropeLength: 520);
        PaintFrame(canvas, box);
    }

    /// <summary>The lamp burns low, a banner lies on the ground.</summary>
    static void PaintDefeat(SKCanvas canvas, SKRect box)
    {
        var y = box.Top + 125;
        LampScreen.Paint(canvas, box, new(box.MidX, y + 380), 0.86f);
        canvas.Write("敗", box.MidX, y + 590, 520, Palette.Indigo.Fade(0.3f), SKTextAlign.Center);
        var ground = new SKRect(box.Left, y + 300, box.Right, box.Bottom);
        Landscape.PaintPeaks(canvas, ground, y + 720, 190, 6, new(0x5E, 0x3A, 0x36), new(0x8A, 0x56, 0x3E), new Dice(14));
        Landscape.PaintPeaks(canvas, ground, y + 800, 60, 7, new(0x3A, 0x1A, 0x18), Palette.Lacquer, new Dice(5));
        canvas.DrawAt(box.MidX - 90, y + 734, 1, () => Buildings.PaintBanner(canvas, 0, 0, 1.5f, new(0x6A, 0x26, 0x22), "帥"), turn: 64);
        Grounds.DarkenBottom(canvas, new(box.Left, y + 700, box.Right, box.Bottom), 0.1f, 0.9f);
        PaintFrame(canvas, box);
    }

    static void PaintFrame(SKCanvas canvas, SKRect box) =>
        canvas.DrawAt(box.Left, box.Top, 1, () => Stage.PaintValance(canvas, box.Width, 226, 9));
}
