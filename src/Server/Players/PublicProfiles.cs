using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>Copies a player's public data to tables of their own, so that lists need not read whole records.</summary>
sealed class PublicProfiles(SqliteConnection db, RankTable[] ranks)
{
    public void Update(Player player)
    {
        db.Execute(
            $"""
            INSERT INTO face (player, name, emblem, title, rank, last_seen)
            VALUES ({player.Id}, {player.Name}, {player.Emblem}, {player.Title}, {player.Rank}, {player.LastSeen})
            ON CONFLICT (player) DO UPDATE SET
                name = excluded.name, emblem = excluded.emblem, title = excluded.title, rank = excluded.rank, last_seen = excluded.last_seen
            WHERE (name, emblem, title, rank, last_seen) <> (excluded.name, excluded.emblem, excluded.title, excluded.rank, excluded.last_seen)
            """);

        var scores = GetScores(player).Where(entry => entry.Score > 0).ToHashSet();
        var stored = db.Query(row => ((LeaderboardKind)row.GetInt32(0), row.GetInt32(1), row.GetInt32(2)),
            $"SELECT board, part, score FROM standing WHERE player = {player.Id} AND month = {player.Month}");
        foreach (var (board, part, _) in stored.Except(scores))
            db.Execute($"DELETE FROM standing WHERE player = {player.Id} AND month = {player.Month} AND board = {(int)board} AND part = {part}");
        foreach (var (board, part, score) in scores.Except(stored))
            db.Execute($"INSERT INTO standing (player, month, board, part, score) VALUES ({player.Id}, {player.Month}, {(int)board}, {part}, {score})");
    }

    IEnumerable<(LeaderboardKind Board, int Part, int Score)> GetScores(Player player) =>
    [
        (LeaderboardKind.RankPoints, ranks.GetTier(player), player.RankPoints),
        (LeaderboardKind.MasterPoints, 0, ranks.IsMaster(player) ? player.MasterPoints : 0),
        (LeaderboardKind.BattlePoints, 0, player.MonthlyPoints),
        .. player.Leaders.Select(record => (LeaderboardKind.PointsWithLeader, record.Leader, record.MonthlyPoints)),
    ];
}

static class Tiers
{
    public static int GetTier(this RankTable[] ranks, Player player) => ranks.Find(player)?.rank ?? 0;

    public static bool IsMaster(this RankTable[] ranks, Player player) => ranks.Find(player) is { master: not 0 };

    static RankTable? Find(this RankTable[] ranks, Player player) => Array.Find(ranks, rank => rank.ID == player.Rank);
}
