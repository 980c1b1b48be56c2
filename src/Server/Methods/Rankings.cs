namespace Morvesk.Server;

static class Rankings
{
    const int AroundPlayer = 2, LastSeason = 2;

    public static Answer List(Call call, RankingInfo param)
    {
        var month = param.season == LastSeason ? call.Month - 1 : call.Month;
        var (rows, ownRow) = (LeaderboardKind)param.genre == LeaderboardKind.CardUsage
            ? (CardUsage.GetTopRows(call, month), null)
            : GetPlayerRows(call, param, month);
        return new Answer
        {
            [nameof(DATAPOOL.RankingInfo)] = rows,
            [nameof(DATAPOOL.OwnProfile)] = ownRow,
            [nameof(DATAPOOL.own_rank)] = ownRow is null ? 0 : 1 + Array.FindIndex(rows, row => row.uid == ownRow.uid), // the game scrolls to this row
            [nameof(DATAPOOL.first_month)] = call.Calendar.GetMonthStart(month),
            [nameof(DATAPOOL.end_month)] = call.Calendar.GetMonthStart(month + 1) - 1,
        };
    }

    static (ranking_info[] Rows, ranking_info? OwnRow) GetPlayerRows(Call call, RankingInfo param, int month)
    {
        var (board, player) = ((LeaderboardKind)param.genre, call.Player);
        var part = board switch
        {
            LeaderboardKind.RankPoints => call.Data.sd_RankTable.GetTier(player),
            LeaderboardKind.PointsWithLeader => param.general_id,
            _ => 0,
        };
        var ranking = new Leaderboard(call.Db, month, board, part);
        var score = ranking.GetScore(player);
        if (score == 0)
            return (ranking.GetTopRows(), null);

        var rows = param.around == AroundPlayer ? ranking.GetRowsAround(player, score) : ranking.GetTopRows();
        var ownRow = Array.Find(rows, row => row.uid == player.Uid) ?? new()
        {
            rank = ranking.GetPlace(score), uid = player.Uid, name = player.Name, rid = player.Rank,
            emblem = player.Emblem, title = player.Title, score = score,
        };
        return (rows, ownRow);
    }
}
