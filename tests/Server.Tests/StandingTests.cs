namespace Morvesk.Server.Tests;

public sealed class StandingTests : RunningServer
{
    [Fact]
    public async Task Players_are_ranked_by_their_points()
    {
        await Game.Start();
        SetForAllPlayers("$.RankPoints", "120");
        await Game.Call("Home/index");
        using var rival = new ScriptedGame(Server.LocalAddress);
        await rival.Start();
        await LoadRanking(LeaderboardKind.RankPoints);
        Assert.Equal(Game.Pool.common!.uid, Assert.Single(Game.Pool.RankingInfo!).uid); // nobody is listed without points

        SetForAllPlayers("$.RankPoints", "200");
        SetForAllPlayers("$.Leaders", $$"""[{"Leader":{{TestContent.Leader}},"MonthlyPoints":30,"Wins":4}]""");
        await rival.Call("Home/index");
        await Game.Call("Home/index");
        await LoadRanking(LeaderboardKind.PointsWithLeader, around: 2);
        Assert.Equal([(1, 30), (1, 30)], Game.Pool.RankingInfo!.Select(row => (row.rank, row.score)));
        await Game.Call("profile/getProfile");
        Assert.Equal((1, 4), (Game.Pool.pc!.ranking, Game.Pool.profile_info!.leader_result.most_win.num));
    }

    [Theory]
    [InlineData(3, 1, 3)]
    [InlineData(500, 451, 50)]
    [InlineData(990, 901, 90)]
    public async Task The_list_around_a_player_has_that_player_in_its_middle(int place, int first, int ownRow)
    {
        await Game.Start();
        SetForAllPlayers("$.MonthlyPoints", $"{1001 - place}");
        await Game.Call("Home/index");
        AddRivals(999, score: $"CASE WHEN i < {1001 - place} THEN i ELSE i + 1 END");

        await LoadRanking(LeaderboardKind.BattlePoints, around: 2);
        Assert.Equal((place, ownRow), (Game.Pool.OwnProfile!.rank, Game.Pool.own_rank));
        Assert.Equal(Game.Pool.common!.uid, Game.Pool.RankingInfo![ownRow - 1].uid);
        Assert.Equal(Enumerable.Range(first, 100), Game.Pool.RankingInfo.Select(row => row.rank));
    }

    [Fact]
    public async Task Among_many_equals_all_share_a_place_and_each_is_in_their_own_list()
    {
        await Game.Start();
        SetForAllPlayers("$.MonthlyPoints", "7");
        await Game.Call("Home/index");
        AddRivals(300, score: "CASE WHEN i <= 100 THEN 9 ELSE 7 END");

        await LoadRanking(LeaderboardKind.BattlePoints, around: 2);
        Assert.Equal(Game.Pool.common!.uid, Game.Pool.RankingInfo![Game.Pool.own_rank - 1].uid);
        Assert.Equal([101], Game.Pool.RankingInfo.Select(row => row.rank).Distinct());
        Assert.Equal(101, Game.Pool.OwnProfile!.rank);
    }

    [Fact]
    public async Task The_points_of_a_month_remain_as_its_final_ranking()
    {
        await Game.Start();
        SetForAllPlayers("$.MonthlyPoints", "300");
        await Game.Call("Home/index");
        var (may, june) = (await GetScores(season: 1), Clock.GetUtcNow().AddDays(12).AddHours(-7)); // 1 June, 5:00
        Assert.Equal([300], may);

        Clock.Advance(june - Clock.GetUtcNow() - TimeSpan.FromSeconds(1));
        await Game.Start(); // sessions do not last that long
        Assert.Equal([300], await GetScores(season: 1));
        Assert.Equal((int)june.ToUnixTimeSeconds() - 1, Game.Pool.end_month);
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal([], await GetScores(season: 1));
        Assert.Equal([300], await GetScores(season: 2));
        Assert.Equal((int)june.ToUnixTimeSeconds() - 1, Game.Pool.end_month);

        Clock.Advance(TimeSpan.FromDays(30));
        await Game.Start();
        Assert.Equal([], await GetScores(season: 2));
    }

    [Fact]
    public async Task A_player_who_rises_into_another_tier_leaves_the_board_of_the_old_one()
    {
        await Game.Start();
        SetForAllPlayers("$.RankPoints", "90");
        await Game.Call("Home/index");
        SetForAllPlayers("$.Rank", "2");
        await Game.Call("Home/index");
        Assert.Equal(["2"], Query("SELECT part FROM standing WHERE board = 1"));
        await LoadRanking(LeaderboardKind.RankPoints);
        Assert.Equal(2, Assert.Single(Game.Pool.RankingInfo!).rid);
    }

    [Fact]
    public async Task Nobody_has_a_place_on_the_boards_of_a_month_in_which_they_have_not_played()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.LocalAddress);
        await friend.Start();
        SetForAllPlayers("$.RankPoints", "90");
        await friend.Call("Home/index");
        Assert.Equal(1, await GetPlace());

        Clock.Advance(TimeSpan.FromDays(12));
        await Game.Start();
        Assert.Equal(0, await GetPlace());

        async Task<int> GetPlace()
        {
            await Game.Call("Profile/getProfileOther", new { other_uid = friend.Pool.common!.uid });
            return Game.Pool.other_profile!.ranking;
        }
    }

    [Fact]
    public async Task Players_follow_each_other()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.LocalAddress);
        await friend.Start();
        var uid = friend.Pool.common!.uid;

        await Game.Call("Follow/addFollow", new { target_uid = uid });
        Assert.Equal(uid, Game.Pool.add_follow_user!.uid);
        await Game.Call("Follow/addFollow", new { target_uid = uid });
        Assert.Null(Game.Pool.add_follow_user); // or the game would list the player twice

        await Game.Call("Profile/getProfileOther", new { other_uid = uid });
        Assert.Equal(("Liu", 1), (Game.Pool.other_profile!.name, Game.Pool.other_profile.follow_flag));

        await Game.Call("Follow/deleteFollow", new { target_uid = uid });
        await Game.Call("Follow/getFollowList");
        Assert.Empty(Game.Pool.user_follow!);
        Assert.Equal("ERR_PLAYER", await Game.CallAndGetError("Follow/addFollow", new { target_uid = "nobody" }));
    }

    [Fact]
    public async Task Friends_see_when_somebody_last_did_anything()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.LocalAddress);
        await friend.Start();
        await Game.Call("Follow/addFollow", new { target_uid = friend.Pool.common!.uid });
        SetForAllPlayers("$.LastSeen", $"{int.MaxValue}"); // the clock was ahead
        Clock.Advance(TimeSpan.FromMinutes(26));
        await friend.Call("Home/index");
        Clock.Advance(TimeSpan.FromMinutes(2));
        await Game.Call("Follow/getFollowList");
        Assert.Equal(2 * 60, Game.Pool.common!.time - Assert.Single(Game.Pool.user_follow!).last_update_time);
    }

    [Fact]
    public async Task At_most_fifty_players_can_be_followed()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.LocalAddress);
        await friend.Start();
        SetForAllPlayers("$.Follows", $"[{string.Join(',', Enumerable.Range(1, 50).Select(id => $"\"{id}\""))}]");
        Assert.Equal("ERR_FOLLOW_LIMIT", await Game.CallAndGetError("Follow/addFollow", new { target_uid = friend.Pool.common!.uid }));
    }

    [Fact]
    public async Task A_friends_damaged_record_does_not_spoil_the_list()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.LocalAddress);
        using var damaged = new ScriptedGame(Server.LocalAddress);
        foreach (var other in (ScriptedGame[])[damaged, friend])
        {
            await other.Start();
            await Game.Call("Follow/addFollow", new { target_uid = other.Pool.common!.uid });
        }
        Execute("UPDATE player SET record = json_set(record, '$.Purse', 'empty') WHERE id = $id", ("$id", damaged.Pool.common!.uid));

        await Game.Call("Follow/getFollowList");
        Assert.Equal([damaged.Pool.common!.uid, friend.Pool.common!.uid], Game.Pool.user_follow!.Select(row => row.uid));
    }

    /// <param name="around">2 for the part around the player.</param>
    Task LoadRanking(LeaderboardKind board, int around = 1, int season = 1) =>
        Game.Call("Ranking/getRankingInfo", new { genre = (int)board, around, season, general_id = TestContent.Leader });

    async Task<IEnumerable<int>> GetScores(int season)
    {
        await LoadRanking(LeaderboardKind.BattlePoints, season: season);
        return Game.Pool.RankingInfo!.Select(row => row.score);
    }

    /// <param name="score">SQL for the battle points of the rival i, who is counted from 1.</param>
    void AddRivals(int count, string score)
    {
        var rivals = $"WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < {count})";
        Execute($"INSERT INTO player (record) {rivals} SELECT '{{}}' FROM n");
        Execute($"INSERT INTO face {rivals} SELECT i + (SELECT max(player) FROM face), 'Rival ' || i, 1, 1, 1, 0 FROM n");
        Execute($"INSERT INTO standing {rivals} SELECT i + (SELECT max(player) - {count} FROM face), month, board, part, {score} FROM n, standing WHERE board = 5");
    }
}
