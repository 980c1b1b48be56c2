using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>What players are ranked by.</summary>
enum Board
{
    RankPoints = 1,
    MasterPoints = 2,
    Leader = 3, // battle points with one leader
    Cards = 4,
    BattlePoints = 5,
}

/// <summary>Compares all players. Who has no points is not ranked.</summary>
sealed class Leaderboard(SqliteConnection db, Board board, int leader = 0)
{
    /// <summary>Longest list that the game shows.</summary>
    public const int Size = 100;

    /// <returns>0 for no place.</returns>
    public int Place(int score) => score <= 0 ? 0 : 1 + (int)db.Value<long>(
        $"SELECT count(*) FROM standing WHERE board = {(int)board} AND leader = {leader} AND score > {score}");

    /// <summary>How many points are missing to the next higher score.</summary>
    /// <returns>0 at the top.</returns>
    public int Gap(int score) => (int)db.Value<long>(
        $"SELECT ifnull(min(score) - {score}, 0) FROM standing WHERE board = {(int)board} AND leader = {leader} AND score > {score}");

    /// <summary>Where a player stands in the whole list, counted from 1. Equals share a place, but each has a row.</summary>
    /// <returns>0 for nowhere.</returns>
    public int RowOf(Player player, int score) => score <= 0 ? 0 : 1 + (int)db.Value<long>(
        $"""
        SELECT count(*) FROM standing
        WHERE board = {(int)board} AND leader = {leader} AND (score > {score} OR score = {score} AND player < {player.Id})
        """);

    /// <summary>The game shows no place beyond the longest list.</summary>
    public static bool IsBeyondList(int place) => place is 0 or > Size;

    /// <param name="skip">Begins below the first ones.</param>
    public List<(string Uid, int Score, int Place)> List(int skip) => db.Query(row => ($"{row.GetInt64(0)}", row.GetInt32(1), row.GetInt32(2)),
        $"""
        SELECT player, score, rank() OVER (ORDER BY score DESC) AS place
        FROM standing WHERE board = {(int)board} AND leader = {leader} AND score > 0
        ORDER BY place, player LIMIT {Size} OFFSET {skip}
        """);
}
