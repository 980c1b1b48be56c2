using staticdata;

namespace Morvesk;

/// <summary>The game's keyframe animations with realistic sample content, for the animation player.</summary>
static class KeyframeClips
{
    public static readonly (string Name, Func<Node, AEPlayer> Build)[] All =
    [
        ("Victory", static stage => End(stage, "94900_win")),
        ("Defeat", static stage => End(stage, "94900_lose")),
        ("No cards left", static stage => Banners.Build("90550_deckout", stage)!.Player),
        ("Series battle", SceneMatching.Promotion),
        ("Rank", static stage => Of(new ResultBanner(stage, "A new rank", "ribbon-red"))),
        ("Enemy of a story", Enemy),
        ("Chapter", static stage => Told(StoryBanners.Chapter(stage), "Chapter 1")),
        ("Next stage", static stage => Told(StoryBanners.NewStage(stage), "The road goes on")),
        ("Story told", static stage => Told(StoryBanners.Told(stage), "The end")),
        ("Home embers", SceneHome.Embers),
        ("Home lamp", SceneHomeMyPage.Lamp),
        ("Home sign", static stage => HomeMenu.Sign(stage, "shop")),
        ("Login lamp", static stage => Filled(stage, LoginBonusClips.Wiggle, ("lamp", "glow-lamp", 760, 760), ("valance", "valance", 852, 150))),
        ("Login gift", static stage => Filled(stage, LoginBonusClips.Main, ("gift", "rays", 430, 430), ("next", "rays", 250, 250))),
        ("Login sheets", static stage => Filled(stage, LoginBonusClips.ChangeSheets, ("today", "panel-parchment", 560, 600), ("tomorrow", "panel-parchment", 560, 600))),
        ("Login stamp", static stage => Filled(stage, LoginBonusClips.Stamp, ("burst", "burst", 130, 130), ("seal", "seal-received", 78, 86))),
        ("Login today", static stage => Filled(stage, LoginBonusClips.BalloonToday, ("balloon", "balloon", 384, 116))),
        ("Login tomorrow", static stage => Filled(stage, LoginBonusClips.BalloonTomorrow, ("balloon", "balloon", 384, 116))),
        ("Rays", static stage => Filled(stage, LoginBonusClips.Rays, ("rays", "rays", 430, 430))),
        ("Sparks", static stage => Filled(stage, LoginBonusClips.Sparks,
            ("spark1", "spark", 52, 52), ("spark2", "spark", 52, 52), ("spark3", "spark", 52, 52), ("spark4", "spark", 52, 52))),
    ];

    /// <summary>A leader for the banners: the first card is one.</summary>
    static Card Hero(Node stage) => stage.Stage.SD.sd_Card[0];

    static AEPlayer End(Node stage, string name)
    {
        var (banner, hero) = (Banners.Build(name, stage)!, Hero(stage));
        _ = banner.Cutins[1].Show(hero, right: true);
        (banner.Texts[0].Value, banner.Texts[1].Value) = (hero.flavortext, "The battle is over.");
        return banner.Player;
    }

    static AEPlayer Enemy(Node stage)
    {
        var (show, hero) = (StoryBanners.Enemy(stage), Hero(stage));
        _ = show.Run(() => show.ReplaceWithMaskImage(0, hero.AssetBand(), hero.AssetBundleCutin()));
        return Told(show, hero.name);
    }

    static AEPlayer Of(Component banner) => banner.Node.Get<AEPlayer>()!;

    static AEPlayer Told(StoryAEPlayer show, string words)
    {
        show.ReplaceText(0, words);
        return Of(show);
    }

    static AEPlayer Filled(Node stage, AESettings settings, params ReadOnlySpan<(string Layer, string Picture, int Width, int Height)> pictures)
    {
        var player = new AEPlayer(stage.Place(0, 0, "Clip"), settings);
        foreach (var (layer, picture, width, height) in pictures)
            player.Layer(layer).Picture(picture, width, height);
        player.Initialize();
        return player;
    }
}
