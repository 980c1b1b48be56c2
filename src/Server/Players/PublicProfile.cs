using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>The public profile of a player.</summary>
sealed record PublicProfile(string Uid, string Name, int Emblem, int Title, int Rank, int LastSeen)
{
    public static PublicProfile Of(Player player) => new(player.Uid, player.Name, player.Emblem, player.Title, player.Rank, player.LastSeen);

    public static PublicProfile? Find(SqliteConnection db, string uid) => !long.TryParse(uid, NumberStyles.None, CultureInfo.InvariantCulture, out var id)
        ? null
        : db.Query(row => new PublicProfile($"{id}", row.GetString(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4)),
            $"SELECT name, emblem, title, rank, last_seen FROM face WHERE player = {id}").FirstOrDefault();
}
