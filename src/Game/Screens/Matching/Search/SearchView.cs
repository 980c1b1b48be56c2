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
    const float Aside = 570;

    readonly Text matchingTitle;
    readonly Text leaderName;
    readonly Text opponentName;
    readonly Text matchingText;
    readonly Text matchingNote;
    readonly LivingCutin leaderCutin;
    readonly Node cloth;
    readonly SecondsRing ring;
    readonly Node standing;

    /// <param name="cancel">Called by the button that stops the search.</param>
    public SearchView(Node layer, Func<Task> cancel) : base(layer)
    {
        var stage = layer.Place(Width, Height, "Stage");
        leaderCutin = new(stage.Place(0, 0, "Floor").At(Anchor.BottomLeft, 196, 422), 1.04f);
        var beside = (WindowArea.LargestCanvas.X - Width) / 2; // the extra width that wide windows show
        var other = stage.Place(Width / 2 + beside, 730, "Other").At(Anchor.TopRight, beside);
        _ = new Clip(other);
        _ = new LeaderShadow(other.Place(0, 0, "Floor").At(Anchor.BottomLeft, 178, 16), 0.98f, isOwn: false);
        cloth = stage.Place(ClothWidth, ClothHeight, "Cloth").At(Anchor.TopLeft, 326, 125);
        cloth.Picture("search-cloth", ClothWidth, ClothHeight);
        ring = new SecondsRing(cloth).At(-46, -90);
        layer.Picture("valance", 852, 96).At(Anchor.Top);

        matchingTitle = layer.Place(350, 74, "Heading").At(Anchor.Top, 0, -74).Covered("panel-red", Ground.Kind.Lacquer).Title().Within(290).At(0, 5);
        leaderName = Ribbon("ribbon-red", 196);
        opponentName = Ribbon("ribbon-blue", 494);
        opponentName.Value = "?";

        var status = stage.Place(616, 130, "Status").At(Anchor.Bottom, 0, 240).Parchment();
        matchingText = status.Label("", 30).Within(540).At(0, 18);
        matchingNote = status.Sentence("", 550, 22).Aligned(TextAlign.Center).At(0, -20);
        standing = stage.Place(616, 132, "Standing").At(Anchor.Bottom, 0, 108).Board();
        CancelButton = stage.DarkButton("Button_Cancel", "Stop looking", "close", cancel, width: 340).At(Anchor.Bottom, 0, 10);

        Text Ribbon(string picture, float x) => stage.Place(284, 82, "Ribbon").At(Anchor.BottomLeft, x - 142, 372)
            .Covered(picture, Ground.Kind.Lacquer).Label("", 28).Typed().Within(200).At(0, 6);
    }

    public PushButton CancelButton { get; }

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Show(BattleKind kind, Card leader)
    {
        matchingTitle.Value = (kind, RPCPc.IsPromotion()) switch
        {
            (BattleKind.FREE_MATCHI, _) => Home("MATCH_TYPE_FREE"),
            (_, true) => Home("MATCHING_TITLE_SERIES"),
            _ => Home("MATCH_TYPE_RANK"),
        };
        leaderName.Value = Array.Find(SD.sd_Leader, row => row.card_id == leader.ID)?.name ?? leader.name;
        await All(leaderCutin.Show(leader, right: true), ShowStanding(kind));
    }

    /// <param name="words">Id of the main text.</param>
    /// <param name="note">Id of the smaller text below it.</param>
    public void Say(string words, string note) => (matchingText.Value, matchingNote.Value) = (Home(words), Home(note));

    public void ShowSeconds(int seconds) => ring.Show(seconds);

    /// <summary>Makes the cloth fly aside.</summary>
    /// <param name="opponent">Null for the computer.</param>
    public void Reveal(string? opponent)
    {
        opponentName.Value = opponent ?? "Computer";
        SoundManager.PlaySE(SE.Gallop);
        _ = cloth.MoveX(cloth.Position.X + Aside, 0.6f, Ease.InOutQuad);
        _ = cloth.Turn(new(0, 0, -9), 0.6f, Ease.InOutQuad);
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
            standing.Rest().Label(Home("RANKING_SCORE_FORMAT_1", RPCPc.GetBattlePoint().Grouped()), 36);
        else
        {
            new RankMatchUI(standing.Right(110)).Initialize();
            new RankBg(standing.Rest()).Initialize();
        }
        await rankIcon.SetRankIconAsync(RPCPc.GetRank());
    }
}
