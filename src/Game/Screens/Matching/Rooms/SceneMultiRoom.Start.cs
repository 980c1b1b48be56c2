using RoomRx;

namespace Morvesk;

// How a battle begins: the host asks, the guest accepts, and both fetch the battle from the server.
partial class SceneMultiRoom
{
    const int StartEvent = 1, Request = 1, Acceptance = 2;

    /// <summary>Seconds to wait for the other player's answer.</summary>
    const float AnswerTimeout = 3;

    /// <summary>Seconds until the host asks again. After <see cref="AnswerTimeout"/> the host can cancel, since some guests never answer.</summary>
    const float RequestInterval = 5;

    bool isGameStart;

    /// <summary>When the host may ask again, in real rather than game time.</summary>
    double nextStartRequestTime;

    Routine? retry;
    Routine? inputBlock;

    bool AreBothReady => isRoomReady && RoomServiceManager.GetPPlayerInfos().All(player => player.IsReady);

    void RequestStartIfReady()
    {
        if (!isMaster || isGameStart || !AreBothReady)
            return;
        if (Stage.Clock.RealNow < nextStartRequestTime)
        {
            if (retry is null or { IsDone: true })
                retry = Run(RetryRequest);
            return;
        }
        nextStartRequestTime = Stage.Clock.RealNow + RequestInterval;
        BlockInput(AnswerTimeout);
        RoomServiceManager.ClearCallHistory(); // whoever is cut off from now on would hear the last battle again in the next one
        RoomServiceManager.SendEventToAll(StartEvent, Request);
    }

    async Task RetryRequest()
    {
        await Until(() => Stage.Clock.RealNow >= nextStartRequestTime);
        RequestStartIfReady();
    }

    /// <summary>Anybody can send a start event, so the sender is checked.</summary>
    void HandleStartEvent(RoomEvent roomEvent)
    {
        if (roomEvent.code != StartEvent || isGameStart || !AreBothReady)
            return;
        var isFromHost = RoomServiceManager.GetPPlayerInfos().Any(player => player.Number == roomEvent.sender && player.UID == RoomServiceManager.room.Owner);
        switch (roomEvent.content)
        {
            case Request when isFromHost && !isMaster:
                BlockInput(AnswerTimeout);
                RoomServiceManager.SendEventToAll(StartEvent, Acceptance);
                break;
            case Acceptance when !isFromHost:
                isGameStart = true;
                RunGuarded(StartBattle);
                break;
        }
    }

    async Task StartBattle()
    {
        UnblockInput();
        leftDispose?.Dispose();
        RoomServiceManager.OpReset(); // not earlier: whoever was cut off in the room has heard the last battle again
        try
        {
            await Stage.RPCBattle.BattleStart(RoomServiceManager.room!.Name);
        }
        catch (ReportedFailure failure) when (failure is not SceneTitleException)
        {
            isGameStart = false;
            if (RoomServiceManager.room is null)
            {
                await Close("MULTI_ROOM_ERROR_5");
                return;
            }
            WatchForRemoval();
            SetReady(false);
            return;
        }
        isChangedScene = true;
        // Clear the greeting for the time after the battle.
        Settings.roomemotion = -1;
        RoomServiceManager.SetPlayerProperty(Greeting, $"{Settings.roomemotion}");
        preloader.KeepForNextScreen();
        SceneManager.SetScene(SceneName.SceneTips);
    }

    /// <summary>Blocks all taps for a while.</summary>
    void BlockInput(float seconds)
    {
        inputBlock?.Stop();
        SceneManager.AddSceneMaskOn();
        inputBlock = Run(async () =>
        {
            await RealSeconds(seconds);
            SceneManager.AddSceneMaskOff();
        });
    }

    void UnblockInput()
    {
        inputBlock?.Stop();
        SceneManager.AddSceneMaskOff();
    }
}
