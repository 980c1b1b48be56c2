using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>
/// The answers to calls that changed something, or that may have (<see cref="Method.KeepsAnswer"/>). If an answer gets lost, the game repeats the
/// call with the same key: it must not buy twice, and must get the same answer.
/// </summary>
sealed class StoredAnswers(SqliteConnection db)
{
    /// <summary>Per player. A game repeats only its latest calls.</summary>
    const int MaxPerPlayer = 20;

    static readonly TimeSpan lifetime = TimeSpan.FromDays(1);

    public string? Find(Player player, string key, string method) =>
        db.Value<string>($"SELECT result FROM answer WHERE player = {player.Id} AND call = {key} AND method = {method}");

    public void Store(Player player, string key, string method, string result, int now)
    {
        db.Execute($"DELETE FROM answer WHERE given < {now - (int)lifetime.TotalSeconds}");
        db.Execute($"INSERT INTO answer (player, call, method, result, given) VALUES ({player.Id}, {key}, {method}, {result}, {now})");
        db.Execute($"DELETE FROM answer WHERE rowid IN (SELECT rowid FROM answer WHERE player = {player.Id} ORDER BY rowid DESC LIMIT -1 OFFSET {MaxPerPlayer})");
    }
}
