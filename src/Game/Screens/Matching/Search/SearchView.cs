using staticdata;

namespace Morvesk;

/// <summary>
/// The stage on which a player waits for an opponent. The player's leader is on the left; a cloth covers the other half, and flies
/// aside when somebody comes.
/// </summary>
sealed class SearchView : GameComponent
{
    const float Width = 640, Height = 1136, ClothWidth = 436, ClothHeight = 830;

    /// <summary>How far the cloth flies. Its lower corner tilts back, and wide windows show more of the stage.</summary>
    const float ClothOffset = 570;

    /// <summary>Seconds in which the cloth flies aside.</summary>
    public const float RevealTime = 0.6f;

    readonly Text matchingTitle;
    readonly Text leaderName;
    readonly Text opponentName;
    readonly Text matchingText;
    readonly Text matchingNote;
    readonly AnimatedCutin leaderCutin;
    readonly Node cloth;
    readonly TimerRing ring;
    readonly Node standing;

    /// <param name="cancel">Called by the button that stops the search.</param>
    public SearchView(Node layer, Func<Task> cancel) : base(layer)
    {
        var stage = layer.Box(Width, Height, "Stage");
        leaderCutin = new(stage.Box(0, 0, "Floor").At(Anchor.BottomLeft, 196, 422), 1.04f);
        var extraWidth = (WindowArea.MaxCanvasSize.X - Width) / 2; // on each side, in wide windows
        var other = stage.Box(Width / 2 + extraWidth, 730, "Other").At(Anchor.TopRight, extraWidth);
        _ = new Clip(other);
        _ = new LeaderSilhouette(other.Box(0, 0, "Floor").At(Anchor.BottomLeft, 178, 16), 0.98f, isOwn: false);
        cloth = stage.Box(ClothWidth, ClothHeight, "Cloth").At(Anchor.TopLeft, 326, 125);
        cloth.Picture("search-cloth", ClothWidth, ClothHeight);
        ring = new TimerRing(cloth).At(-46, -90);
        layer.Picture("valance", 852, 96).At(Anchor.Top);

        matchingTitle = layer.Box(350, 74, "Heading").At(Anchor.Top, 0, -74).Panel("panel-red", Ground.Kind.Lacquer).Title().FitWidth(290).At(0, 5);
        leaderName = AddRibbon("ribbon-red", 196);
        opponentName = AddRibbon("ribbon-blue", 494);
        opponentName.Value = "?";

        var status = stage.Box(616, 130, "Status").At(Anchor.Bottom, 0, 240).Parchment();
        matchingText = status.Label("", 30).FitWidth(540).At(0, 18);
        matchingNote = status.Paragraph("", 550, 22).Aligned(TextAlign.Center).At(0, -20);
        standing = stage.Box(616, 132, "Standing").At(Anchor.Bottom, 0, 108).Board();
        CancelButton = stage.DarkButton("Button_Cancel", "Stop looking", "close", cancel, width: 340).At(Anchor.Bottom, 0, 10);

        Text AddRibbon(string picture, float x) => stage.Box(284, 82, "Ribbon").At(Anchor.BottomLeft, x - 142, 372)
            .Panel(picture, Ground.Kind.Lacquer).Label("", 28).AsPlainText().FitWidth(200).At(0, 6);
    }

    public PushButton CancelButton { get; }

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Show(BattleKind kind, Card leader)
    {
        matchingTitle.Value = (kind, RPCPc.IsPromotion()) switch
        {
            (BattleKind.FREE_MATCHI, _) => GetHomeText("MATCH_TYPE_FREE"),
            (_, true) => GetHomeText("MATCHING_TITLE_SERIES"),
            _ => GetHomeText("MATCH_TYPE_RANK"),
        };
        leaderName.Value = Array.Find(SD.sd_Leader, row => row.card_id == leader.ID)?.name ?? leader.name;
        await All(leaderCutin.Show(leader, facesRight: true), ShowStanding(kind));
    }

    /// <param name="textId">Id of the main text.</param>
    /// <param name="noteId">Id of the smaller text below it.</param>
    public void ShowStatus(string textId, string noteId) => (matchingText.Value, matchingNote.Value) = (GetHomeText(textId), GetHomeText(noteId));

    public void ShowSeconds(int seconds) => ring.Show(seconds);

    /// <summary>Makes the cloth fly aside.</summary>
    /// <param name="humanName">Null for the computer.</param>
    public void Reveal(string? humanName)
    {
        opponentName.Value = humanName ?? "Computer";
        SoundManager.PlaySE(SE.Gallop);
        _ = cloth.MoveX(cloth.Position.X + ClothOffset, RevealTime, Ease.InOutQuad);
        _ = cloth.RotateTo(new(0, 0, -9), RevealTime, Ease.InOutQuad);
    }

    /// <summary>Shows the player's rank, or the progress of their promotion series.</summary>
    async Task ShowStanding(BattleKind kind)
    {
        if (kind == BattleKind.RANK_MATCHI && RPCPc.IsPromotion())
        {
            var series = new RankupBattleUI(standing);
            series.SetData(DATA.MatchingResponse!.promotion!);
            await series.SetRank(RPCPc.GetRank(), isActiveAchieve: true);
            return;
        }
        var rankIcon = standing.Left(88, gap: 20).Picture(88, 88);
        if (kind == BattleKind.FREE_MATCHI)
            standing.RemainingSpace().Label(GetHomeText("RANKING_SCORE_FORMAT_1", RPCPc.GetBattlePoint().FormatAmount()), 36);
        else if (RPCPc.IsMaster())
            new RankMatchUI(standing.RemainingSpace()).Initialize(); // there is no next rank
        else
        {
            new RankMatchUI(standing.Right(110)).Initialize();
            new RankBg(standing.RemainingSpace()).Initialize();
        }
        await rankIcon.SetRankIconAsync(RPCPc.GetRank());
    }
}
