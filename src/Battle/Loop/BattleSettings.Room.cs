using RoomRx;

namespace Morvesk;

partial class BattleSettings
{
    /// <summary>The settings for the rooms that the server named at the last request for a match, without a greeting yet.</summary>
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
                [RoomProperties.PlayerUid] = uid,
                [RoomProperties.Emblem] = $"{player.emblem.Value}",
                [RoomProperties.Title] = $"{player.title.Value}",
                ["message"] = $"{roomemotion}",
            },
        };
    }
}
