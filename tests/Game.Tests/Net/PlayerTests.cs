namespace Morvesk.Tests;

public sealed class PlayerTests : IDisposable
{
    const int Now = 1_800_000_000, Week = 604_800;

    readonly RpcStage test = new();

    RPCPc RPCPc => test.Stage.RPCPc;

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(-1, 0, false)]
    [InlineData(0, 10, true)]
    [InlineData(Week - 1, 10, true)]
    [InlineData(Week, 10, false)]
    public void Points_count_until_they_expire(int secondsLeft, int points, bool isWarned)
    {
        test.Answer(
            $$$"""{"common":{"time":{{{Now}}}},"pc":{"month":5,"material":[{"num":10,"month":4,"limit":{{{Now + secondsLeft}}}}]}}""",
            () => RPCPc.HomeIndex());
        Assert.Equal((points, isWarned), (RPCPc.GetPC().ep.Value, RPCPc.CheckEPLimit()));
    }

    [Theory]
    [InlineData(1, 50, 100, 0f)]
    [InlineData(1, 150, 50, 0.5f)]
    [InlineData(1, 250, 0, 1.5f)]
    [InlineData(2, 0, 0, 1f)]
    [InlineData(3, 0, 0, 1f)]
    public void Points_show_how_far_the_next_rank_is(int rank, int points, int missing, float rate)
    {
        test.MasterData.sd_RankTable = [new() { ID = 1, point_min = 100, point_max = 200 }, new() { ID = 2, point_min = 300, point_max = 300 }];
        var data = RPCPc.GetRankData(rank, points);
        Assert.Equal((missing, rate), (data.nextpoint, data.rate));
    }

    [Fact]
    public void The_latest_follow_comes_first()
    {
        test.Answer(
            """{"user_follow":[{"uid":"A"},{"uid":"B"},{"uid":"C","rank":3}],"opponent_history":[{"uid":"C","time":1},{"uid":"D","time":2}]}""",
            () => RPCPc.GetFollowList());
        Assert.Equal(["C3", "B1", "A1"], GetFollows());

        test.Answer("""{"add_follow_user":{"uid":"D","rank":2}}""", () => RPCPc.AddFollow("D"));
        test.Answer("""{"delete_follow_id":"B"}""", () => RPCPc.DeleteFollow("B"));
        test.Answer("""{"other_profile":{"uid":"C","name":"Cao","rank_id":7}}""", () => RPCPc.GetProfileOther("C"));
        Assert.Equal(["D2", "C7", "A1"], GetFollows());
        Assert.Equal(["D", "C"], RPCPc.GetHistoryParamsList()!.Select(player => player.uid));
        Assert.Equal("Cao", RPCPc.GetHistoryParamsList()![1].name);

        string[] GetFollows() => [.. RPCPc.GetFollowParamsList().Select(player => $"{player.uid}{player.rank}")];
    }

    [Fact]
    public void Stories_come_in_their_order_without_those_that_nobody_knows()
    {
        test.MasterData.sd_Leader = [new() { ID = 1, deck_name = "Han" }];
        test.MasterData.sd_SingleScenario =
        [
            new() { ID = 1, leader_id = 1, sort_num = 2, title = "Second" }, new() { ID = 2, leader_id = 1, sort_num = 1, title = "First" },
            new() { ID = 3, leader_id = 1, sort_num = 2, title = "Twin" }, new() { ID = 4, leader_id = 99 },
        ];
        test.MasterData.sd_SingleStage =
        [
            new() { ID = 11, scenario_id = 1, conditions = [0] }, new() { ID = 21, scenario_id = 2, conditions = [11], chapter_end = 2 },
            new() { ID = 31, scenario_id = 3, conditions = [11] }, new() { ID = 41, scenario_id = 4 }, new() { ID = 51, scenario_id = 5 },
        ];
        test.Answer(
            """
            {"continue_id":31,"user_play_data":[
                {"story_id":11,"status":1},{"story_id":21,"status":3},{"story_id":31,"status":1},{"story_id":41},{"story_id":51},{"story_id":61}]}
            """,
            () => test.Stage.RPCStory.GetSingle(0));

        Assert.Equal(["First", "Second", "Twin"], test.Stage.RPCStory.GetLeaderList(out var selected).Select(leader => leader.name));
        Assert.Equal(2, selected);
        Assert.Equal([(4, 2), (2, 3), (1, 1), (3, 2)], test.Stage.RPCStory.GetStoryParamList().Select(story => (story.scenarioid, story.status)));
    }
}
