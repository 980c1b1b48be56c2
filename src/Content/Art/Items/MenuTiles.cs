using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The large picture buttons of menus. Their text is at the lower right, so it is dark there.</summary>
public static class MenuTiles
{
    public static IEnumerable<Painting> Pictures =>
    [
        // Solo
        Create("story", "Liu Bei", BackdropKind.BurningFleet), Create("tactics", "Zhuge Liang", BackdropKind.PlumBlossom),
        // Versus
        Create("rank", "Xiang Yu", BackdropKind.Palace), Create("players", "Guan Yu", BackdropKind.Camp), Create("room", "Da Qiao", BackdropKind.PlumBlossom),
        Create("free", "Hua Mulan", BackdropKind.Mountains), Create("open", "Sun Ce", BackdropKind.River), Create("enter", "Zhao Yun", BackdropKind.SnowPass),
        // Cards
        Create("deck", "Han Xin", BackdropKind.Camp), Create("cards", "Cao Cao", BackdropKind.Palace), Create("mix", Treasure.Vessel, BackdropKind.Mountains),
        Create("book", Treasure.Scroll, BackdropKind.River),
        // Shop
        Create("packs", "Diao Chan", BackdropKind.Palace), Create("treasures", Treasure.Orb, BackdropKind.PlumBlossom),
        Create("goods", Treasure.Gourd, BackdropKind.Mountains), Create("jade", Treasure.Seal, BackdropKind.Camp),
        // Other
        Create("profile", "Sun Quan", BackdropKind.River), Create("ranking", Treasure.Banner, BackdropKind.Palace),
    ];

    static Painting Create(string name, string hero, BackdropKind scene) => Create(name, (canvas, box) =>
        CardPicture.PaintBand(canvas, box, new CardArt { Name = hero, Figure = Heroes.Find(hero)! with { Horse = null }, Scene = scene, Seed = name.Length },
            headroom: 38, left: 0.2f));

    static Painting Create(string name, Treasure treasure, BackdropKind scene) => Create(name, (canvas, box) =>
    {
        Backdrop.Paint(canvas, box, scene, name.Length);
        var (x, y) = (box.Left + box.Width * 0.24f, box.MidY);
        using (var halo = Shapes.Circle(x, y, box.Height * 0.44f))
            canvas.FillBlurred(halo, Palette.LampCore.Fade(0.8f), box.Height * 0.14f);
        canvas.DrawAt(x, y, box.Height / 250, () => TreasurePainter.PaintTreasure(canvas, treasure));
    });

    static Painting Create(string name, Action<SKCanvas, SKRect> paint) => new("tile-" + name, 600, 190, (canvas, box) =>
        WidePictures.PaintFramed(canvas, box, inside =>
        {
            paint(canvas, inside);
            using var veil = Shapes.Box(inside);
            var (distance, radius) = (MathF.Min(110, inside.Width * 0.3f), MathF.Min(330, inside.Width * 0.6f));
            canvas.FillRadialGradient(veil, new(inside.Right - distance, inside.Bottom + 40), radius, Palette.Shade.Fade(0.96f), Palette.Shade.Fade(0.84f), Palette.Shade.Fade(0.4f),
                Palette.Shade.Fade(0));
        }));
}
