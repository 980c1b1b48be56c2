namespace Morvesk.Server;

static class Profile
{
    const int MaxNameLength = 12;
    const string Blanks = "\u115F\u1160\u2800\u3164\uFFA0"; // count as letters or symbols, but nobody sees them

    public static Answer Own(Call call)
    {
        var player = call.Player;
        player.Places = LeaderboardPlaces.Compute(call, player);
        return new Answer
        {
            [nameof(DATAPOOL.profile_info)] = new profile_info
            {
                user_code = player.Uid,
                player_match_win = player.PlayerMatchWins,
                leader_result = new leader_result
                {
                    rank_match_win = ToLeaderPoints(record => record.Wins),
                    leaders_battle_point = ToLeaderPoints(record => record.BattlePoints),
                    rank_match_win_monthly = ToLeaderPoints(record => record.MonthlyWins),
                    most_win = GetBestLeader(player),
                },
            },
        }.WithPlayer(call);

        leader_point[] ToLeaderPoints(Func<LeaderRecord, int> getNumber) =>
            [.. player.Leaders.Select(record => new leader_point { leader_id = record.Leader, num = getNumber(record) })];
    }

    public static Answer Other(Call call, OtherUID param)
    {
        var other = call.Players.Find(param.other_uid) ?? throw new Refusal(ErrorCode.Player);
        var places = LeaderboardPlaces.Compute(call, other);
        return new Answer
        {
            [nameof(DATAPOOL.other_profile)] = new other_profile
            {
                uid = other.Uid,
                name = other.Name,
                emblem = other.Emblem,
                title = other.Title,
                rank_id = other.Rank,
                ranking = places.InTier,
                player_match_win = other.PlayerMatchWins,
                rank_match_win = other.Leaders.Sum(record => record.Wins),
                most_win = GetBestLeader(other),
                follow_flag = call.Player.Follows.Contains(other.Uid) ? 1 : 0,
                promotion_flg = new Ladder(other, call.Data.sd_RankTable).IsInSeries ? 1 : 0,
                master_rank_point = other.MasterPoints,
                master_rank_diff = places.MasterGap,
                master_ranking = places.AmongMasters,
                master_ranking_over = places.IsUnlisted(call.Data.sd_RankTable.IsMaster(other)) ? 1 : 0,
            },
        };
    }

    public static Answer Rename(Call call, PlayerNameParam param)
    {
        CheckName(param.name);
        call.Player.Name = param.name;
        return new Answer().WithPlayer(call);
    }

    public static Answer SetEmblem(Call call, EmblemParam param)
    {
        call.Player.Emblem = RequireOwned(call.Player.Emblems, param.emblem);
        return new Answer().WithPlayer(call);
    }

    public static Answer SetTitle(Call call, TitleParam param)
    {
        call.Player.Title = RequireOwned(call.Player.Titles, param.title);
        return new Answer().WithPlayer(call);
    }

    /// <summary>Allows up to twelve letters of any language, within the basic plane: the game's fonts have no others.</summary>
    public static void CheckName(string name)
    {
        if (name.Length > MaxNameLength || !name.Any(IsPrintable)
            || name.Any(letter => char.IsControl(letter) || char.IsSurrogate(letter) || IsBidiControl(letter)))
            throw new Refusal(ErrorCode.PlayerName);
    }

    static bool IsPrintable(char letter) =>
        (char.IsLetterOrDigit(letter) || char.IsPunctuation(letter) || char.IsSymbol(letter)) && !Blanks.Contains(letter);

    /// <summary>Whether the character can reverse the text after it, even the rest of its row in a list.</summary>
    static bool IsBidiControl(char letter) => letter is '\u061C' or '\u200E' or '\u200F' or (>= '\u202A' and <= '\u202E') or (>= '\u2066' and <= '\u2069');

    static int RequireOwned(List<int> items, int id) => items.Contains(id) ? id : throw new Refusal(ErrorCode.Item);

    static leader_point GetBestLeader(Player player) => player.Leaders.MaxBy(record => record.Wins) is { Wins: > 0 } best
        ? new leader_point { leader_id = best.Leader, num = best.Wins }
        : new leader_point();
}
