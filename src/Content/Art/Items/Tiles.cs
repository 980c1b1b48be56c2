using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>The large picture buttons of menus. Their text is at the lower right, so it is dark there.</summary>
public static class Tiles
{
    public static IEnumerable<Painting> Pictures =>
    [
        // Solo
        Of("story", "Liu Bei", Scene.BurningFleet), Of("tactics", "Zhuge Liang", Scene.PlumBlossom),
        // Versus
        Of("rank", "Xiang Yu", Scene.Palace), Of("players", "Guan Yu", Scene.Camp), Of("room", "Da Qiao", Scene.PlumBlossom),
        Of("free", "Hua Mulan", Scene.Mountains), Of("open", "Sun Ce", Scene.River), Of("enter", "Zhao Yun", Scene.SnowPass),
        // Cards
        Of("deck", "Han Xin", Scene.Camp), Of("cards", "Cao Cao", Scene.Palace), Of("mix", Treasure.Vessel, Scene.Mountains),
        Of("book", Treasure.Scroll, Scene.River),
        // Shop
        Of("packs", "Diao Chan", Scene.Palace), Of("treasures", Treasure.Orb, Scene.PlumBlossom), Of("goods", Treasure.Gourd, Scene.Mountains),
        Of("jade", Treasure.Seal, Scene.Camp),
        // Other
        Of("profile", "Sun Quan", Scene.River), Of("ranking", Treasure.Banner, Scene.Palace),
    ];

    static Painting Of(string name, string hero, Scene scene) => Of(name, (canvas, box) =>
        CardPicture.Band(canvas, box, new CardArt { Name = hero, Figure = Heroes.Find(hero)! with { Horse = null }, Scene = scene, Seed = name.Length },
            overhead: 38, left: 0.2f));

    static Painting Of(string name, Treasure thing, Scene scene) => Of(name, (canvas, box) =>
    {
        Backdrop.Paint(canvas, box, scene, name.Length);
        var (x, y) = (box.Left + box.Width * 0.24f, box.MidY);
        using (var halo = Shapes.Circle(x, y, box.Height * 0.44f))
            canvas.Soft(halo, Palette.LampCore.Fade(0.8f), box.Height * 0.14f);
        canvas.At(x, y, box.Height / 250, () => TreasurePainter.PaintThing(canvas, thing));
    });

    static Painting Of(string name, Action<SKCanvas, SKRect> paint) => new("tile-" + name, 600, 190, (canvas, box) =>
        Vistas.Framed(canvas, box, inside =>
        {
            paint(canvas, inside);
            using var veil = Shapes.Box(inside);
            var (distance, radius) = (MathF.Min(110, inside.Width * 0.3f), MathF.Min(330, inside.Width * 0.6f));
            canvas.FillRound(veil, new(inside.Right - distance, inside.Bottom + 40), radius, Palette.Shade.Fade(0.96f), Palette.Shade.Fade(0.84f), Palette.Shade.Fade(0.4f),
                Palette.Shade.Fade(0));
        }));
}
