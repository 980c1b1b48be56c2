using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The pictures of card packs and ready-made decks.</summary>
static class Offers
{
    // Positions of the left, right and front hero.
    static readonly (float X, float FeetY, float Size, bool IsMirrored)[] Positions =
        [(92, 570, 1.02f, false), (466, 596, 1.12f, true), (266, 612, 1.14f, false)];

    /// <summary>The large picture of a card pack: some of the heroes it may hold, in front of the drum that calls them.</summary>
    /// <param name="heroes">Up to three; the last one stands in front.</param>
    public static Painting CreatePicture(string name, IReadOnlyList<PuppetLook> heroes) => new(name, 560, 500, (canvas, whole) =>
        WidePictures.PaintFramed(canvas, whole, box =>
        {
            var hub = new SKPoint(box.MidX, 194);
            LampScreen.Paint(canvas, box, hub, 0.34f);
            using (var rays = Shapes.Star(hub.X, hub.Y, 620, 90, 18))
                canvas.FillRadialGradient(rays, hub, 440, Palette.LampCore, new SKColor(0xFF, 0xB0, 0x50).Fade(0.7f), new SKColor(0xF0, 0x70, 0x30).Fade(0.2f));
            canvas.DrawAt(hub.X, hub.Y + 24, 2.05f, () =>
            {
                CardPicture.PaintCutout(canvas, new(-140, -140, 140, 140), new() { Name = "", Treasure = Treasure.Drum });
                // A drumskin without its sign: the hero's head goes there.
                using var skin = Shapes.Circle(0, -12, 64);
                canvas.DrawPiece(skin, Palette.Parchment, CutPattern.Clouds, 30);
            });
            foreach (var (look, position) in heroes.Zip(Positions.TakeLast(heroes.Count)))
            {
                var standing = look with { Horse = null, HasBackFlags = false };
                using var puppet = PuppetBuilder.Build(standing);
                canvas.DrawAt(position.X, position.FeetY, position.Size,
                    () => puppet.DrawWithShadow(canvas, Poses.Of(standing, Stance.Idle)), isMirrored: position.IsMirrored);
            }
            using var dusk = Shapes.Box(new(box.Left, box.Bottom - 120, box.Right, box.Bottom));
            canvas.FillGradient(dusk, Palette.Shade.Fade(0), Palette.Shade.Fade(0.85f));
        }));

    /// <summary>The same as a strip in a list, with the name of the pack.</summary>
    public static Painting CreateBanner(string name, IReadOnlyList<PuppetLook> heroes, string text) => new(name, 560, 150, (canvas, whole) => WidePictures.PaintFramed(canvas, whole, box =>
    {
        var lamp = new SKPoint(box.Left + 150, box.MidY);
        LampScreen.Paint(canvas, box, lamp, 0.34f);
        using (var rays = Shapes.Star(lamp.X, lamp.Y, 460, 60, 18))
            canvas.FillRadialGradient(rays, lamp, 330, Palette.LampCore.Fade(0.8f), new SKColor(0xFF, 0xB0, 0x50).Fade(0.2f));
        foreach (var (index, look) in heroes.Index())
        {
            var standing = look with { Horse = null, HasBackFlags = false };
            using var puppet = PuppetBuilder.Build(standing);
            canvas.DrawAt(box.Left + 56 + 90 * index, 318 + 8 * (index % 2), 0.74f, () => puppet.DrawWithShadow(canvas, Poses.Of(standing, Stance.Idle)));
        }
        using var veil = Shapes.Box(box);
        canvas.FillRadialGradient(veil, new(box.Right - 60, box.MidY + 50), 300, Palette.Shade.Fade(0.95f), Palette.Shade.Fade(0.85f), Palette.Shade.Fade(0.4f), Palette.Shade.Fade(0));
        var size = MathF.Min(29, 29 * 236 / Lettering.MeasureWidth(text, 29));
        canvas.WriteOutlined(text, box.Right - 24, box.MidY + 2, size, Palette.GoldLight, Palette.Lacquer, 4, SKTextAlign.Right);
    }));

    /// <summary>A fan of cards.</summary>
    /// <param name="cards">The last one lies on top.</param>
    public static Painting CreateDeckPicture(string name, IReadOnlyList<CardArt> cards) => new(name, 320, 320, (canvas, box) =>
    {
        const float width = 150, height = 200;
        (float X, float Turn)[] fan = [(-50, -14), (50, 14), (0, 0)];
        foreach (var (card, position) in cards.Zip(fan.TakeLast(cards.Count)))
            canvas.DrawAt(box.MidX + position.X, box.MidY + MathF.Abs(position.X) * 0.2f, 1.06f,
                () => CardFace.PaintPictureAndFrame(canvas, SKRect.Create(-width / 2, -height / 2, width, height), card), turn: position.Turn);
    });
}
