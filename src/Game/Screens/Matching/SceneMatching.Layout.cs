namespace Morvesk;

partial class SceneMatching
{
    static readonly AESettings SeriesBattle = new()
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
                scale = AETrack.Both((0.25f, 300), (0.45f, 100, Ease.InQuad)), alpha = AETrack.Of((0.25f, 0), (0.4f, 100), (1.3f, 100), (1.5f, 0)),
            },
        ],
        layerevent = [new("ribbon", "wiggle", 0.45f, 0, 4), new("ribbon", "wiggle", 0.6f, 0, 0)],
    };

    readonly Backdrop ground;
    readonly Text matchingTitle;
    readonly Text leaderName;
    readonly Text matchingText;
    readonly LivingCutin leaderCutin;
    readonly PushButton cancelButton;
    readonly Node standing;
    readonly AEPlayer promotionAE;

    public SceneMatching(Node node) : base(node)
    {
        ground = new(node, "bg@v0", "img_bg003");
        var layer = Layer();
        var heading = layer.Top(130).Place(460, 104, "Heading").At(Anchor.Bottom);
        matchingTitle = heading.Covered("ribbon-red", Ground.Kind.Lacquer).Title("").At(0, 8);

        cancelButton = layer.Bottom(130).DarkButton("Button_Cancel", "Go back", "back", OnBack, width: 320);
        var status = layer.Bottom(104).Place(560, 96, "Status").Board();
        matchingText = status.Sentence("", 490, 25).Aligned(TextAlign.Center);
        standing = layer.Bottom(146).Place(560, 140, "Standing").Board();

        var stage = layer.Rest();
        stage.Picture("glow-lamp", 620, 620).At(0, 20);
        leaderCutin = new(stage.Place(0, 0, "Floor").At(Anchor.Bottom, 0, 84), 0.92f);
        var name = stage.Place(420, 84, "Name").At(Anchor.Bottom, 0, 4);
        leaderName = name.Covered("ribbon-blue", Ground.Kind.Lacquer).Label("", 30).Within(320).At(0, 6);

        promotionAE = new(new Node("Banner", node) { Active = false }, SeriesBattle);
        promotionAE.Layer("ribbon").Place(600, 128, "Title").Covered("ribbon-red", Ground.Kind.Lacquer).Title("Battle of the series").At(0, 9);
        promotionAE.Layer("seal").Picture("seal-march", 93, 158);
        promotionAE.Initialize();
    }

    /// <summary>Where the player stands on the way up, or what he has won so far.</summary>
    async Task ShowStanding()
    {
        if (Settings.battle_type == BattleKind.FREE_MATCHI)
            standing.Label(Home("RANKING_SCORE_FORMAT_1", RPCPc.GetBattlePoint().Grouped()), 36);
        else if (RPCPc.IsPromotion())
        {
            var series = new RankupBattleUI(standing);
            series.SetData(DATA.MatchingResponse!.promotion!);
            await series.SetRank(RPCPc.GetRank(), isActiveAchieve: true);
        }
        else
        {
            new RankMatchUI(standing.Right(120)).Initialize();
            new RankBg(standing.Rest()).Initialize();
        }
    }

    async Task PlayPromotion()
    {
        promotionAE.Node.Show();
        promotionAE.Play();
        await Until(() => !promotionAE.CheckPlay());
    }
}
