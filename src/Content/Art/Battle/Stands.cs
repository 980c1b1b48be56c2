using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>
/// The round stands of the figures. Each picture lies flat on a cell and is as wide; the stand in it is under the figure's feet, nearer to
/// the player than the cell's middle.
/// </summary>
static class Stands
{
    const float FootX = 100, FootY = 71, Radius = 82, Flatness = 0.62f;

    /// <summary>Indigo in the light of the lamp: dark figures stand out from it.</summary>
    static readonly SKColor Lake = new(0x2B, 0x4F, 0x8B);

    public static IEnumerable<Painting> Pictures =>
    [
        Stand("ring-own", Palette.Vermilion, Palette.GoldLight, isReady: true), Stand("ring-own-done", Palette.Vermilion, Palette.GoldLight, isReady: false),
        Stand("ring-other", Lake, Palette.Silver, isReady: true),
        Stand("ring-other-done", Lake, Palette.Silver, isReady: false),
    ];

    static Painting Stand(string name, SKColor cloth, SKColor metal, bool isReady) => new(name, 200, 146, (canvas, _) =>
    {
        using (var shadow = Disc(1.12f, 16)) canvas.Soft(shadow, Palette.Lacquer.Fade(0.7f), 7);
        if (isReady)
            using (var light = Disc(1.1f, 5))
            {
                canvas.Soft(light, new(0xFF, 0x7A, 0x10), 14);
                canvas.Line(light, new(0xF0, 0x8A, 0x1A), 13);
                canvas.Line(light, new(0xFF, 0xE6, 0x90), 7);
            }
        using (var side = Disc(1, 12)) canvas.Fill(side, cloth.Darker(0.55f));
        using var top = Disc(1, 0);
        canvas.FillDown(top, cloth.Darker(0.1f), cloth.Lighter(isReady ? 0.22f : 0.1f));
        canvas.Line(top, isReady ? metal : metal.Mix(cloth, 0.25f), 5);
    });

    static SKPath Disc(float size, float lower) => Shapes.Oval(FootX, FootY + lower, Radius * size, Radius * Flatness * size);
}
