namespace Morvesk;

/// <summary>Looks for an opponent for a ranked or a player battle. Nobody is out there yet, so after a while the computer takes the field.</summary>
public sealed partial class SceneMatching : SceneBase
{
    /// <summary>Long enough to read where one stands, and to change one's mind.</summary>
    const float Search = 2, Notice = 1.6f;

    Routine? matching;

    /// <summary>An opponent has been found: there is no way back.</summary>
    bool isMatch;

    BattleSettings Settings => Stage.BattleSettings;

    protected override async Task BeforeInitializeScreen()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        var deck = RPCDeck.GetDeckParam(Settings.deckplayer) ?? throw new Failure("SceneMatching.DECK NULL");
        await OrTitle(Stage.RPCBattle.MatchingAsync((MatchKind)Settings.battle_type, ""));
        RoomServiceManager.OpReset();
        Settings.Multi();

        var leader = Data.Card.GetCardData(deck.deckparam.general_card_id) ?? throw new Failure("SceneMatching.LEADER NULL");
        leaderName.Value = Array.Find(SD.sd_Leader, row => row.card_id == leader.ID)?.name ?? leader.name;
        matchingTitle.Value = (Settings.battle_type, RPCPc.IsPromotion()) switch
        {
            (BattleKind.FREE_MATCHI, _) => Home("MATCH_TYPE_FREE"),
            (_, true) => Home("MATCHING_TITLE_SERIES"),
            _ => Home("MATCH_TYPE_RANK"),
        };
        matchingText.Value = Home("MATCHING_SEARCH");
        await All(ground.Load(), leaderCutin.Show(leader, right: true), ShowStanding());
        ground.Node.Show();
        SoundManager.PlayBGM(BGM.Menus);
    }

    protected override void InitializeScreen() => matching = Launch(Matching);

    public override async Task OnBack()
    {
        if (isMatch)
            return;
        matching?.Stop();
        RoomServiceManager.RoomServiceDisconnect();
        SoundManager.PlaySE(SE.Cancel);
        await DialogManager.SetCommonAsync("MULTI_CANCELED");
        SceneManager.GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
    }

    async Task Matching()
    {
        await Until(() => !SceneManager.isLock()); // nobody can read behind the curtain, or go back
        if (DATA.MatchingResponse is { first_promotion: 1 })
            await DialogManager.SetCommonAsync("FIRST_PROMOTION");
        await Seconds(Search);

        (isMatch, cancelButton.Interactable) = (true, false);
        matchingText.Value = Home("MATCHING_COMPUTER");
        await Seconds(Notice);
        Settings.vsmode = BattleSettings.VS_MODE.NPC;
        await OrTitle(Stage.RPCBattle.SingleBattleStart(Settings.deckplayer, enemy_deck_no: 0, board_type: 0, stage_id: 0));
        if (RPCPc.IsPromotion())
            await PlayPromotion();
        SceneManager.SetScene(SceneName.SceneTips);
    }
}
