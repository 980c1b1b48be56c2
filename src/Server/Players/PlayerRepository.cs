using System.Globalization;
using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>Loads and saves players, within one transaction.</summary>
sealed class PlayerRepository(SqliteConnection db, RankTable[] ranks)
{
    readonly PublicProfiles profiles = new(db, ranks);

    public Player? Find(string uid) => long.TryParse(uid, NumberStyles.None, CultureInfo.InvariantCulture, out var id)
        ? Read($"SELECT id, record FROM player WHERE id = {id}")
        : null;

    public Player? FindBySession(string session) => Read(
        $"""
        SELECT player.id, record
        FROM session JOIN device ON device.id = session.device JOIN player ON player.id = device.player
        WHERE session.id = {session}
        """);

    public void Add(Player player, string session)
    {
        player.SavedJson = Json.Write(player);
        player.Id = db.Value<long>($"INSERT INTO player (record) VALUES ({player.SavedJson}) RETURNING id");
        db.Execute($"UPDATE device SET player = {player.Id} WHERE id = (SELECT device FROM session WHERE id = {session})");
        profiles.Update(player);
    }

    /// <returns>Whether anything had changed.</returns>
    public bool Save(Player player)
    {
        var record = Json.Write(player);
        if (record == player.SavedJson)
            return false;

        db.Execute($"UPDATE player SET record = {record} WHERE id = {player.Id}");
        player.SavedJson = record;
        profiles.Update(player);
        return true;
    }

    Player? Read(FormattableString sql) => db.Query(row => Read(row.GetInt64(0), row.GetString(1)), sql).FirstOrDefault();

    Player Read(long id, string record)
    {
        try
        {
            var player = Json.Read<Player>(record);
            (player.Id, player.SavedJson) = (id, record);
            if (ranks is [.., var top])
                player.Rank = Math.Min(player.Rank, top.ID); // there may have been more ranks before
            return player;
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"The record of player {id} is damaged: {error.Message}", error);
        }
    }
}
