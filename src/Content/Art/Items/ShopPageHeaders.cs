using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The picture above a page of the shop: some of its goods, laid out under a lamp.</summary>
static class ShopPageHeaders
{
    public static IEnumerable<Painting> Pictures =>
    [
        Create("sleeves", Palette.Vermilion, canvas =>
        {
            string[] sleeves = ["Bronze", "Plum Blossom", "Lantern", "Clouds", "Dragon"];
            foreach (var (index, sleeve) in sleeves.Index())
                PaintCard(canvas, index, sleeves.Length, box => CardBack.Paint(canvas, box, Sleeve.Named(sleeve)));
        }),
        Create("emblems", Palette.Indigo, canvas =>
        {
            (int Id, float X, float Y, float Size)[] emblems = [(5, -176, 14, 0.72f), (3, 176, 14, 0.72f), (4, -96, -4, 0.86f), (2, 96, -4, 0.86f), (22, 0, 2, 1.06f)];
            foreach (var (id, x, y, size) in emblems)
                canvas.DrawAt(x, y, size, () => Insignia.CreateEmblem("", id).Draw(canvas, SKRect.Create(-80, -80, 160, 160)));
        }),
        Create("decks", Palette.Jade, canvas =>
        {
            string[] heroes = ["Zhuge Liang", "Diao Chan", "Cao Cao", "Guan Yu", "Xiang Yu"];
            foreach (var (index, hero) in heroes.Index())
                PaintCard(canvas, index, heroes.Length, box => CardFace.PaintPictureAndFrame(canvas, box,
                    new() { Name = hero, Figure = Heroes.Find(hero), Scene = (BackdropKind)index, Seed = index, IsLeader = true }));
        }),
        Create("treasures", Palette.Plum, canvas =>
        {
            (Treasure Treasure, float X, float Y, float Size)[] treasures =
                [(Treasure.Gourd, -190, 10, 0.6f), (Treasure.Sword, 188, 4, 0.62f), (Treasure.Drum, -100, 6, 0.7f), (Treasure.Orb, 96, 8, 0.68f), (Treasure.Seal, 0, 0, 0.82f)];
            foreach (var (treasure, x, y, size) in treasures)
                canvas.DrawAt(x, y, size, () => TreasurePainter.PaintTreasure(canvas, treasure));
        }),
    ];

    /// <param name="paintGoods">Paints the goods around the origin, 480 wide and 190 high.</param>
    static Painting Create(string name, SKColor cloth, Action<SKCanvas> paintGoods) => new($"shelf-{name}", 520, 210, (canvas, whole) => WidePictures.PaintFramed(canvas, whole, box =>
    {
        var lamp = new SKPoint(box.MidX, box.MidY - 20);
        LampScreen.Paint(canvas, box, lamp, 0.3f);
        using (var rays = Shapes.Star(lamp.X, lamp.Y, 420, 60, 18))
            canvas.FillRadialGradient(rays, lamp, 320, Palette.LampCore.Fade(0.8f), Palette.LampCore.Fade(0));
        // A cloth over the table.
        using (var table = Shapes.Box(new(box.Left, box.Bottom - 58, box.Right, box.Bottom)))
        {
            canvas.FillGradient(table, cloth.Darker(0.1f), cloth.Darker(0.55f));
            canvas.DrawClipped(table, () => canvas.DrawPattern(CutPattern.Coins, table.Bounds, 30, Palette.GoldLight.Fade(0.25f)));
            canvas.Line(new(box.Left, box.Bottom - 58), new(box.Right, box.Bottom - 58), Palette.Gold, 4);
        }
        canvas.DrawAt(box.MidX, box.MidY - 6, 1, () => paintGoods(canvas));
    }));

    /// <summary>One of a fan of cards.</summary>
    static void PaintCard(SKCanvas canvas, int index, int count, Action<SKRect> paint)
    {
        var offset = index - (count - 1) / 2f;
        canvas.DrawAt(offset * 86, 14 + offset * offset * 6, 1, () =>
        {
            var box = SKRect.Create(-57, -80, 114, 152);
            using (var shade = Shapes.Box(box, 5))
                canvas.FillBlurred(shade, Palette.Shade.Fade(0.7f), 8);
            paint(box);
        }, turn: offset * 6);
    }
}
