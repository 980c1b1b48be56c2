namespace Morvesk;

/// <summary>The summary before a battle: deck, opponent and field.</summary>
public sealed partial class SceneSelectBoardConfirm : SceneBase
{
    /// <summary>Height of the window without opponent and field.</summary>
    const float CompactHeight = 690;

    DeckInformationParam deckParam = null!;

    BattleSettings Settings => Stage.BattleSettings;

    protected override async Task BeforeInitializeScreen()
    {
        deckParam = RPCDeck.GetDeckParam(Settings.deckplayer) ?? throw new Failure("SceneSelectBoardConfirm.DECK NULL");
        deckText.Value = deckParam.deckname.Value;
        var loading = new List<Task> { Show(ownLeader, deckParam.deckparam.general_card_id, facesRight: true), sleeveImage.Load(deckParam.sleeveid.Value) };
        if (Settings.battle_type == BattleKind.FREE)
            loading.Add(ShowOpponent());
        else
        {
            // The opponent isn't known yet, so the player's own deck fills that space.
            deck.SetParent(stage);
            (deck.Anchor, deck.Pivot, deck.Position, deck.Scale) = (Anchor.Middle, new(0.5f), new(136, 10), new(1.5f));
            (enemyHalf.Active, enemyRibbon.Active, menu.Active) = (false, false, false);
            window.Height = CompactHeight;
        }
        await All(loading);
    }

    /// <summary>The halves slide together, and the seal drops where they meet.</summary>
    protected override void InitializeScreen()
    {
        ownHalf.Position = new(-StageWidth / 2, 0);
        enemyHalf.Position = new(StageWidth / 2, 0);
        seal.Scale = new(0);
        ownHalf.MoveX(0, 0.28f, Ease.OutCubic);
        enemyHalf.MoveX(0, 0.28f, Ease.OutCubic);
        RunGuarded(async () =>
        {
            await Seconds(0.3f);
            seal.Scale = new(1.8f);
            await seal.ScaleTo(1, 0.14f, Ease.InCubic);
        });
    }

    void OpenDeckCardList()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneDeckCardList, deckParam.deckparam);
    }

    async Task StartBattleOrSearch()
    {
        SoundManager.PlaySE(SE.SpecialAccept);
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
        boardSizeText.Value = GetHomeText(size);
        await Show(enemyLeader, Settings.enemyleaderid, facesRight: false);
        await All<bool>(boardImage.Load("", picture), stageImage.Load(stage.AssetBundle(), stage.AssetLarge()));
    }

    async Task Show(AnimatedCutin leader, int cardid, bool facesRight)
    {
        if (Data.Card.GetCardData(cardid) is { } card)
            await leader.Show(card, facesRight);
    }
}
