using staticdata;

namespace Morvesk;

// The player's points, rank and wins, from the server's answers.
public sealed partial class RPCPc
{
    const int Week = 7 * 24 * 60 * 60;

    leader_result? Results => DATA.profile_info?.leader_result;

    IEnumerable<material_momo> UnexpiredPoints
    {
        get
        {
            var now = TimeUtil.GetCurrentTime();
            return (DATA.pc?.material ?? []).Where(points => points.limit >= now);
        }
    }

    /// <summary>Points for creating cards.</summary>
    public int GetCurrentEP() => UnexpiredPoints.Sum(points => points.num);

    /// <summary>The same points by the month in which they were earned, the first to expire first.</summary>
    public List<material_momo> GetMomoList() =>
        [.. UnexpiredPoints.Where(points => points.num != 0 || points.month == DATA.pc!.month).OrderBy(points => points.limit)];

    /// <summary>Whether some of these points expire within a week.</summary>
    public bool CheckEPLimit() => UnexpiredPoints.Any(points => points.num > 0 && points.limit - Week < TimeUtil.GetCurrentTime());

    public int GetRank() => DATA.pc?.rank ?? 1;
    public int GetRankPoint() => DATA.pc?.rank_point ?? 0;
    public int GetMasterPoint() => DATA.pc?.master_rank_point ?? 0;
    public int MasterRanking() => DATA.pc?.master_ranking ?? 0;
    public int Ranking() => DATA.pc?.ranking ?? 0;

    public int GetBattlePoint() => DATA.pc?.bp ?? 0;
    public int GetBattlePoint(int leaderid) => GetLeaderValue(leaderid, Results?.leaders_battle_point);

    public int GetRankMatchWin() => (Results?.rank_match_win ?? []).Sum(wins => Math.Max(0, wins.num));
    public int GetRankMatchWin(int leaderid) => GetLeaderValue(leaderid, Results?.rank_match_win);
    public int GetRankMatchMonthlyWin(int leaderid) => GetLeaderValue(leaderid, Results?.rank_match_win_monthly);
    public int GetPlayerMatchWin() => DATA.profile_info?.player_match_win ?? 0;

    /// <summary>The leader with the most wins.</summary>
    public leader_point? GetMostRankMatchLeader() => Results?.most_win;

    /// <summary>The code by which others find the player.</summary>
    public string GetPlayerID() => DATA.profile_info?.user_code ?? "";

    /// <summary>Whether the battle that was just matched counts for a promotion.</summary>
    public bool IsPromotion() => DATA.MatchingResponse?.promotion is { condition.Length: > 0 };

    public RankTable? GetRankTable(int rankid) => Array.Find(SD.sd_RankTable, row => row.ID == rankid);
    public RankTable? GetRankMaster(int master) => Array.Find(SD.sd_RankTable, row => row.master == master);
    public bool IsMaster() => GetRankTable(GetRank())?.master == 1;

    /// <summary>The steps of a rank, or of all ranks for −1, from the highest down.</summary>
    public RankTable[] GetRankList(int rank) => [.. SD.sd_RankTable.Where(row => rank is -1 || row.rank == rank).OrderByDescending(row => row.ID)];

    /// <summary>How far a player with these points has come within a rank.</summary>
    public RankData GetRankData(int rankid, int currentpoint)
    {
        var row = GetRankTable(rankid) ?? new();
        var points = Math.Max(currentpoint, row.point_min);
        var span = row.point_max - row.point_min;
        return new(rankid, Math.Max(0, row.point_max - points), span == 0 ? 1 : (points - row.point_min) / (float)span, row);
    }

    static int GetLeaderValue(int leaderid, leader_point[]? list) => list?.FirstOrDefault(entry => entry.leader_id == leaderid)?.num ?? 0;

    /// <param name="nextpoint">Points still missing to the top of the rank.</param>
    /// <param name="rate">0 at the bottom of the rank, 1 at its top, and more beyond.</param>
    public sealed record RankData(int rank, int nextpoint, float rate, RankTable ranktable);
}
