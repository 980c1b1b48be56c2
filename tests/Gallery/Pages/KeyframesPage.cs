namespace Morvesk.Gallery;

/// <summary>A banner of several layers that is played by a button and moved by a slider, with a sparkle that is an animation of its own.</summary>
static class KeyframesPage
{
    static readonly AESettings Sparkle = new()
    {
        playtime = 1.2f, width = 120, height = 120,
        layerdetail =
        [
            new("light", 120, 120)
            {
                baseposition = new(60, 60), scale = AETrack.Uniform((0, 20), (0.4f, 100, Ease.OutCubic), (1.2f, 30)),
                alpha = AETrack.Of((0, 0), (0.3f, 100), (1.2f, 0)), rotation = AETrack.Of((0, 0), (1.2f, 180)),
            },
        ],
    };

    static readonly AESettings Banner = new()
    {
        playtime = 3, width = 600, height = 400,
        layerdetail =
        [
            new("ribbon", 560, 110)
            {
                baseposition = new(300, 250), scale = AETrack.Of([(0, 0), (0.3f, 100, Ease.OutBack)], [(0, 100)]),
                alpha = AETrack.Of((2.7f, 100), (3, 0)),
            },
            new("seal", 160, 176)
            {
                starttime = 0.3f, position = AETrack.Of([(0.3f, 300)], [(0.3f, 20), (0.55f, 120, Ease.InQuad)]),
                scale = AETrack.Uniform((0.3f, 400), (0.55f, 100, Ease.InQuad)), alpha = AETrack.Of((0.3f, 0), (0.5f, 100), (2.7f, 100), (3, 0)),
                baserotation = -6,
            },
            new("sparkle", 120, 120) { starttime = 0.6f, baseposition = new(430, 90) },
        ],
        layerevent = [new("seal", "wiggle", 0.55f, 0, 5), new("seal", "wiggle", 0.75f, 0, 0)],
    };

    public static void Build(Node page)
    {
        var banner = new AEPlayer(page.Box(0, 0, "Banner"), Banner);
        banner.GetLayer("ribbon").Picture("ribbon-red@560x110", 560, 110);
        banner.GetLayer("ribbon").Title("VICTORY");
        banner.GetLayer("seal").Picture("seal-victory@160x176", 160, 176);
        new AEPlayer(banner.GetLayer("sparkle"), Sparkle).GetLayer("light").Picture("spark", 120, 120);
        banner.Initialize();
        _ = new TestAEPlayer(page, banner);
    }
}
