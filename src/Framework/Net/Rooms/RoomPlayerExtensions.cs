namespace RoomRx;

/// <summary>What the properties of a player say. Only "ready", "init" and "e" are numbers. The other player may have written anything.</summary>
public static class RoomPlayerExtensions
{
    const int MostWins = 99;

    extension(RoomPlayer player)
    {
        public string UID => player.Properties.TryGetValue(RoomTable.OwnerId, out var uid) ? uid.Text : "not set UID";

        public int Emblem => player.Read(RoomTable.Emblem, 1);
        public int Title => player.Read(RoomTable.Title, 1);

        /// <summary>The greeting that he has chosen.</summary>
        public int Message => player.Read("message", 0);

        public int Rank => player.Read(RoomTable.Rank, 1);

        /// <summary>Victories in a row, as far as they are shown.</summary>
        public int Win => Math.Clamp(player.Read("win", 0), 0, MostWins);

        public int Deck => player.Read("deck", 0);

        public bool IsReady => player.Is("ready");

        /// <summary>His battle has been set up.</summary>
        public bool IsBattleInit => player.Is("init");

        /// <summary>He has seen the end of the battle and reported it.</summary>
        public bool IsTurnEnd => player.Is("e");

        int Read(string key, int otherwise) => player.Properties.ContainsKey(key) ? player.Properties.Number(key) : otherwise;

        bool Is(string key) => player.Properties.TryGetValue(key, out var value) && value == 1;
    }
}
