using staticdata;

namespace Morvesk;

/// <summary>The game's keyframe animations with realistic sample content, for the animation player.</summary>
static class KeyframeClips
{
    public static readonly (string Name, Func<Node, AEPlayer> Build)[] All =
    [
        ("Victory", static stage => CreateEndBanner(stage, "94900_win")),
        ("Defeat", static stage => CreateEndBanner(stage, "94900_lose")),
        ("No cards left", static stage => Banners.Build("90550_deckout", stage)!.Player),
        ("Series battle", SceneMatching.CreateSeriesBanner),
        ("Rank", static stage => GetPlayer(new AnnouncementBanner(stage, "A new rank", "ribbon-red"))),
        ("Enemy of a story", CreateEnemyBanner),
        ("Chapter", static stage => WithText(StoryBanners.CreateChapterEnd(stage), "Chapter 1")),
        ("Next stage", static stage => WithText(StoryBanners.CreateNewStage(stage), "The road goes on")),
        ("Story told", static stage => WithText(StoryBanners.CreateStoryEnd(stage), "The end")),
        ("Home embers", SceneHome.AddEmbers),
        ("Home lamp", SceneHomeMyPage.AddLamp),
        ("Home sign", static stage => HomeMenu.AddSwayingIcon(stage, "shop")),
        ("Login lamp", static stage => CreateClip(stage, LoginBonusClips.LampAndValance, ("lamp", "glow-lamp", 760, 760), ("valance", "valance", 852, 150))),
        ("Login gift", static stage => CreateClip(stage, LoginBonusClips.Main, ("gift", "rays", 430, 430), ("next", "rays", 250, 250))),
        ("Login sheets", static stage => CreateClip(stage, LoginBonusClips.ChangeSheets, ("today", "panel-parchment", 560, 600), ("tomorrow", "panel-parchment", 560, 600))),
        ("Login stamp", static stage => CreateClip(stage, LoginBonusClips.Stamp, ("burst", "burst", 130, 130), ("seal", "seal-received", 78, 86))),
        ("Login today", static stage => CreateClip(stage, LoginBonusClips.BalloonToday, ("balloon", "balloon", 384, 116))),
        ("Login tomorrow", static stage => CreateClip(stage, LoginBonusClips.BalloonTomorrow, ("balloon", "balloon", 384, 116))),
        ("Rays", static stage => CreateClip(stage, LoginBonusClips.Rays, ("rays", "rays", 430, 430))),
        ("Sparks", static stage => CreateClip(stage, LoginBonusClips.Sparks,
            ("spark1", "spark", 52, 52), ("spark2", "spark", 52, 52), ("spark3", "spark", 52, 52), ("spark4", "spark", 52, 52))),
    ];

    /// <summary>A leader for the banners: the first card is one.</summary>
    static Card GetHero(Node stage) => stage.Stage.SD.sd_Card[0];

    static AEPlayer CreateEndBanner(Node stage, string name)
    {
        var (banner, hero) = (Banners.Build(name, stage)!, GetHero(stage));
        _ = banner.Cutins[1].Show(hero, facesRight: true);
        (banner.Texts[0].Value, banner.Texts[1].Value) = (hero.flavortext, "The battle is over.");
        return banner.Player;
    }

    static AEPlayer CreateEnemyBanner(Node stage)
    {
        var (show, hero) = (StoryBanners.CreateEnemy(stage), GetHero(stage));
        _ = show.Run(() => show.ReplaceWithMaskImage(0, hero.AssetWidePicture(), hero.AssetBundleCutin()));
        return WithText(show, hero.name);
    }

    static AEPlayer GetPlayer(Component banner) => banner.Node.Get<AEPlayer>()!;

    static AEPlayer WithText(StoryAEPlayer show, string text)
    {
        show.ReplaceText(0, text);
        return GetPlayer(show);
    }

    static AEPlayer CreateClip(Node stage, AESettings settings, params ReadOnlySpan<(string Layer, string Picture, int Width, int Height)> pictures)
    {
        var player = new AEPlayer(stage.Box(0, 0, "Clip"), settings);
        foreach (var (layer, picture, width, height) in pictures)
            player.GetLayer(layer).Picture(picture, width, height);
        player.Initialize();
        return player;
    }
}
