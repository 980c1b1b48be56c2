using RoomRx;

namespace Morvesk;

/// <summary>The two ways into a room of friends, once the server has answered: into a new one, or into the one that it has named.</summary>
sealed class RoomDoor(Node node) : GameComponent(node)
{
    const float Patience = 10;

    BattleSettings Settings => Stage.BattleSettings;

    /// <param name="from">The screen that asks. To the room's screen it is the sign that the room is new.</param>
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

    /// <param name="failed">Where the player goes who is not let in. He stays where he is if there is none.</param>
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

    /// <summary>Each room begins without a deck, and knows nothing of the last battle.</summary>
    RoomServiceSetting Setting()
    {
        Settings.deckplayer = 0;
        RoomServiceManager.IsDisconnectResult = false;
        var setting = Settings.CreateRoomServiceSetting();
        setting.playerValues["rank"] = $"{RPCPc.GetRank()}";
        return setting;
    }

    /// <summary>A room that opens too late must not keep the player.</summary>
    async Task Enter(Func<Task> way)
    {
        var screens = SceneManager; // gone before the end when the game is closed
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
