namespace Morvesk.Server.Tests;

public sealed class StandingTests : RunningServer
{
    [Fact]
    public async Task Players_are_ranked_by_their_points()
    {
        await Game.Start();
        Grant("$.RankPoints", "120");
        using var rival = new ScriptedGame(Server.Address);
        await rival.Start();
        await Game.Call("Ranking/getRankingInfo", new { genre = 1, around = 1, season = 1 });
        Assert.Equal(Game.Pool.common!.uid, Assert.Single(Game.Pool.RankingInfo!).uid); // nobody is listed without points

        Grant("$.RankPoints", "200");
        Grant("$.Leaders", $$"""[{"Leader":{{TestContent.Leader}},"BattlePoints":30,"Wins":4}]""");
        await Game.Call("Ranking/getRankingInfo", new { genre = 3, around = 2, season = 1, general_id = TestContent.Leader });
        Assert.Equal([(1, 30), (1, 30)], Game.Pool.RankingInfo!.Select(row => (row.rank, row.score)));
        await Game.Call("profile/getProfile");
        Assert.Equal((1, 4), (Game.Pool.pc!.ranking, Game.Pool.profile_info!.leader_result.most_win.num));
    }

    [Fact]
    public async Task The_list_around_a_player_leads_to_him_even_among_many_equals()
    {
        await Game.Start();
        Grant("$.RankPoints", "7");
        Change("INSERT INTO player (record) WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 120) SELECT record FROM n, player");
        using var last = new ScriptedGame(Server.Address);
        await last.Start();
        Grant("$.RankPoints", "7");

        await last.Call("Ranking/getRankingInfo", new { genre = 1, around = 2, season = 1 });
        Assert.Equal(last.Pool.common!.uid, last.Pool.RankingInfo![last.Pool.own_rank - 1].uid);
        Assert.Equal(1, last.Pool.OwnProfile!.rank);

        await last.Call("Ranking/getRankingInfo", new { genre = 1, around = 2, season = 2 });
        Assert.Equal((0, 0), (last.Pool.RankingInfo.Length, last.Pool.own_rank));
        Assert.Null(last.Pool.OwnProfile);
    }

    [Fact]
    public async Task Players_follow_each_other()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.Address);
        await friend.Start();
        var uid = friend.Pool.common!.uid;

        await Game.Call("Follow/addFollow", new { target_uid = uid });
        Assert.Equal(uid, Game.Pool.add_follow_user!.uid);
        await Game.Call("Follow/addFollow", new { target_uid = uid });
        Assert.Null(Game.Pool.add_follow_user); // or the game would list him twice

        await Game.Call("Profile/getProfileOther", new { other_uid = uid });
        Assert.Equal(("Liu", 1), (Game.Pool.other_profile!.name, Game.Pool.other_profile.follow_flag));

        await Game.Call("Follow/deleteFollow", new { target_uid = uid });
        await Game.Call("Follow/getFollowList");
        Assert.Empty(Game.Pool.user_follow!);
        Assert.Equal("ERR_PLAYER", await Game.Refusal("Follow/addFollow", new { target_uid = "nobody" }));
    }

    [Fact]
    public async Task Fifty_can_be_followed()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.Address);
        await friend.Start();
        Grant("$.Follows", $"[{string.Join(',', Enumerable.Range(1, 50).Select(id => $"\"{id}\""))}]");
        Assert.Equal("ERR_FOLLOW_LIMIT", await Game.Refusal("Follow/addFollow", new { target_uid = friend.Pool.common!.uid }));
    }

    [Fact]
    public async Task A_damaged_friend_costs_nobody_his_list()
    {
        await Game.Start();
        using var friend = new ScriptedGame(Server.Address);
        using var damaged = new ScriptedGame(Server.Address);
        foreach (var other in (ScriptedGame[])[damaged, friend])
        {
            await other.Start();
            await Game.Call("Follow/addFollow", new { target_uid = other.Pool.common!.uid });
        }
        Grant("$.BattlePoints", "10");
        Change("UPDATE player SET record = json_set(record, '$.Purse', 'empty') WHERE id = $id", ("$id", damaged.Pool.common!.uid));

        await Game.Call("Follow/getFollowList");
        Assert.Equal([friend.Pool.common!.uid], Game.Pool.user_follow!.Select(row => row.uid));
        await Game.Call("Ranking/getRankingInfo", new { genre = 5, around = 1, season = 1 });
        Assert.Equal([Game.Pool.common!.uid, friend.Pool.common!.uid], Game.Pool.RankingInfo!.Select(row => row.uid));
    }
}
