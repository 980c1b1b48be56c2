using RoomRx;

namespace Morvesk;

/// <summary>Looks for a human opponent: first in the rooms that the server has named, then by waiting in a room of its own.</summary>
/// <param name="onOpponentChanged">Called with true when an opponent comes, and with false when they leave.</param>
sealed class OpponentSearch(Node node, Action<bool> onOpponentChanged) : GameComponent(node)
{
    BattleSettings Settings => Stage.BattleSettings;

    bool HasOpponent => RoomServiceManager.GetPPlayerInfos().Count > 1;

    /// <returns>The room, once both players are ready.</returns>
    /// <exception cref="RoomTimeoutException">Nobody came.</exception>
    /// <param name="end">When to stop waiting, by the game's clock.</param>
    public async Task<Room> SearchUntil(double end)
    {
        var setting = Settings.CreateRoomServiceSetting();
        (setting.playerValues["deck"], setting.playerValues["ready"]) = ($"{Settings.deckplayer}", "0");
        RoomServiceManager.SetRoomServiceSetting(setting);
        await RoomServiceManager.ConnectAsync();
        foreach (var name in DATA.MatchingResponse!.room_name)
        {
            if (await Join(name) is { } room)
                return room;
        }
        return await WaitInOwnRoom(end);
    }

    async Task<Room?> Join(string name)
    {
        try
        {
            return await WaitForStart(await RoomServiceManager.ObservableJoinRoom(name));
        }
        catch (Failure failure) when (failure is RoomJoinException or RoomTimeoutException)
        {
            Stage.Log.Write("room", $"not with them: {failure.Message}");
            if (RoomServiceManager.room is not null)
                await RoomServiceManager.LeaveRoom();
            onOpponentChanged(false);
            return null;
        }
    }

    async Task<Room> WaitInOwnRoom(double end)
    {
        await RoomServiceManager.ObservableCreateRoom(new()
        {
            ["battle_type"] = (int)Settings.battle_type,
            ["o"] = DATA.common!.uid,
            ["url"] = DefineURL.GAMESERVER_URL,
        });
        // The relay may have sent somebody already. Anyone who arrives in time is kept, even if the time then runs out.
        await Until(() => HasOpponent || RoomServiceManager.room is null || Stage.Clock.Now >= end);
        if (RoomServiceManager.room is not { } room)
            throw new ConnectRoomServiceException("The room is gone.");
        if (!HasOpponent)
            throw new RoomTimeoutException("Waiting for an opponent");
        return await WaitForStart(room);
    }

    async Task<Room> WaitForStart(Room room)
    {
        onOpponentChanged(true);
        await RoomServiceManager.SyncronizeGameStartAsync();
        return HasOpponent ? room : throw new RoomTimeoutException("Beginning with somebody who has left");
    }
}
