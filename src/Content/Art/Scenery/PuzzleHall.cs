using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The background of the puzzles: two strategists sit under the moon, and the wall in front of them holds the plates.</summary>
public static class PuzzleHall
{
    const float Sill = 7;

    /// <summary>This width puts the moon between the strategists. Beyond it, wide windows show the same picture mirrored.</summary>
    static readonly SKRect Sky = new(-4, 0, 766, 426);

    public static IEnumerable<Painting> Pictures =>
    [
        new("puzzle-moon", 852, 230, (canvas, _) =>
        {
            canvas.ClipRect(new(0, 0, 852, 230));
            canvas.DrawAt(2 * Sky.Right, 0, 1, () => Backdrop.Paint(canvas, Sky, BackdropKind.PlumBlossom, 4), isMirrored: true);
            Backdrop.Paint(canvas, Sky, BackdropKind.PlumBlossom, 4);
        }),
        new("puzzle-wall", 852, 1110, (canvas, box) =>
        {
            using var wall = Shapes.Box(new(0, Sill, box.Right, box.Bottom));
            canvas.FillRadialGradient(wall, new(box.MidX, 230), 700, Palette.LacquerRed.Lighter(0.1f), Palette.LacquerRed, Palette.LacquerWarm);
            canvas.DrawClipped(wall, () => canvas.DrawPattern(CutPattern.Coins, box, 64, Palette.Gold.Fade(0.1f)));
            canvas.Mottle(wall, 0.3f);
            canvas.Line(new(0, Sill), new(box.Right, Sill), Palette.Ink, 7);
            canvas.Line(new(0, Sill), new(box.Right, Sill), Palette.Gold, 2.4f);
        }),
        CreatePlate("puzzle-1", Palette.Jade, stars: 1),
        CreatePlate("puzzle-2", new(0xC0, 0x7A, 0x20), stars: 2),
        CreatePlate("puzzle-3", Palette.Vermilion, stars: 3),
    ];

    /// <summary>The band at the top is 40 high. The picture has room for the plate's shadow.</summary>
    static Painting CreatePlate(string name, SKColor colour, int stars) => new(name, 304, 117, (canvas, _) =>
    {
        var box = SKRect.Create(4, 3, 296, 108);
        using var plate = Shapes.Plaque(box, 10);
        using (var shade = plate.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Lacquer.Fade(0.8f), 3);
        canvas.FillGradient(plate, Palette.LampCore.Mix(Palette.Parchment, 0.4f), Palette.Parchment);
        canvas.Mottle(plate, 0.2f);
        canvas.DrawClipped(plate, () =>
        {
            using var band = Shapes.Box(new(box.Left, box.Top, box.Right, box.Top + 40));
            canvas.FillGradient(band, colour.Lighter(0.1f), colour.Darker(0.2f));
            canvas.DrawPattern(CutPattern.Clouds, band.Bounds, 34, Palette.LampCore.Fade(0.12f));
            canvas.Line(new(box.Left, box.Top + 40), new(box.Right, box.Top + 40), Palette.Ink, 3);
        });
        canvas.Stroke(plate, Palette.Ink, 5);
        canvas.Stroke(plate, Palette.Gold, 2);
        for (var i = 0; i < stars; i++)
            canvas.DrawIcon(Icon.Star, box.Right - 28 - i * 27, box.Top + 21, 25, Palette.GoldLight, Palette.Ink);
    });
}
