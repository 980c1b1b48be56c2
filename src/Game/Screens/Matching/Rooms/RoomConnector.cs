using RoomRx;

namespace Morvesk;

/// <summary>Creates a room for friends, or joins the one that the server has just named, and opens its screen.</summary>
sealed class RoomConnector(Node node) : GameComponent(node)
{
    const float Timeout = 10;

    BattleSettings Settings => Stage.BattleSettings;

    /// <param name="from">The calling screen. It also tells the room's screen that the room is new.</param>
    public async Task CreateRoomAsync(string from)
    {
        Settings.boardType = BattleSettings.LargeBoardType;
        var properties = new RoomProperties
        {
            ["board"] = Settings.boardType,
            ["battle_type"] = (int)Settings.battle_type,
            ["stage"] = Settings.StageID!.Value,
            ["o"] = DATA.common!.uid,
            ["url"] = DefineURL.GAMESERVER_URL,
        };
        RoomServiceManager.SetRoomServiceSetting(PrepareSetting());
        try
        {
            await Enter(() => RoomServiceManager.CreateRoomAsync(properties));
        }
        catch (Failure failure) when (failure is not AwaitedRoutineEndedException)
        {
            Stage.Log.Write("room", $"not opened: {failure.Message}");
            await DialogManager.SetCommonAsync("MULTI_ROOM_ERROR_1");
            SceneManager.GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
            return;
        }
        SceneManager.SetScene(SceneName.SceneMultiRoom, from);
    }

    /// <param name="onFailure">Called if the player can't join. Without it, they stay on the current screen.</param>
    public async Task RoomJoinAsync(Action? onFailure = null)
    {
        var setting = PrepareSetting();
        setting.roomId = DATA.MatchingResponse!.room_name.FirstOrDefault("");
        RoomServiceManager.SetRoomServiceSetting(setting);
        try
        {
            await Enter(RoomServiceManager.JoinRoomAsync);
        }
        catch (Failure failure) when (failure is not AwaitedRoutineEndedException)
        {
            Stage.Log.Write("room", $"not entered: {failure.Message}");
            await DialogManager.SetCommonAsync(failure is RoomJoinException { code: RoomRefusal.Full } ? "MULTI_ROOM_ERROR_3" : "MULTI_ROOM_ERROR_8");
            onFailure?.Invoke();
            return;
        }
        SceneManager.SetScene(SceneName.SceneMultiRoom);
    }

    /// <summary>Each room starts without a deck, and without the last battle's state.</summary>
    RoomServiceSetting PrepareSetting()
    {
        Settings.deckplayer = 0;
        RoomServiceManager.IsDisconnectResult = false;
        var setting = Settings.CreateRoomServiceSetting();
        setting.playerValues["rank"] = $"{RPCPc.GetRank()}";
        return setting;
    }

    /// <summary>Gives up if the room doesn't open in time.</summary>
    async Task Enter(Func<Task> connect)
    {
        var screens = SceneManager; // no longer found once the game is closed
        screens.NetworkMaskOn();
        try
        {
            var entering = Run(connect);
            if (await Within(Timeout, entering))
                return;
            entering.Stop();
            throw new RoomTimeoutException("Entering a room");
        }
        catch (Failure)
        {
            RoomServiceManager.RoomServiceDisconnect();
            throw;
        }
        finally
        {
            screens.NetworkMaskOff();
        }
    }
}
