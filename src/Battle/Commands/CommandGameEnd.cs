using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk;

/// <summary>Ends the battle: tells the server, waits for the other player, and moves on.</summary>
sealed class CommandGameEnd(Node node) : BattleCommandBase(node)
{
    /// <summary>Seconds to wait for the other player to see the end.</summary>
    const float MaxWaitSeconds = 90;

    /// <summary>Seconds that friends can look at the banner, unless they tap.</summary>
    const float MaxBannerSeconds = 8;

    const string EndedKey = "e", WinsKey = "win";

    bool IsRoomMatch => BattleSettings.battle_type == BattleKind.ROOM_MATCHI;

    public override async Task LogCoroutineCommand()
    {
        StopBattle();
        UnitActionPlayer.PrepareFinish(IsMine);
        var isTutorial = GameManager.IsTutorial();
        if (isTutorial)
            EndTutorial();
        else
        {
            GameManager.SetEnd(IsMine);
            if (!await Report())
            {
                ReturnToBattleMenu();
                return;
            }
        }

        if (param == ResultCode.Cheat)
        {
            RoomServiceManager.RoomServiceDisconnect();
            await Screens.ShowNotice("BATTLE_NOGAME", message: GetGameText(IsMine ? "CHEAT_WON" : "CHEAT_LOST"));
            ReturnToBattleMenu();
            return;
        }
        var banner = UnitActionPlayer.PlayFinish(IsMine);
        if (isTutorial)
            await banner; // no result screen follows
        await Seconds(2);
        if (isTutorial)
            GameLock.ReleaseMask(); // until now a tap on the banner would have moved a unit behind it
        if (IsRoomMatch)
            await Within(MaxBannerSeconds, Run(() => Until(() => Stage.Pointer.IsDown))); // no other screen says who won
        GameUI.HideCards();
        if (IsRoomMatch)
            Screens.SetScene(SceneName.SceneMultiRoom);
        else if (!isTutorial)
            Screens.AddScene(SceneName.SceneGameResult);
    }

    void StopBattle()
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
            await WaitForOpponent();
        }
        var hasResult = await OnResultAsync();
        GameLock.ReleaseMask();
        if (LocalStore.IsBattle && hasResult)
            LocalStore.IsBattle = false;
        if (!IsRoomMatch || !hasResult)
            RoomServiceManager.RoomServiceDisconnect();
        return hasResult;
    }

    async Task WaitForOpponent()
    {
        RoomServiceManager.SetPlayerProperty(EndedKey, 1);
        if (param == ResultCode.NetworkWin)
        {
            RoomServiceManager.IsDisconnectResult = IsMine;
            return;
        }
        Screens.SetLocked(true);
        try
        {
            await Within(MaxWaitSeconds, Run(() => Until(() => RoomServiceManager.GetPPlayerInfos().All(HasEnded))));
        }
        finally
        {
            Screens.SetLocked(false);
        }
    }

    /// <summary>Whoever was cut off at the end may find the friend back in the room already, where nobody is ready at first.</summary>
    bool HasEnded(RoomPlayer player) => player.IsTurnEnd || IsRoomMatch && !player.IsReady;

    async Task<bool> OnResultAsync()
    {
        var isWon = IsMine && DATA.cheat_detected == 0;
        if (isWon)
            RoomServiceManager.SetPlayerProperty(WinsKey, $"{RoomServiceManager.Player().Win + 1}");
        var game = GameManager.game;
        return await BattleServer.BattleResult(
            BattleOperationCore.BattleID, BattleSettings.battle_type, GameManager.GetMyLeader().GetCardData().ID, isWon ? "won" : "lose",
            BattleOperationCore.OtherPlayerUID, BattleOperationCore.Result, game.DeckHash(game.data.init), game.data.currentTurn, game.data.resultCode);
    }
}
