namespace Morvesk;

/// <summary>The animations between stages: an enemy appears, a chapter ends, the story continues, the story is complete.</summary>
static class StoryBanners
{
    static readonly AESettings EnemySettings = new()
    {
        playtime = 1.6f, width = 640, height = 1136,
        layerdetail =
        [
            CreateDarkLayer(1.6f),
            new("band", 0, 0) { baseposition = new(320, 460), scale = AETrack.Of([(0, 0), (0.2f, 100, Ease.OutBack)], [(0, 100)]), alpha = AETrack.Of((1.4f, 100), (1.6f, 0)) },
            new("face", 0, 0)
            {
                baseposition = new(320, 460), position = AETrack.Of([(0.1f, 640), (0.35f, 340, Ease.OutCubic), (1.4f, 310)], [(0, 460)]), starttime = 0.1f,
                alpha = AETrack.Of((1.4f, 100), (1.6f, 0)),
            },
            new("words", 0, 0) { baseposition = new(320, 640), starttime = 0.35f, scale = AETrack.Uniform((0.35f, 180), (0.5f, 100, Ease.InQuad)), alpha = AETrack.Of((0.35f, 0), (0.45f, 100), (1.4f, 100), (1.6f, 0)) },
        ],
        layerevent = [new("face", "wiggle", 0.5f, 0, 5), new("face", "wiggle", 0.66f, 0, 0)],
    };

    static readonly AESettings ShortRibbon = CreateRibbonSettings(1.4f), LongRibbon = CreateRibbonSettings(2);

    public static StoryAEPlayer CreateEnemy(Node parent) => new(parent, "Enemy", EnemySettings, static player =>
    {
        player.GetLayer("dark").Picture("mask-dim", WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);
        player.GetLayer("band").Box(WindowArea.MaxCanvasSize.X, 270, "Band").Panel("panel-red", Ground.Kind.Lacquer);
        var face = player.GetLayer("face").Picture(640, 256);
        var name = player.GetLayer("words").Box(460, 84, "Name").Panel("ribbon-blue", Ground.Kind.Lacquer).Title();
        return ([name.FitWidth(330).At(0, 6)], [face]);
    });

    public static StoryAEPlayer CreateChapterEnd(Node parent) => CreateWithSeal(parent, "Chapter", LongRibbon, "seal-done");

    public static StoryAEPlayer CreateNewStage(Node parent) => CreateWithSeal(parent, "NewStage", ShortRibbon, "seal-march");

    public static StoryAEPlayer CreateStoryEnd(Node parent) => CreateWithSeal(parent, "Told", LongRibbon, "seal-story");

    static StoryAEPlayer CreateWithSeal(Node parent, string name, AESettings settings, string seal) => new(parent, name, settings, player =>
    {
        player.GetLayer("dark").Picture("mask-dim", WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);
        player.GetLayer("rays").Picture("rays", 640, 640);
        player.GetLayer("seal").Picture($"{seal}@160x176", 160, 176);
        return ([player.GetLayer("ribbon").Box(600, 124, "Title").Panel("ribbon-red", Ground.Kind.Lacquer).Title().FitWidth(460).At(0, 9)], []);
    });

    /// <summary>A ribbon with a seal that drops above it.</summary>
    static AESettings CreateRibbonSettings(float seconds) => new()
    {
        playtime = seconds, width = 640, height = 1136,
        layerdetail =
        [
            CreateDarkLayer(seconds),
            new("rays", 0, 0) { baseposition = new(320, 430), starttime = 0.2f, rotation = AETrack.Of((0, 0), (seconds, 20)), alpha = AETrack.Of((0.2f, 0), (0.5f, 70), (seconds - 0.2f, 70), (seconds, 0)) },
            new("ribbon", 0, 0) { baseposition = new(320, 560), scale = AETrack.Of([(0, 0), (0.22f, 100, Ease.OutBack)], [(0, 100)]), alpha = AETrack.Of((seconds - 0.2f, 100), (seconds, 0)) },
            new("seal", 0, 0)
            {
                baseposition = new(320, 420), starttime = 0.2f, scale = AETrack.Uniform((0.2f, 300), (0.4f, 100, Ease.InQuad)),
                alpha = AETrack.Of((0.2f, 0), (0.32f, 100), (seconds - 0.2f, 100), (seconds, 0)),
            },
        ],
        layerevent = [new("ribbon", "wiggle", 0.4f, 0, 4), new("ribbon", "wiggle", 0.52f, 0, 0)],
    };

    static AELayerDetail CreateDarkLayer(float seconds) => new("dark", 0, 0)
    {
        baseposition = new(320, 568), alpha = AETrack.Of((0, 0), (0.2f, 100), (seconds - 0.2f, 100), (seconds, 0)),
    };
}
