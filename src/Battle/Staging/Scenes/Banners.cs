using System.Numerics;

namespace Morvesk;

/// <summary>Layout and animation of the banners. Their canvas is 640 × 1136, with y pointing down.</summary>
static class Banners
{
    const int Width = 640, Height = 1136;

    static readonly AESettings EndSettings = new()
    {
        playtime = 1.6f, width = Width, height = Height,
        layerdetail =
        [
            Layer("ground", new(320, 568)) with { alpha = AETrack.Of((0, 0), (0.25f, 100)) },
            Layer("rays", new(320, 470)) with
            {
                starttime = 0.2f, alpha = AETrack.Of((0.2f, 0), (0.6f, 60)), scale = AETrack.Uniform((0.2f, 40), (0.7f, 100, Ease.OutCubic)), rotation = AETrack.Of((0, 0), (1.6f, 14)),
            },
            Layer("figure", new(320, 803)) with { position = Rise(803, 0.1f), alpha = AETrack.Of((0.1f, 0), (0.25f, 100)) },
            Layer("ribbon", new(320, 826)) with { scale = AETrack.Of([(0.3f, 0), (0.6f, 100, Ease.OutBack)], [(0, 100)]), starttime = 0.3f },
            // Both texts must be read before the result appears, two seconds after the start.
            Layer("message", new(320, 938)) with { starttime = 0.25f, alpha = AETrack.Of((0.25f, 0), (0.5f, 100)) },
            Layer("speech", new(320, 168)) with { starttime = 0.35f, scale = AETrack.Uniform((0.35f, 0), (0.6f, 100, Ease.OutBack)) },
            Layer("seal", new(540, 752)) with
            {
                starttime = 0.7f, baserotation = 8, scale = AETrack.Uniform((0.7f, 320), (0.92f, 100, Ease.InQuad)),
                alpha = AETrack.Of((0.7f, 0), (0.85f, 100)),
            },
        ],
        layerevent = [new("ribbon", "wiggle", 0.92f, 0, 5), new("ribbon", "wiggle", 1.08f, 0, 0)],
    };

    static readonly AESettings DeckOutSettings = new()
    {
        playtime = 1.5f, width = Width, height = Height,
        layerdetail =
        [
            Layer("ribbon", new(320, 568)) with
            {
                scale = AETrack.Of([(0, 0), (0.25f, 100, Ease.OutBack)], [(0, 100)]), alpha = AETrack.Of((1.25f, 100), (1.5f, 0)),
            },
            Layer("seal", new(320, 456)) with
            {
                starttime = 0.25f, baserotation = -6, scale = AETrack.Uniform((0.25f, 300), (0.45f, 100, Ease.InQuad)), alpha = AETrack.Of((0.25f, 0), (0.4f, 100), (1.25f, 100), (1.5f, 0)),
            },
        ],
        layerevent = [new("ribbon", "wiggle", 0.45f, 0, 4), new("ribbon", "wiggle", 0.6f, 0, 0)],
    };

    /// <returns>None if there is no banner with this name.</returns>
    public static BattleBanner? Build(string name, Node parent) => name switch
    {
        "94900_win" => CreateEndBanner(parent, "VICTORY", "ground-victory", "seal-victory", "ribbon-red", "Skill"),
        "94900_lose" => CreateEndBanner(parent, "DEFEAT", "ground-defeat", "seal-defeat", "ribbon-blue", "Damage"),
        "90550_deckout" => CreateDeckOutBanner(parent),
        _ => null,
    };

    static BattleBanner CreateEndBanner(Node parent, string title, string ground, string seal, string ribbon, string stance)
    {
        var banner = CreateBanner(parent, EndSettings);
        var player = banner.Player;
        var canvasSize = WindowArea.MaxCanvasSize;
        player.GetLayer("ground").Picture(ground, canvasSize.X, canvasSize.Y);
        if (stance == "Skill")
            player.GetLayer("rays").Picture("rays", 900, 900);
        banner.Cutins[1] = new(player.GetLayer("figure"), 1.15f) { Stance = stance };
        AddTitle(player, ribbon, title);
        banner.Texts[1] = player.GetLayer("message").Box(560, 110, "Message").Board().Paragraph("", 490);
        banner.Images[0] = player.GetLayer("speech").Picture("balloon", 460, 120);
        _ = new Ground(banner.Images[0].Node, Ground.Kind.Parchment);
        banner.Texts[0] = banner.Images[0].Node.Paragraph("", 440);
        banner.Texts[0].Node.Position = new(0, 10);
        player.GetLayer("seal").Picture($"{seal}@120x132", 120, 132);
        player.Initialize();
        return banner;
    }

    static BattleBanner CreateDeckOutBanner(Node parent)
    {
        var banner = CreateBanner(parent, DeckOutSettings);
        AddTitle(banner.Player, "ribbon-red", "No cards left");
        banner.Player.GetLayer("seal").Picture("seal-warning@110x121", 110, 121);
        banner.Player.Initialize();
        return banner;
    }

    static void AddTitle(AEPlayer player, string ribbon, string title)
    {
        var text = player.GetLayer("ribbon").Box(590, 122, "Title").Panel(ribbon, Ground.Kind.Lacquer).Title(title);
        (text.Size, text.Node.Position) = (54, new(0, 9));
    }

    static BattleBanner CreateBanner(Node parent, AESettings settings) => new(new(new Node("Banner", parent) { Active = false }, settings));

    /// <summary>A layer whose content is centred on a point.</summary>
    static AELayerDetail Layer(string name, Vector2 position) => new(name, 0, 0) { baseposition = position };

    static Vector2[] Rise(float to, float start) => AETrack.Of([(0, 320)], [(start, to + 500), (start + 0.4f, to, Ease.OutBack)]);
}
