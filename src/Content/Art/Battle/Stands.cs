using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>
/// The round stands of the figures. Each picture lies flat on a cell and is as wide; the stand in it is under the figure's feet, nearer to
/// the player than the cell's middle.
/// </summary>
static class Stands
{
    const float FootX = 100, FootY = 71, Radius = 82, HeightRatio = 0.62f;

    /// <summary>Indigo in the light of the lamp: dark figures stand out from it.</summary>
    static readonly SKColor BrightIndigo = new(0x2B, 0x4F, 0x8B);

    public static IEnumerable<Painting> Pictures =>
    [
        Create("ring-own", Palette.Vermilion, Palette.GoldLight, isReady: true), Create("ring-own-done", Palette.Vermilion, Palette.GoldLight, isReady: false),
        Create("ring-other", BrightIndigo, Palette.Silver, isReady: true),
        Create("ring-other-done", BrightIndigo, Palette.Silver, isReady: false),
    ];

    static Painting Create(string name, SKColor cloth, SKColor metal, bool isReady) => new(name, 200, 146, (canvas, _) =>
    {
        using (var shadow = CreateDisc(1.12f, 16)) canvas.FillBlurred(shadow, Palette.Lacquer.Fade(0.7f), 7);
        if (isReady)
            using (var light = CreateDisc(1.1f, 5))
            {
                canvas.FillBlurred(light, new(0xFF, 0x7A, 0x10), 14);
                canvas.Stroke(light, new(0xF0, 0x8A, 0x1A), 13);
                canvas.Stroke(light, new(0xFF, 0xE6, 0x90), 7);
            }
        using (var side = CreateDisc(1, 12)) canvas.Fill(side, cloth.Darker(0.55f));
        using var top = CreateDisc(1, 0);
        canvas.FillGradient(top, cloth.Darker(0.1f), cloth.Lighter(isReady ? 0.22f : 0.1f));
        canvas.Stroke(top, isReady ? metal : metal.Mix(cloth, 0.25f), 5);
    });

    static SKPath CreateDisc(float size, float offsetY) => Shapes.Oval(FootX, FootY + offsetY, Radius * size, Radius * HeightRatio * size);
}
