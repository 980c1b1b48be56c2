namespace Morvesk;

/// <summary>A player in a room: who they are, what they say, and whether they are ready.</summary>
public sealed partial class RoomInfomation : GameComponent
{
    (int Emblem, int Title, int Rank) shown;
    int messageId = -1;

    /// <param name="is_owner">Whether this player created the room.</param>
    public void UpdateRoomOwner(bool is_owner) => ownerImage.Node.Active = is_owner;

    public void UpdatePlayerPanel(bool active) => playerPanel.Active = active;

    public void UpdateName(string name) => playerName.Value = name;

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task UpdateHonoursAsync(int emblemid, int titleid, int rankid)
    {
        // The same values may arrive repeatedly.
        if (shown == (emblemid, titleid, rankid))
            return;
        shown = (emblemid, titleid, rankid);
        rank.Value = RPCPc.GetRankTable(rankid)?.name ?? "";
        await All<bool>(emblem.SetEmblemAsync(emblemid), title.SetTitleAsync(titleid), rankIcon.SetRankIconAsync(rankid));
    }

    public void SetWinCount(int count) => win.Value = GetHomeText("ROOM_WIN_COUNT", count);

    /// <param name="id">−1 for no greeting.</param>
    public void UpdateMessage(int id)
    {
        if (messageId == id)
            return;
        messageId = id;
        message.Value = Stage.BattleSettings.GetRoomEmotionMessage(id);
        balloon.Active = message.Value.Length > 0;
        balloon.Scale = new(0);
        _ = balloon.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    /// <param name="isroomready">Whether both players are in the room.</param>
    public void UpdateStatus(bool isready, bool isroomready)
    {
        status.Value = GetHomeText((isroomready, isready) switch
        {
            (false, _) => "ROOM_WAITING_PLAYER",
            (_, true) => "ROOM_READY",
            _ => "ROOM_IN_PREPARATION",
        });
        lantern.Tint = isroomready && isready ? Color.White : UnlitTint;
    }
}
