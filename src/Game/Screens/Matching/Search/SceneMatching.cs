using RoomRx;

namespace Morvesk;

/// <summary>Looks for an opponent for a ranked or a player battle. If nobody comes, the computer plays.</summary>
public sealed partial class SceneMatching : SceneBase
{
    /// <summary>Seconds until the computer takes over. With nobody else on the server, that is just long enough to read the player's rank.</summary>
    const float SearchTimeout = 30, AloneTimeout = 2;

    /// <summary>Seconds to read the opponent's name.</summary>
    const float ReadingTime = 1.6f;

    Routine? matching;

    /// <summary>When the search begins and ends, by the stage's clock. In a promotion series it has no end, unless nobody else is on the server.</summary>
    (double Begin, double End) search;

    /// <summary>An opponent was found, so the search can't be cancelled.</summary>
    bool isMatch;

    BattleSettings Settings => Stage.BattleSettings;

    /// <summary>Whether nobody else is on the server.</summary>
    bool IsAlone => DATA.MatchingResponse is { addr: "" };

    protected override async Task BeforeInitializeScreen()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        var deck = RPCDeck.GetDeckParam(Settings.deckplayer) ?? throw new Failure("SceneMatching.DECK NULL");
        try
        {
            await Stage.RPCBattle.MatchingAsync((MatchKind)Settings.battle_type, "");
        }
        catch (ReportedFailure failure) when (failure is not SceneTitleException)
        {
            // The search will notice the missing answer, and return to the menu.
        }
        preloader.Preload(deck.deckparam);
        RoomServiceManager.OpReset();
        Settings.Multi();

        var leader = Data.Card.GetCardData(deck.deckparam.general_card_id) ?? throw new Failure("SceneMatching.LEADER NULL");
        view.ShowStatus("MATCHING_SEARCH", IsAlone ? "MATCHING_ALONE" : RPCPc.IsPromotion() ? "MATCHING_NO_LIMIT" : "MATCHING_LIMIT");
        StartClock();
        await All(backdrop.Load(), view.Show(Settings.battle_type, leader));
        backdrop.Node.Show();
        SoundManager.PlayBGM(BGM.Menus);
    }

    protected override void InitializeScreen() => matching = RunGuarded(Matching);

    protected override void OnUpdate()
    {
        if (!isMatch)
            view.ShowSeconds((int)Math.Ceiling(double.IsFinite(search.End) ? Math.Max(0, search.End - Stage.Clock.Now) : Stage.Clock.Now - search.Begin));
    }

    public override async Task OnBack()
    {
        if (isMatch)
            return;
        matching?.Stop();
        RoomServiceManager.RoomServiceDisconnect();
        SoundManager.PlaySE(SE.Cancel);
        await DialogManager.SetCommonAsync("MULTI_CANCELED");
        GoToMenu();
    }

    async Task Matching()
    {
        await Until(() => !SceneManager.isLock()); // the curtain would hide the text and the cancel button
        if (DATA.MatchingResponse is { first_promotion: 1 })
            await DialogManager.SetCommonAsync("FIRST_PROMOTION");
        StartClock();
        try
        {
            if (await FindOpponent() is not { } room || !await StartAgainstPlayer(room))
                await StartAgainstComputer();
        }
        catch (ReportedFailure failure) when (failure is not SceneTitleException)
        {
            GoToMenu();
            return;
        }
        if (RPCPc.IsPromotion())
            await PlaySeriesBanner();
        preloader.KeepForNextScreen();
        SceneManager.SetScene(SceneName.SceneTips);
    }

    void StartClock()
    {
        var now = Stage.Clock.Now;
        search = (now, IsAlone ? now + AloneTimeout : RPCPc.IsPromotion() ? double.PositiveInfinity : now + SearchTimeout);
    }

    /// <returns>The room with the opponent; null if the computer has to play.</returns>
    /// <exception cref="ReportedFailure">The search has failed, and the player has been told.</exception>
    async Task<Room?> FindOpponent()
    {
        if (DATA.MatchingResponse is null)
            throw new ReportedFailure("No answer");
        if (IsAlone)
        {
            await Seconds(AloneTimeout);
            return null;
        }
        try
        {
            return await new OpponentSearch(Node, SetOpponentFound).SearchUntil(search.End);
        }
        catch (RoomTimeoutException)
        {
            return null;
        }
        catch (Failure failure) when (failure is not AwaitedRoutineEndedException)
        {
            Stage.Log.Write("room", $"no opponent: {failure.Message}");
            await DialogManager.SetCommonAsync("MULTI_ROOM_ERROR_9");
            throw new ReportedFailure("MULTI_ROOM_ERROR_9");
        }
    }

    void SetOpponentFound(bool isFound) => (isMatch, view.CancelButton.Interactable) = (isFound, !isFound);

    /// <returns>Whether the other player starts the battle too.</returns>
    async Task<bool> StartAgainstPlayer(Room room)
    {
        if (RoomServiceManager.IsMasterClient)
            RoomServiceManager.ClearCallHistory();
        view.ShowStatus("MATCHING_END", "MATCHING_BEGINS");
        view.Reveal(room.Players.FirstOrDefault(player => player.Number != room.Me)?.Name ?? "");
        try
        {
            await All(Stage.RPCBattle.BattleStart(room.Name, notifyPlayer: false), Seconds(ReadingTime));
            return true;
        }
        catch (ReportedFailure failure) when (failure.Message is RPCBattle.NoSuchRoom or RPCBattle.NoBattle)
        {
            return false;
        }
    }

    async Task StartAgainstComputer()
    {
        SetOpponentFound(true);
        RoomServiceManager.RoomServiceDisconnect();
        view.ShowStatus("MATCHING_COMPUTER", "MATCHING_BEGINS");
        view.Reveal(null);
        await Seconds(IsAlone ? SearchView.RevealTime : ReadingTime); // whoever is alone has read it already
        await Until(() => !RoomServiceManager.IsConnected);
        Settings.vsmode = BattleSettings.VS_MODE.NPC;
        await Stage.RPCBattle.SingleBattleStart(Settings.deckplayer, enemy_deck_no: 0, board_type: 0, stage_id: 0);
    }

    void GoToMenu()
    {
        RoomServiceManager.RoomServiceDisconnect();
        SceneManager.GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
    }
}
