using RoomRx;

namespace Morvesk;

partial class BattleSettings
{
    /// <summary>How the player enters the rooms that the server has named when he last asked for a match. He greets nobody yet.</summary>
    public RoomServiceSetting CreateRoomServiceSetting()
    {
        roomemotion = -1;
        var (uid, match, player) = (stage.DATA.common!.uid, stage.DATA.MatchingResponse!, stage.RPCPc.GetPC());
        return new()
        {
            serverUrl = match.addr,
            userId = uid,
            userName = stage.DATA.pc!.name,
            authValues = { ["username"] = uid, ["token"] = match.custom_auth_pass },
            playerValues =
            {
                ["deck"] = "0",
                [RoomTable.OwnerId] = uid,
                [RoomTable.Emblem] = $"{player.emblem.Value}",
                [RoomTable.Title] = $"{player.title.Value}",
                ["message"] = $"{roomemotion}",
            },
        };
    }
}
