using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>The criteria by which players are ranked.</summary>
enum LeaderboardKind
{
    RankPoints = RankingKind.RankPoints, // one part for each tier
    MasterPoints = RankingKind.Masters,
    PointsWithLeader = RankingKind.PointsWithLeader, // one part for each leader
    CardUsage = RankingKind.CardUsage,
    BattlePoints = RankingKind.BattlePoints,
}

/// <summary>Reads one leaderboard for one month. Players without points are not on it.</summary>
/// <param name="month">A month of the <see cref="Calendar"/>. When it ends, its scores stay as they are.</param>
sealed class Leaderboard(SqliteConnection db, int month, LeaderboardKind board, int part = 0)
{
    /// <summary>The maximum length of a list in the game.</summary>
    public const int Size = 100;

    const int Middle = Size / 2;

    /// <summary>Equal scores share a place.</summary>
    /// <returns>0 if the score has no place.</returns>
    public int GetPlace(int score) => score <= 0 ? 0 : 1 + (int)db.Value<long>(
        $"SELECT count(*) FROM standing WHERE month = {month} AND board = {(int)board} AND part = {part} AND score > {score}");

    /// <summary>How many points are missing to the next higher score.</summary>
    /// <returns>0 at the top.</returns>
    public int GetGapToNext(int score) => (int)db.Value<long>(
        $"SELECT ifnull(min(score) - {score}, 0) FROM standing WHERE month = {month} AND board = {(int)board} AND part = {part} AND score > {score}");

    /// <returns>0 for players who are not on the board.</returns>
    public int GetScore(Player player) => db.Value<int>(
        $"SELECT score FROM standing WHERE player = {player.Id} AND month = {month} AND board = {(int)board} AND part = {part}");

    public ranking_info[] GetTopRows() => AssignPlaces(GetRowsFrom(int.MaxValue, long.MaxValue));

    /// <summary>The section of the list around the player, who is in the middle unless the list ends before.</summary>
    /// <param name="score">Above 0.</param>
    public ranking_info[] GetRowsAround(Player player, int score)
    {
        var above = db.Query(ReadRow,
            $"""
            SELECT player, score, name, emblem, title, rank FROM standing CROSS JOIN face USING (player)
            WHERE month = {month} AND board = {(int)board} AND part = {part} AND (score, player) > ({score}, {player.Id})
            ORDER BY score, player LIMIT {Size - 1}
            """);
        above.Reverse();
        var below = GetRowsFrom(score, player.Id);
        var skip = Math.Clamp(above.Count - Middle + 1, 0, Math.Max(0, above.Count + below.Count - Size));
        return AssignPlaces([.. above.Concat(below).Skip(skip).Take(Size)]);
    }

    // Continues from a row instead of skipping rows with OFFSET, which gets slower further down. CROSS JOIN keeps the order of the tables.
    List<ranking_info> GetRowsFrom(int score, long player) => db.Query(ReadRow,
        $"""
        SELECT player, score, name, emblem, title, rank FROM standing CROSS JOIN face USING (player)
        WHERE month = {month} AND board = {(int)board} AND part = {part} AND (score, player) <= ({score}, {player})
        ORDER BY score DESC, player DESC LIMIT {Size}
        """);

    static ranking_info ReadRow(SqliteDataReader row) => new()
    {
        uid = $"{row.GetInt64(0)}", score = row.GetInt32(1), name = row.GetString(2), emblem = row.GetInt32(3), title = row.GetInt32(4), rid = row.GetInt32(5),
    };

    ranking_info[] AssignPlaces(List<ranking_info> rows)
    {
        if (rows is not [var first, ..])
            return [];
        first.rank = GetPlace(first.score);
        var equalsAbove = (int)db.Value<long>(
            $"""
            SELECT count(*) FROM standing
            WHERE month = {month} AND board = {(int)board} AND part = {part} AND score = {first.score} AND player > {long.Parse(first.uid)}
            """);
        for (var i = 1; i < rows.Count; i++)
            rows[i].rank = rows[i].score == rows[i - 1].score ? rows[i - 1].rank : first.rank + equalsAbove + i;
        return [.. rows];
    }
}
