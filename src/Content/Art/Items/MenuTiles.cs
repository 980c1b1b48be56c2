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
        Create("story", "Liu Bei", Scene.BurningFleet), Create("tactics", "Zhuge Liang", Scene.PlumBlossom),
        // Versus
        Create("rank", "Xiang Yu", Scene.Palace), Create("players", "Guan Yu", Scene.Camp), Create("room", "Da Qiao", Scene.PlumBlossom),
        Create("free", "Hua Mulan", Scene.Mountains), Create("open", "Sun Ce", Scene.River), Create("enter", "Zhao Yun", Scene.SnowPass),
        // Cards
        Create("deck", "Han Xin", Scene.Camp), Create("cards", "Cao Cao", Scene.Palace), Create("mix", Treasure.Vessel, Scene.Mountains),
        Create("book", Treasure.Scroll, Scene.River),
        // Shop
        Create("packs", "Diao Chan", Scene.Palace), Create("treasures", Treasure.Orb, Scene.PlumBlossom), Create("goods", Treasure.Gourd, Scene.Mountains),
        Create("jade", Treasure.Seal, Scene.Camp),
        // Other
        Create("profile", "Sun Quan", Scene.River), Create("ranking", Treasure.Banner, Scene.Palace),
    ];

    static Painting Create(string name, string hero, Scene scene) => Create(name, (canvas, box) =>
        CardPicture.PaintBand(canvas, box, new CardArt { Name = hero, Figure = Heroes.Find(hero)! with { Horse = null }, Scene = scene, Seed = name.Length },
            headroom: 38, left: 0.2f));

    static Painting Create(string name, Treasure treasure, Scene scene) => Create(name, (canvas, box) =>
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
