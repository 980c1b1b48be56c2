namespace RoomRx;

/// <summary>Reads the properties of a player. Only "ready", "init" and "e" are numbers. The other player's may contain anything.</summary>
public static class RoomPlayerExtensions
{
    const int MostWins = 99;

    extension(RoomPlayer player)
    {
        public string UID => player.Properties.TryGetValue(RoomTable.OwnerId, out var uid) ? uid.Text : "not set UID";

        public int Emblem => player.Read(RoomTable.Emblem, 1);
        public int Title => player.Read(RoomTable.Title, 1);

        /// <summary>The greeting that the player has chosen.</summary>
        public int Message => player.Read("message", 0);

        public int Rank => player.Read(RoomTable.Rank, 1);

        /// <summary>Victories in a row, up to the highest number that is shown.</summary>
        public int Win => Math.Clamp(player.Read("win", 0), 0, MostWins);

        public int Deck => player.Read("deck", 0);

        public bool IsReady => player.Is("ready");

        /// <summary>Whether the player's battle has been set up.</summary>
        public bool IsBattleInit => player.Is("init");

        /// <summary>Whether the player has seen the end of the battle and reported it.</summary>
        public bool IsTurnEnd => player.Is("e");

        int Read(string key, int otherwise) => player.Properties.ContainsKey(key) ? player.Properties.Number(key) : otherwise;

        bool Is(string key) => player.Properties.TryGetValue(key, out var value) && value == 1;
    }
}
