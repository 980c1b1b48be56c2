namespace Morvesk;

/// <summary>The summary before a battle: deck, opponent and field.</summary>
public sealed partial class SceneSelectBoardConfirm : SceneBase
{
    /// <summary>Height of the window without opponent and field.</summary>
    const float LowHeight = 690;

    DeckInformationParam deckParam = null!;

    BattleSettings Settings => Stage.BattleSettings;

    protected override async Task BeforeInitializeScreen()
    {
        deckParam = RPCDeck.GetDeckParam(Settings.deckplayer) ?? throw new Failure("SceneSelectBoardConfirm.DECK NULL");
        deckText.Value = deckParam.deckname.Value;
        var figures = new List<Task> { Show(ownLeader, deckParam.deckparam.general_card_id, right: true), sleeveImage.Load(deckParam.sleeveid.Value) };
        if (Settings.battle_type == BattleKind.FREE)
            figures.Add(ShowOpponent());
        else
        {
            // The opponent isn't known yet, so the player's own deck fills that space.
            deck.MoveTo(stage);
            (deck.Anchor, deck.Pivot, deck.Position, deck.Scale) = (Anchor.Middle, new(0.5f), new(136, 10), new(1.5f));
            (other.Active, otherRibbon.Active, menu.Active) = (false, false, false);
            window.Height = LowHeight;
        }
        await All(figures);
    }

    /// <summary>The halves slide together, and the seal drops where they meet.</summary>
    protected override void InitializeScreen()
    {
        own.Position = new(-StageWidth / 2, 0);
        other.Position = new(StageWidth / 2, 0);
        seal.Scale = new(0);
        own.MoveX(0, 0.28f, Ease.OutCubic);
        other.MoveX(0, 0.28f, Ease.OutCubic);
        Launch(async () =>
        {
            await Seconds(0.3f);
            seal.Scale = new(1.8f);
            await seal.Grow(1, 0.14f, Ease.InCubic);
        });
    }

    void ShowDeck()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneDeckCardList, deckParam.deckparam);
    }

    async Task Begin()
    {
        SoundManager.PlaySE(SE.ToBattle);
        if (Settings.battle_type is BattleKind.FREE_MATCHI or BattleKind.RANK_MATCHI)
        {
            SceneManager.SetScene(SceneName.SceneMatching);
        }
        else if (Settings.battle_type == BattleKind.FREE && Settings.IsSolo())
        {
            await Stage.RPCBattle.SingleBattleStart(Settings.deckplayer, Settings.deckenemy, Settings.boardType, Settings.StageID!.Value);
            SceneManager.SetScene(SceneName.SceneTips);
        }
    }

    async Task ShowOpponent()
    {
        var stage = Array.Find(SD.sd_Stage, stage => stage.ID == Settings.StageID!.Value) ?? throw new Failure("SceneSelectBoardConfirm.STAGE NULL");
        (enemyText.Value, stageText.Value) = (Settings.enemyname, stage.name);
        var (size, picture) = Settings.boardType switch
        {
            3 => ("BOARD_SIZE_S", "field-small"),
            4 => ("BOARD_SIZE_M", "field-medium"),
            _ => ("BOARD_SIZE_L", "field-large"),
        };
        boardSizeText.Value = Home(size);
        await Show(otherLeader, Settings.enemyleaderid, right: false);
        await All<bool>(boardImage.Load("", picture), stageImage.Load(stage.AssetBundle(), stage.AssetLarge()));
    }

    async Task Show(LivingCutin place, int cardid, bool right)
    {
        if (Data.Card.GetCardData(cardid) is { } card)
            await place.Show(card, right);
    }
}
