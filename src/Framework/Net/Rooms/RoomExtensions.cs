namespace RoomRx;

/// <summary>Reads the properties of a room, even if there is no room.</summary>
public static class RoomExtensions
{
    extension(Room? room)
    {
        public int BattleType => room.Read("battle_type");
        public int Board => room.Read("board");
        public int Stage => room.Read("stage");

        /// <summary>The uid of the player who opened the room.</summary>
        public string Owner => room is not null && room.Properties.TryGetValue("o", out var uid) ? uid.Text : "AI";

        int Read(string key) => room?.Properties.GetNumber(key) ?? 0;
    }
}
