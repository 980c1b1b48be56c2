using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk;

/// <summary>Ends the battle: tells the server, waits for the other player, and moves on.</summary>
sealed class CommandGameEnd(Node node) : BattleCommandBase(node)
{
    /// <summary>Seconds to wait for the other player to see the end.</summary>
    const float LongestWait = 90;

    /// <summary>Seconds that friends can look at the banner, unless they tap.</summary>
    const float LongestLook = 8;

    const string HasEnded = "e", Victories = "win";

    bool IsRoomMatch => BattleSettings.battle_type == BattleKind.ROOM_MATCHI;

    public override async Task LogCoroutineCommand()
    {
        PutAway();
        UnitActionPlayer.PrepareFinish(IsMine);
        var isTutorial = GameManager.IsTutorial();
        if (isTutorial)
            EndTutorial();
        else
        {
            GameManager.SetEnd(IsMine);
            if (!await Report())
            {
                LeadToBattles();
                return;
            }
        }

        if (param == ResultCode.Cheat)
        {
            RoomServiceManager.RoomServiceDisconnect();
            await Screens.Tell("BATTLE_NOGAME", message: Game(IsMine ? "CHEAT_WON" : "CHEAT_LOST"));
            LeadToBattles();
            return;
        }
        var banner = UnitActionPlayer.PlayFinish(IsMine);
        if (isTutorial)
            await banner; // no result screen follows
        await Seconds(2);
        if (isTutorial)
            GameLock.ReleaseMask(); // until now a tap on the banner would have moved a unit behind it
        if (IsRoomMatch)
            await Within(LongestLook, Run(() => Until(() => Stage.Pointer.IsDown))); // no other screen says who won
        GameUI.HideCards();
        if (IsRoomMatch)
            Screens.SetScene(SceneName.SceneMultiRoom);
        else if (!isTutorial)
            Screens.AddScene(SceneName.SceneGameResult);
    }

    void PutAway()
    {
        GameLock.SetMask();
        GameManager.RxDispose();
        Screens.RemoveOthers(SceneName.SceneGame);
        GameUI.IsMenuEnable = false;
        EmotionManager.EmotionActive(false);
        PPBonus.ReleaseView();
        ClosedPanelView.ResetView();
        BattleField.ClearRangeMark();
        UnitStatus.Reset();
        TargetUI.CloseTargetUI();
        DraggingUnit.ReleaseTapCard();
        DraggingUnit.Release();
        BattleField.ReleaseCursor();
        EmotionManager.ResetWaitEmotion();
        GameManager.TurnStop();
        GameManager.SetWinType(param);
        if (GameManager.TutorialFree())
            GameManager.TutorialFreeEnd();
    }

    void EndTutorial()
    {
        if (GameManager.Tutorial!.tutorialSkip)
            GameManager.SetEnd(true);
        RoomServiceManager.RoomServiceDisconnect();
    }

    /// <returns>Whether the battle has a result. If not, the home screen says how it ended, as soon as that is known.</returns>
    async Task<bool> Report()
    {
        if (TutorialManager.CheckFinish())
        {
            await BattleServer.TurnEndLog(GameManager.game, isLast: true);
            await WaitForOther();
        }
        var hasResult = await OnResultAsync();
        GameLock.ReleaseMask();
        if (LocalStore.IsBattle && hasResult)
            LocalStore.IsBattle = false;
        if (!IsRoomMatch || !hasResult)
            RoomServiceManager.RoomServiceDisconnect();
        return hasResult;
    }

    async Task WaitForOther()
    {
        RoomServiceManager.SetPlayerProperty(HasEnded, 1);
        if (param == ResultCode.NetworkWin)
        {
            RoomServiceManager.IsDisconnectResult = true;
            return;
        }
        Screens.Lock(true);
        try
        {
            await Within(LongestWait, Run(() => Until(() => RoomServiceManager.GetPPlayerInfos().All(player => player.IsTurnEnd))));
        }
        finally
        {
            Screens.Lock(false);
        }
    }

    async Task<bool> OnResultAsync()
    {
        var isWon = IsMine && DATA.cheat_detected == 0;
        if (isWon)
            RoomServiceManager.SetPlayerProperty(Victories, $"{RoomServiceManager.Player().Win + 1}");
        var game = GameManager.game;
        return await BattleServer.BattleResult(
            BattleOperationCore.BattleID, BattleSettings.battle_type, GameManager.GetMyLeader().GetCardData().ID, isWon ? "won" : "lose",
            BattleOperationCore.OtherPlayerUID, BattleOperationCore.Result, game.DeckHash(game.data.init), game.data.currentTurn, game.data.resultCode);
    }
}
