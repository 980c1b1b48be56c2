namespace Morvesk;

/// <summary>One player of a room: who he is, what he says, and whether he is ready.</summary>
public sealed partial class RoomInfomation : GameComponent
{
    (int Emblem, int Title, int Rank) shown;
    int messageId = -1;

    /// <param name="is_owner">Whether he has created the room.</param>
    public void UpdateRoomOwner(bool is_owner) => ownerImage.Node.Active = is_owner;

    public void UpdatePlayerPanel(bool active) => playerPanel.Active = active;

    public void UpdateName(string name) => playerName.Value = name;

    /// <summary>Ends when his pictures are there.</summary>
    public async Task UpdateHonoursAsync(int emblemid, int titleid, int rankid)
    {
        // He may tell the same again and again.
        if (shown == (emblemid, titleid, rankid))
            return;
        shown = (emblemid, titleid, rankid);
        rank.Value = RPCPc.GetRankTable(rankid)?.name ?? "";
        await All<bool>(emblem.SetEmblemAsync(emblemid), title.SetTitleAsync(titleid), rankIcon.SetRankIconAsync(rankid));
    }

    public void SetWinCount(int count) => win.Value = Home("ROOM_WIN_COUNT", count);

    /// <param name="id">−1 for no greeting.</param>
    public void UpdateMessage(int id)
    {
        if (messageId == id)
            return;
        messageId = id;
        message.Value = Stage.BattleSettings.GetRoomEmotionMessage(id);
        balloon.Active = message.Value.Length > 0;
        balloon.Scale = new(0);
        _ = balloon.Grow(1, 0.2f, Ease.OutBack);
    }

    /// <param name="isroomready">Whether both players are in the room.</param>
    public void UpdateStatus(bool isready, bool isroomready)
    {
        status.Value = Home((isroomready, isready) switch
        {
            (false, _) => "ROOM_WAITING_PLAYER",
            (_, true) => "ROOM_READY",
            _ => "ROOM_IN_PREPARATION",
        });
        lantern.Tint = isroomready && isready ? Color.White : Unlit;
    }
}
