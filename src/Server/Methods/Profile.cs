using Lib;

namespace Morvesk.Server;

sealed class WearParam : BaseParam
{
    public int emblem;
    public int title;
}

sealed class OtherParam : BaseParam
{
    public string other_uid = "";
}

static class Profile
{
    const int LongestName = 12;

    public static Answer Own(Call call)
    {
        var player = call.Player;
        return new Answer
        {
            [nameof(DATAPOOL.profile_info)] = new profile_info
            {
                user_code = player.Uid,
                player_match_win = player.PlayerMatchWins,
                leader_result = new leader_result
                {
                    rank_match_win = Results(record => record.Wins),
                    leaders_battle_point = Results(record => record.BattlePoints),
                    rank_match_win_monthly = Results(record => record.Month == call.Now.Month ? record.MonthlyWins : 0),
                    most_win = MostWins(player),
                },
            },
        }.WithPlayer(call);

        leader_point[] Results(Func<LeaderRecord, int> number) =>
            [.. player.Leaders.Select(record => new leader_point { leader_id = record.Leader, num = number(record) })];
    }

    public static Answer Other(Call call, OtherParam param)
    {
        var other = call.Players.Find(param.other_uid) ?? throw new Refusal(ErrorCode.Player);
        var masters = new Leaderboard(call.Db, Board.MasterPoints);
        var masterPlace = masters.Place(other.MasterPoints);
        return new Answer
        {
            [nameof(DATAPOOL.other_profile)] = new other_profile
            {
                uid = other.Uid,
                name = other.Name,
                emblem = other.Emblem,
                title = other.Title,
                rank_id = other.Rank,
                ranking = new Leaderboard(call.Db, Board.RankPoints).Place(other.RankPoints),
                player_match_win = other.PlayerMatchWins,
                rank_match_win = other.Leaders.Sum(record => record.Wins),
                most_win = MostWins(other),
                follow_flag = call.Player.Follows.Contains(other.Uid) ? 1 : 0,
                promotion_flg = new Ladder(other, call.Data.sd_RankTable).IsInSeries ? 1 : 0,
                master_rank_point = other.MasterPoints,
                master_rank_diff = masters.Gap(other.MasterPoints),
                master_ranking = masterPlace,
                master_ranking_over = Leaderboard.IsBeyondList(masterPlace) ? 1 : 0,
            },
        };
    }

    public static Answer Rename(Call call, NameParam param)
    {
        CheckName(param.name);
        call.Player.Name = param.name;
        return new Answer().WithPlayer(call);
    }

    public static Answer WearEmblem(Call call, WearParam param)
    {
        call.Player.Emblem = Owned(call.Player.Emblems, param.emblem);
        return new Answer().WithPlayer(call);
    }

    public static Answer WearTitle(Call call, WearParam param)
    {
        call.Player.Title = Owned(call.Player.Titles, param.title);
        return new Answer().WithPlayer(call);
    }

    /// <summary>Up to twelve letters of any language; the game's fonts have no others than those of the basic plane.</summary>
    public static void CheckName(string name)
    {
        if (string.IsNullOrWhiteSpace(name) || name.Length > LongestName || name.Any(letter => char.IsControl(letter) || char.IsSurrogate(letter)))
            throw new Refusal(ErrorCode.PlayerName);
    }

    static int Owned(List<int> items, int id) => items.Contains(id) ? id : throw new Refusal(ErrorCode.Item);

    static leader_point MostWins(Player player) => player.Leaders.MaxBy(record => record.Wins) is { Wins: > 0 } most
        ? new leader_point { leader_id = most.Leader, num = most.Wins }
        : new leader_point();
}
