namespace RoomRx;

/// <summary>Reads the properties of a player. Only "ready", "init" and "e" are numbers. The other player's may contain anything.</summary>
public static class RoomPlayerExtensions
{
    const int MaxWins = 99;

    extension(RoomPlayer player)
    {
        public string UID => player.Properties.TryGetValue(RoomProperties.PlayerUid, out var uid) ? uid.Text : "not set UID";

        public int Emblem => player.Read(RoomProperties.Emblem, 1);
        public int Title => player.Read(RoomProperties.Title, 1);

        /// <summary>The greeting that the player has chosen.</summary>
        public int Message => player.Read("message", 0);

        public int Rank => player.Read(RoomProperties.Rank, 1);

        /// <summary>Victories in this room, up to the highest number that is shown.</summary>
        public int Win => Math.Clamp(player.Read("win", 0), 0, MaxWins);

        public int Deck => player.Read("deck", 0);

        public bool IsReady => player.IsSet("ready");

        /// <summary>Whether the player's battle has been set up.</summary>
        public bool IsBattleInit => player.IsSet("init");

        /// <summary>Whether the player has seen the end of the battle and reported it.</summary>
        public bool IsTurnEnd => player.IsSet("e");

        int Read(string key, int defaultValue) => player.Properties.ContainsKey(key) ? player.Properties.GetNumber(key) : defaultValue;

        bool IsSet(string key) => player.Properties.TryGetValue(key, out var value) && value == 1;
    }
}
