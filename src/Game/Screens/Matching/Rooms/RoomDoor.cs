using RoomRx;

namespace Morvesk;

/// <summary>Creates a room for friends, or joins the one that the server has just named.</summary>
sealed class RoomDoor(Node node) : GameComponent(node)
{
    const float Patience = 10;

    BattleSettings Settings => Stage.BattleSettings;

    /// <param name="from">The calling screen. It also tells the room's screen that the room is new.</param>
    public async Task CreateRoomAsync(string from)
    {
        Settings.boardType = BattleSettings.LargeBoard;
        var table = new RoomTable
        {
            ["board"] = Settings.boardType,
            ["battle_type"] = (int)Settings.battle_type,
            ["stage"] = Settings.StageID!.Value,
            ["o"] = DATA.common!.uid,
            ["url"] = DefineURL.GAMESERVER_URL,
        };
        RoomServiceManager.SetRoomServiceSetting(Setting());
        try
        {
            await Enter(() => RoomServiceManager.CreateRoomAsync(table));
        }
        catch (Failure failure) when (failure is not Abandoned)
        {
            Stage.Log.Write("room", $"not opened: {failure.Message}");
            await DialogManager.SetCommonAsync("MULTI_ROOM_ERROR_1");
            SceneManager.GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
            return;
        }
        SceneManager.SetScene(SceneName.SceneMultiRoom, from);
    }

    /// <param name="failed">Called if the player can't join. Without it, they stay on the current screen.</param>
    public async Task RoomJoinAsync(Action? failed = null)
    {
        var setting = Setting();
        setting.roomId = DATA.MatchingResponse!.room_name.FirstOrDefault("");
        RoomServiceManager.SetRoomServiceSetting(setting);
        try
        {
            await Enter(RoomServiceManager.JoinRoomAsync);
        }
        catch (Failure failure) when (failure is not Abandoned)
        {
            Stage.Log.Write("room", $"not entered: {failure.Message}");
            await DialogManager.SetCommonAsync(failure is RoomJoinException { code: RoomRefusal.Full } ? "MULTI_ROOM_ERROR_3" : "MULTI_ROOM_ERROR_8");
            failed?.Invoke();
            return;
        }
        SceneManager.SetScene(SceneName.SceneMultiRoom);
    }

    /// <summary>Each room starts without a deck, and without the last battle's state.</summary>
    RoomServiceSetting Setting()
    {
        Settings.deckplayer = 0;
        RoomServiceManager.IsDisconnectResult = false;
        var setting = Settings.CreateRoomServiceSetting();
        setting.playerValues["rank"] = $"{RPCPc.GetRank()}";
        return setting;
    }

    /// <summary>Gives up if the room doesn't open in time.</summary>
    async Task Enter(Func<Task> way)
    {
        var screens = SceneManager; // no longer found once the game is closed
        screens.NetworkMaskOn();
        try
        {
            var entering = Run(way);
            if (await Within(Patience, entering))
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
