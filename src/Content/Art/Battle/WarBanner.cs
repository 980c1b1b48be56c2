using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>A tall banner in the wind with one or two large characters, for a member of a formation. It hangs from the middle of its upper edge.</summary>
static class WarBanner
{
    const float Width = 182, Height = 520, Left = 42, Top = 18;

    /// <summary>Suffix for the names of the opponent's banners.</summary>
    public const string EnemySuffix = "-other";

    /// <param name="name">Such as "banner-鋒" and "banner-鋒-other".</param>
    public static Painting Create(string name) => new(name, 250, 560, (canvas, _) =>
    {
        var isEnemy = name.EndsWith(EnemySuffix);
        var characters = name["banner-".Length..^(isEnemy ? EnemySuffix.Length : 0)];
        var (colour, hem) = isEnemy ? (Palette.Indigo, Palette.Silver) : (Palette.Vermilion, Palette.Gold);
        // Each character flies in a wind of its own, so that banners side by side don't move in step.
        var phase = new Dice(characters[0]).Between(0, 1.4f);
        using (var cloth = CreateStrip(phase, 0, 1, hasTip: true))
        {
            canvas.FillBlurred(cloth, Palette.Lacquer.Fade(0.7f), 8);
            canvas.FillGradient(cloth, colour.Lighter(0.12f), colour, colour.Darker(0.2f), colour.Darker(0.5f));
            canvas.Mottle(cloth, 0.5f, 0.6f);
            canvas.DrawClipped(cloth, () => PaintFolds(canvas, phase, hem));
            canvas.Stroke(cloth, Palette.Ink, 3.4f);
        }
        PaintRod(canvas);
        var size = characters.Length == 1 ? Width * 0.8f : Width * 0.72f;
        for (var i = 0; i < characters.Length; i++)
            canvas.WriteOutlined(characters[i..(i + 1)], Left + Width / 2 + GetWaveOffset(phase, 0.2f + i * 0.26f), Top + 26 + size * (0.88f + i * 1.08f), size, Palette.LampCore, Palette.Lacquer, 6);
    });

    static float GetWaveOffset(float phase, float depth) => MathF.Sin(depth * 5.6f + phase) * 16 * MathF.Pow(depth, 0.8f) - 12 * depth * depth;

    /// <summary>A part of the cloth from one share of its width to another. Everything on it follows the same wave.</summary>
    static SKPath CreateStrip(float phase, float from, float to, bool hasTip = false) => Shapes.Build(b =>
    {
        const int steps = 24;
        SKPoint GetPoint(float across, int step) => new(Left + Width * across + GetWaveOffset(phase, step / (float)steps), Top + Height * step / steps);
        b.MoveTo(GetPoint(from, 0));
        for (var step = 1; step <= steps; step++) b.LineTo(GetPoint(from, step));
        if (hasTip) b.LineTo(GetPoint(0.5f, steps - 2));
        for (var step = steps; step >= 0; step--) b.LineTo(GetPoint(to, step));
        b.Close();
    });

    static void PaintFolds(SKCanvas canvas, float phase, SKColor hemColour)
    {
        foreach (var (from, colour) in new[] { (0.12f, Palette.Shade.Fade(0.3f)), (0.3f, Palette.GoldLight.Fade(0.16f)), (0.62f, Palette.Shade.Fade(0.28f)), (0.84f, Palette.GoldLight.Fade(0.16f)) })
        {
            using var fold = CreateStrip(phase, from, from + 0.09f);
            canvas.FillBlurred(fold, colour, 9);
        }
        canvas.DrawPattern(CutPattern.Clouds, new(Left, Top + Height * 0.5f, Left + Width, Top + Height), 44, hemColour.Fade(0.45f));
        foreach (var from in new[] { 0, 0.925f })
        {
            using var hem = CreateStrip(phase, from, from + 0.075f);
            canvas.Fill(hem, hemColour);
            canvas.Stroke(hem, Palette.Ink, 1.6f);
        }
    }

    static void PaintRod(SKCanvas canvas)
    {
        foreach (var (colour, width) in new[] { (Palette.Ink, 15f), (Palette.Gold, 9) })
            canvas.Line(new(Left - 12, Top), new(Left + Width + 12, Top), colour, width);
        foreach (var end in new[] { Left - 14, Left + Width + 14 })
        {
            canvas.Dot(end, Top, 10, Palette.Ink);
            canvas.Dot(end, Top, 7, Palette.GoldLight);
        }
    }
}
