using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>What players are ranked by.</summary>
enum Board
{
    RankPoints = RankingKind.RankPoints, // the tier is the board's part
    MasterPoints = RankingKind.Masters,
    Leader = RankingKind.Leaders, // he is the board's part
    Cards = RankingKind.Cards, // see CardUse
    BattlePoints = RankingKind.BattlePoints,
}

/// <summary>Reads the order of one board in one month. Who has no points is not on it.</summary>
/// <param name="month">Of the <see cref="Calendar"/>. What is written in a month stays as its final order.</param>
sealed class Leaderboard(SqliteConnection db, int month, Board board, int part = 0)
{
    /// <summary>Longest list that the game shows.</summary>
    public const int Size = 100;

    const int Middle = Size / 2;

    /// <summary>Equals share a place.</summary>
    /// <returns>0 for no place.</returns>
    public int Place(int score) => score <= 0 ? 0 : 1 + (int)db.Value<long>(
        $"SELECT count(*) FROM standing WHERE month = {month} AND board = {(int)board} AND part = {part} AND score > {score}");

    /// <summary>How many points are missing to the next higher score.</summary>
    /// <returns>0 at the top.</returns>
    public int Gap(int score) => (int)db.Value<long>(
        $"SELECT ifnull(min(score) - {score}, 0) FROM standing WHERE month = {month} AND board = {(int)board} AND part = {part} AND score > {score}");

    /// <returns>0 for who is not on the board.</returns>
    public int ScoreOf(Player player) => db.Value<int>(
        $"SELECT score FROM standing WHERE player = {player.Id} AND month = {month} AND board = {(int)board} AND part = {part}");

    public ranking_info[] Top() => WithPlaces(Down(int.MaxValue, long.MaxValue));

    /// <summary>The part of the list in whose middle a player stands, or as near to it as the ends allow.</summary>
    /// <param name="score">Above 0.</param>
    public ranking_info[] Around(Player player, int score)
    {
        var above = db.Query(Row,
            $"""
            SELECT player, score, name, emblem, title, rank FROM standing CROSS JOIN face USING (player)
            WHERE month = {month} AND board = {(int)board} AND part = {part} AND (score, player) > ({score}, {player.Id})
            ORDER BY score, player LIMIT {Size - 1}
            """);
        above.Reverse();
        var below = Down(score, player.Id);
        var skip = Math.Clamp(above.Count - Middle + 1, 0, Math.Max(0, above.Count + below.Count - Size));
        return WithPlaces([.. above.Concat(below).Skip(skip).Take(Size)]);
    }

    // Reading on from a row costs nothing, however far down it is. Counting rows to skip does. CROSS JOIN keeps the order of the tables.
    List<ranking_info> Down(int score, long player) => db.Query(Row,
        $"""
        SELECT player, score, name, emblem, title, rank FROM standing CROSS JOIN face USING (player)
        WHERE month = {month} AND board = {(int)board} AND part = {part} AND (score, player) <= ({score}, {player})
        ORDER BY score DESC, player DESC LIMIT {Size}
        """);

    static ranking_info Row(SqliteDataReader row) => new()
    {
        uid = $"{row.GetInt64(0)}", score = row.GetInt32(1), name = row.GetString(2), emblem = row.GetInt32(3), title = row.GetInt32(4), rid = row.GetInt32(5),
    };

    ranking_info[] WithPlaces(List<ranking_info> rows)
    {
        if (rows is not [var first, ..])
            return [];
        first.rank = Place(first.score);
        var before = (int)db.Value<long>(
            $"""
            SELECT count(*) FROM standing
            WHERE month = {month} AND board = {(int)board} AND part = {part} AND score = {first.score} AND player > {long.Parse(first.uid)}
            """);
        for (var i = 1; i < rows.Count; i++)
            rows[i].rank = rows[i].score == rows[i - 1].score ? rows[i - 1].rank : first.rank + before + i;
        return [.. rows];
    }
}
