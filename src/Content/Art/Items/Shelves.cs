using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The picture above a page of the shop: some of its goods, laid out under a lamp.</summary>
static class Shelves
{
    public static IEnumerable<Painting> Pictures =>
    [
        Of("sleeves", Palette.Vermilion, canvas =>
        {
            string[] shown = ["Bronze", "Plum Blossom", "Lantern", "Clouds", "Dragon"];
            foreach (var (place, sleeve) in shown.Index())
                Card(canvas, place, shown.Length, box => CardBack.Paint(canvas, box, Sleeve.Named(sleeve)));
        }),
        Of("emblems", Palette.Indigo, canvas =>
        {
            (int Id, float X, float Y, float Size)[] shown = [(5, -176, 14, 0.72f), (3, 176, 14, 0.72f), (4, -96, -4, 0.86f), (2, 96, -4, 0.86f), (22, 0, 2, 1.06f)];
            foreach (var (id, x, y, size) in shown)
                canvas.At(x, y, size, () => Insignia.Emblem("", id).Draw(canvas, SKRect.Create(-80, -80, 160, 160)));
        }),
        Of("decks", Palette.Jade, canvas =>
        {
            string[] shown = ["Zhuge Liang", "Diao Chan", "Cao Cao", "Guan Yu", "Xiang Yu"];
            foreach (var (place, hero) in shown.Index())
                Card(canvas, place, shown.Length, box => CardFace.PaintBare(canvas, box, new() { Name = hero, Figure = Heroes.Find(hero), Scene = (Scene)place, Seed = place, IsLeader = true }));
        }),
        Of("treasures", Palette.Plum, canvas =>
        {
            (Treasure Thing, float X, float Y, float Size)[] shown =
                [(Treasure.Gourd, -190, 10, 0.6f), (Treasure.Sword, 188, 4, 0.62f), (Treasure.Drum, -100, 6, 0.7f), (Treasure.Orb, 96, 8, 0.68f), (Treasure.Seal, 0, 0, 0.82f)];
            foreach (var (thing, x, y, size) in shown)
                canvas.At(x, y, size, () => TreasurePainter.PaintThing(canvas, thing));
        }),
    ];

    /// <param name="goods">Paints the goods around the origin, 480 wide and 190 high.</param>
    static Painting Of(string name, SKColor cloth, Action<SKCanvas> goods) => new($"shelf-{name}", 520, 210, (canvas, whole) => Vistas.Framed(canvas, whole, box =>
    {
        var lamp = new SKPoint(box.MidX, box.MidY - 20);
        LampScreen.Paint(canvas, box, lamp, 0.3f);
        using (var rays = Shapes.Star(lamp.X, lamp.Y, 420, 60, 18))
            canvas.FillRound(rays, lamp, 320, Palette.LampCore.Fade(0.8f), Palette.LampCore.Fade(0));
        // A cloth over the table.
        using (var table = Shapes.Box(new(box.Left, box.Bottom - 58, box.Right, box.Bottom)))
        {
            canvas.FillDown(table, cloth.Darker(0.1f), cloth.Darker(0.55f));
            canvas.Inside(table, () => canvas.Cut(CutPattern.Coins, table.Bounds, 30, Palette.GoldLight.Fade(0.25f)));
            canvas.Line(new(box.Left, box.Bottom - 58), new(box.Right, box.Bottom - 58), Palette.Gold, 4);
        }
        canvas.At(box.MidX, box.MidY - 6, 1, () => goods(canvas));
    }));

    /// <summary>One of a fan of cards.</summary>
    static void Card(SKCanvas canvas, int place, int count, Action<SKRect> paint)
    {
        var way = place - (count - 1) / 2f;
        canvas.At(way * 86, 14 + way * way * 6, 1, () =>
        {
            var box = SKRect.Create(-57, -80, 114, 152);
            using (var shade = Shapes.Box(box, 5))
                canvas.Soft(shade, Palette.Shade.Fade(0.7f), 8);
            paint(box);
        }, turn: way * 6);
    }
}
