using Lib;

namespace Morvesk.Server;

sealed class RankingParam : BaseParam
{
    public int genre; // Board
    public int around; // 1 from the top, 2 around the player
    public int season; // 1 running, 2 the one before
    public int general_id; // Card id of a leader
}

static class Rankings
{
    const int AroundPlayer = 2, LastSeason = 2;

    /// <summary>Points are never reset, so there is one season without dates, and nothing was before it.</summary>
    public static Answer List(Call call, RankingParam param)
    {
        var board = (Board)param.genre;
        var leader = board == Board.Leader ? param.general_id : 0;
        var ranking = new Leaderboard(call.Db, board, leader);
        var isOver = param.season == LastSeason;
        var score = isOver ? 0 : Score(call.Player, board, leader);

        var own = ranking.RowOf(call.Player, score);
        var skip = param.around == AroundPlayer ? Math.Max(0, own - Leaderboard.Size / 2) : 0;
        var rows = isOver ? [] : ranking.List(skip).Select(row => call.FindListed(row.Uid) is { } player ? Row(player, row.Score, row.Place) : null).OfType<ranking_info>();
        return new Answer
        {
            [nameof(DATAPOOL.RankingInfo)] = rows.ToArray(),
            [nameof(DATAPOOL.OwnProfile)] = own == 0 ? null : Row(call.Player, score, ranking.Place(score)),
            [nameof(DATAPOOL.own_rank)] = own - skip, // the game scrolls to this row
            [nameof(DATAPOOL.first_month)] = 0,
            [nameof(DATAPOOL.end_month)] = 0,
        };
    }

    static int Score(Player player, Board board, int leader) => board switch
    {
        Board.RankPoints => player.RankPoints,
        Board.MasterPoints => player.MasterPoints,
        Board.BattlePoints => player.BattlePoints,
        Board.Leader => player.Leaders.Find(record => record.Leader == leader)?.BattlePoints ?? 0,
        _ => 0,
    };

    static ranking_info Row(Player player, int score, int place) => new()
    {
        rank = place, uid = player.Uid, name = player.Name, rid = player.Rank, emblem = player.Emblem, title = player.Title, score = score,
    };
}
