using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The place for mixing treasures: a dark room around a fire.</summary>
public static class Forge
{
    static readonly SKColor Ember = new(0xFF, 0x8A, 0x2A);

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-forge", 852, 1386, PaintRoom),
        new("forge-vessel", 340, 300, (canvas, box) => canvas.DrawAt(box.MidX, box.MidY, 1.18f, () =>
            CardPicture.PaintCutout(canvas, new(-140, -126, 140, 126), new() { Name = "", Treasure = Treasure.Vessel }))) { ScalesUniformly = true },
        new("forge-fire", 480, 280, (canvas, box) => canvas.DrawAt(box.MidX, box.Bottom - 90, 1.18f, () =>
        {
            using (var glow = Shapes.Oval(0, -50, 120, 70)) canvas.FillBlurred(glow, Ember.Fade(0.8f), 24);
            var dice = new Dice(4);
            foreach (var (x, size) in new[] { (-40f, 2.2f), (42f, 2.2f), (0f, 2.7f), (-66f, 1.3f), (64f, 1.4f), (-24f, 1.6f), (26f, 1.5f) })
                Landscape.PaintFire(canvas, x, 8, size, dice);
        })) { ScalesUniformly = true },
        new("forge-orb", 72, 72, (canvas, box) =>
        {
            using var orb = Shapes.Circle(box.MidX, box.MidY, 15);
            canvas.FillBlurred(orb, new(0xFF, 0x9A, 0x30), 9);
            canvas.FillBlurred(orb, new(0xFF, 0xD0, 0x80), 5);
            canvas.FillRadialGradient(orb, new(box.MidX, box.MidY), 16, SKColors.White, Palette.LampCore, new(0xFF, 0xCC, 0x6A));
        }) { ScalesUniformly = true },
        new("forge-smoke", 160, 160, (canvas, box) =>
        {
            var dice = new Dice(7);
            for (var i = 0; i < 9; i++)
            {
                using var puff = Shapes.Circle(box.MidX + dice.Between(-30, 30), box.MidY + dice.Between(-30, 30), dice.Between(14, 30));
                canvas.FillBlurred(puff, new SKColor(0xB8, 0xA0, 0x8C).Fade(0.34f), 12);
            }
        }) { ScalesUniformly = true },
    ];

    /// <summary>The fire stands 112 to the left of the middle.</summary>
    static void PaintRoom(SKCanvas canvas, SKRect box)
    {
        var centre = new SKPoint(box.MidX - 112, box.MidY - 314);
        LampScreen.Paint(canvas, box, centre, 0.55f);
        Grounds.PaintBoards(canvas, new(box.Left, box.MidY + 52, box.Right, box.Bottom));
        using (var warmth = Shapes.Oval(centre.X, box.MidY + 122, 250, 44)) canvas.FillBlurred(warmth, Ember.Fade(0.4f), 30);
        using var veil = Shapes.Box(box);
        canvas.FillRadialGradient(veil, centre, 620, Palette.Shade.Fade(0.1f), Palette.Shade.Fade(0.42f), Palette.Shade.Fade(0.78f), Palette.Shade.Fade(0.86f));
    }
}
