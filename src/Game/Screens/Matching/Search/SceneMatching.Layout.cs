namespace Morvesk;

partial class SceneMatching
{
    static readonly AESettings SeriesAnimation = new()
    {
        playtime = 1.5f, width = 640, height = 1136,
        layerdetail =
        [
            new("ribbon", 0, 0)
            {
                baseposition = new(320, 568), scale = AETrack.Of([(0, 0), (0.25f, 100, Ease.OutBack)], [(0, 100)]), alpha = AETrack.Of((1.3f, 100), (1.5f, 0)),
            },
            new("seal", 0, 0)
            {
                baseposition = new(320, 440), starttime = 0.25f, baserotation = -6,
                scale = AETrack.Uniform((0.25f, 300), (0.45f, 100, Ease.InQuad)), alpha = AETrack.Of((0.25f, 0), (0.4f, 100), (1.3f, 100), (1.5f, 0)),
            },
        ],
        layerevent = [new("ribbon", "wiggle", 0.45f, 0, 4), new("ribbon", "wiggle", 0.6f, 0, 0)],
    };

    readonly Backdrop backdrop;
    readonly SearchView view;
    readonly AEPlayer promotionAE;
    readonly BattlePreloader preloader;

    public SceneMatching(Node node) : base(node)
    {
        backdrop = new(node, "", "ground-search");
        view = new(Layer(), OnBack);
        preloader = new(node);

        promotionAE = CreateSeriesBanner(node);
    }

    internal static AEPlayer CreateSeriesBanner(Node parent)
    {
        var banner = new AEPlayer(new Node("Banner", parent) { Active = false }, SeriesAnimation);
        banner.GetLayer("ribbon").Box(600, 128, "Title").Panel("ribbon-red", Ground.Kind.Lacquer).Title("Series battle").At(0, 9);
        banner.GetLayer("seal").Picture("seal-march", 93, 158);
        banner.Initialize();
        return banner;
    }

    async Task PlaySeriesBanner()
    {
        promotionAE.Node.Show();
        promotionAE.Play();
        await Until(() => !promotionAE.CheckPlay());
    }
}
