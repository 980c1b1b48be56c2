using RoomRx;

namespace Morvesk;

// How a battle begins: the host asks, the guest accepts, and both fetch the battle from the server.
partial class SceneMultiRoom
{
    const int StartEvent = 1, Request = 1, Acceptance = 2;

    /// <summary>Seconds to wait for the other player's answer.</summary>
    const float StartPatience = 3;

    /// <summary>Seconds until the host asks again. After <see cref="StartPatience"/> the host can cancel, since some guests never answer.</summary>
    const float BetweenRequests = 5;

    bool isGameStart;
    double nextRequest;
    Routine? askingAgain;
    Routine? holding;

    bool AreReady => isRoomReady && RoomServiceManager.GetPPlayerInfos().All(player => player.IsReady);

    void BeginWhenReady()
    {
        if (!isMaster || isGameStart || !AreReady)
            return;
        if (Stage.Clock.RealNow < nextRequest)
        {
            if (askingAgain is null or { IsDone: true })
                askingAgain = Run(AskAgain);
            return;
        }
        nextRequest = Stage.Clock.RealNow + BetweenRequests;
        Hold(StartPatience);
        RoomServiceManager.RaiseEvent(StartEvent, Request);
    }

    async Task AskAgain()
    {
        await Until(() => Stage.Clock.RealNow >= nextRequest);
        BeginWhenReady();
    }

    /// <summary>Anybody can send a start event, so the sender is checked.</summary>
    void Shake(RoomEvent raised)
    {
        if (raised.code != StartEvent || isGameStart || !AreReady)
            return;
        var isFromHost = RoomServiceManager.GetPPlayerInfos().Any(player => player.Number == raised.sender && player.UID == RoomServiceManager.room.Owner);
        switch (raised.content)
        {
            case Request when isFromHost && !isMaster:
                Hold(StartPatience);
                RoomServiceManager.RaiseEvent(StartEvent, Acceptance);
                break;
            case Acceptance when !isFromHost:
                isGameStart = true;
                Launch(Begin);
                break;
        }
    }

    async Task Begin()
    {
        Release();
        leftDispose?.Dispose();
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
            WatchDoor();
            SetReady(false);
            return;
        }
        isChangedScene = true;
        // Clear the greeting for the time after the battle.
        Settings.roomemotion = -1;
        RoomServiceManager.SetPlayerProperty(Greeting, $"{Settings.roomemotion}");
        baggage.ComeAlong();
        SceneManager.SetScene(SceneName.SceneTips);
    }

    /// <summary>Blocks all taps for a while.</summary>
    void Hold(float seconds)
    {
        holding?.Stop();
        SceneManager.AddSceneMaskOn();
        holding = Run(async () =>
        {
            await RealSeconds(seconds);
            SceneManager.AddSceneMaskOff();
        });
    }

    void Release()
    {
        holding?.Stop();
        SceneManager.AddSceneMaskOff();
    }
}
