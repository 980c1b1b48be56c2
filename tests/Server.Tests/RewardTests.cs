namespace Morvesk.Server.Tests;

public sealed class RewardTests : RunningServer
{
    [Fact]
    public async Task A_present_is_taken_once_and_remembered()
    {
        await Game.Start();
        Assert.Equal(1, Game.Pool.user_present_count);
        await Game.Call("Present/getUserPresentList");
        var present = Assert.Single(Game.Pool.user_present!);

        await Game.Call("Present/receiveUserPresent", new { present_ids = new[] { present.present_id, present.present_id, 99 } });
        Assert.Equal(present.item_num, Assert.Single(Game.Pool.received_items!.items).item_num);
        Assert.Empty(Game.Pool.user_present!);
        Assert.Equal(present.present_id, Assert.Single(Game.Pool.user_present_history!).present_id);

        var cp = Game.Pool.pc!.cp;
        await Game.Call("Present/receiveUserPresent", new { present_ids = new[] { present.present_id } });
        Assert.Equal(cp, Game.Pool.pc.cp);
        await Game.Call("Home/getReceivedItemList");
        Assert.Single(Game.Pool.received_item_list!);
    }

    [Theory]
    [InlineData("$.Purse.Cp", "9999999", 1, 0, 1)]
    [InlineData("$.Presents.Waiting[0].receive_limit", "1000", 0, 1, 0)]
    public async Task A_present_that_cannot_be_taken_says_why(string field, string value, int full, int late, int left)
    {
        await Game.Start();
        SetForAllPlayers(field, value);
        await Game.Call("Present/receiveUserPresent", new { present_ids = new[] { 1 } });
        Assert.Equal((full, late, left), (Game.Pool.received_items!.over_possess, Game.Pool.received_items.expire, Game.Pool.user_present!.Length));
        Assert.Empty(Game.Pool.received_items.items);
    }

    [Fact]
    public async Task Every_day_with_a_visit_brings_the_next_present()
    {
        await Game.Start();
        var cp = Game.Pool.pc!.cp;
        Assert.Equal("1/1 then 1/2", await CollectLoginBonuses());
        Assert.Equal(cp + 300, Game.Pool.pc.cp);
        Assert.Equal("", await CollectLoginBonuses());

        Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal("1/2 then 2/1", await CollectLoginBonuses());
        foreach (var expected in (string[])["2/1 then 2/2", "2/2 then 2/3", "2/3 then 2/1", "2/1 then 2/2"])
        {
            Clock.Advance(TimeSpan.FromDays(3));
            Assert.Equal(expected, await CollectLoginBonuses());
        }
        SetForAllPlayers("$.LastVisit", $"{int.MaxValue}"); // the clock was ahead
        Assert.Equal("2/2 then 2/3", await CollectLoginBonuses());
        await Game.Call("Home/getReceivedItemList");
        Assert.Equal([4, 4, 4, 4, 4, 4, 4], Game.Pool.received_item_list!.Select(row => row.received_type));

        async Task<string> CollectLoginBonuses()
        {
            await Game.Start();
            await Game.Call("Home/index", new { login_bonus_flag = 1 });
            return string.Join(' ', Game.Pool.login_bonus!.Select(bonus => $"{bonus.id}/{bonus.count} then {bonus.next!.id}/{bonus.next.count}"));
        }
    }

    [Fact]
    public async Task Daily_missions_pay_once_and_start_over_at_five()
    {
        await Game.Start();
        await BuyPack();
        await Game.Call("Mission/getMissionReward", new { mission_ids = new[] { 1 } });
        Assert.Empty(Game.Pool.rewarded_mission_ids!);

        await BuyPack();
        await Game.Call("Home/index");
        Assert.Equal(1, Game.Pool.pc!.receivable_mission_count);
        var cp = Game.Pool.pc.cp;
        await Game.Call("Mission/getMissionReward", new { mission_ids = new[] { 1, 1 } });
        await Game.Call("Mission/getMissionReward", new { mission_ids = new[] { 1 } });
        Assert.Equal(cp + 30, Game.Pool.pc.cp);

        Clock.Advance(TimeSpan.FromHours(16)); // to four in the morning
        await Game.Call("Mission/getMissions");
        Assert.Equal((2, 2), (Game.Pool.mission!.cyclic[0].progress, Game.Pool.mission.cyclic[0].reward_status));
        Clock.Advance(TimeSpan.FromHours(1));
        await Game.Call("Mission/getMissions");
        Assert.Equal((0, 0), (Game.Pool.mission.cyclic[0].progress, Game.Pool.mission.cyclic[0].reward_status));
    }

    [Fact]
    public async Task A_daily_mission_left_overnight_has_expired()
    {
        await Game.Start();
        await BuyPack();
        await BuyPack();
        Clock.Advance(TimeSpan.FromHours(17)); // to five in the morning
        await Game.Call("Mission/getMissionReward", new { mission_ids = new[] { 1 } });
        Assert.Equal((0, 1), (Game.Pool.received_items!.items.Length, Game.Pool.received_items.expire));
    }

    [Fact]
    public async Task Monthly_goals_start_over_each_month()
    {
        await Game.Start();
        SetForAllPlayers("$.MonthlyPoints", "75");
        await Game.Call("Mission/getMissionReward", new { mission_ids = new[] { TestContent.MonthlyGoal, TestContent.HigherGoal } });
        Assert.Equal((TestContent.Copper, 100), (Assert.Single(Game.Pool.received_items!.items).item_type, Game.Pool.received_items.items[0].item_num));

        Clock.Advance(TimeSpan.FromDays(12));
        await Game.Start();
        await Game.Call("Mission/getMissions");
        Assert.Equal((0, 0, 0), (Game.Pool.mission!.event_bp_value, Game.Pool.mission.event_bp[0].progress, Game.Pool.mission.event_bp[0].reward_status));
        Assert.Equal(new DateTimeOffset(2026, 7, 1, 5, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(), Game.Pool.mission.event_bp[0].limit);
    }

    [Fact]
    public async Task A_note_says_when_there_are_more_presents_than_the_screen_shows()
    {
        await Game.Start();
        SetForAllPlayers("$.Presents.Waiting", $"[{string.Join(',', Enumerable.Range(1, 250).Select(id => $$"""{"present_id":{{id}},"item_type":1,"item_id":1,"item_num":10}"""))}]");
        await Game.Call("Present/getUserPresentList");
        Assert.Equal((200, 9999, 0), (Game.Pool.user_present!.Length, Game.Pool.user_present[0].item_type, Game.Pool.user_present[0].present_id));

        foreach (var copper in (int[])[1000, 1000, 500])
        {
            await Game.Call("Present/receiveUserPresent", new { present_ids = Game.Pool.user_present!.Reverse().Take(100).Select(row => row.present_id) });
            Assert.Equal(copper, Assert.Single(Game.Pool.received_items!.items).item_num);
        }
        Assert.Empty(Game.Pool.user_present!);
    }

    [Fact]
    public async Task A_claimed_mission_opens_the_next()
    {
        await Game.Start();
        await Game.Call("Login/setName", new { name = "Guan Yu" });
        await Game.Call("Mission/getMissionReward", new { mission_ids = new[] { 2, 3 } });

        Assert.Equal([2], Game.Pool.rewarded_mission_ids!);
        Assert.Equal(3, Assert.Single(Game.Pool.mission!.opened_missions).mission_id);
        Assert.Equal(TestContent.Rare, Assert.Single(Game.Pool.update_user_card!).card_id);
    }

    [Fact]
    public async Task A_stage_pays_the_first_time_and_opens_the_next()
    {
        await Game.Start();
        await Game.Call("Single/getUserStory", new { type = 0 });
        Assert.Equal((11, 1), GetProgress());
        Assert.Equal("ERR_STORY", await Proceed(12, 0));

        var cp = Game.Pool.pc!.cp;
        for (var time = 0; time < 2; time++)
        {
            Assert.Null(await Proceed(11, 0));
            Assert.Equal((111, 1), (Game.Pool.story_detail!.action_id, Game.Pool.story_detail.type));
            Assert.Null(await Proceed(11, 1));
            Assert.Equal((112, 3, time == 0), (Game.Pool.story_detail.action_id, Game.Pool.story_detail.type, Game.Pool.story_detail.new_flag));
            Assert.Equal("ERR_STORY", await Proceed(11, 1));
        }
        Assert.Equal((12, 1), GetProgress());
        Assert.Equal(cp + 70, Game.Pool.pc.cp);

        // Only new steps count.
        await Game.Call("Mission/getMissions");
        Assert.Equal(2, Game.Pool.mission!.achievements.Single(mission => mission.mission_id == TestContent.StoryMission).progress);
    }

    [Fact]
    public async Task Nobody_gets_past_a_battle_without_winning_it_or_wins_it_twice()
    {
        await Game.Start();
        SetForAllPlayers("$.Story.Campaigns", """[{"story_id":12,"status":1}]""");
        Assert.Null(await Proceed(12, 0));
        Assert.Equal("ERR_STORY", await Proceed(12, 1));

        SetForAllPlayers("$.Story.Won", "[12]");
        Assert.Null(await Proceed(12, 1));
        Assert.Equal(122, Game.Pool.story_detail!.action_id);
        foreach (var type in (int[])[0, 1]) // the game was closed in the scene after the battle, or another one plays for the same player
        {
            Assert.Null(await Proceed(11, 0));
            Assert.Null(await Proceed(12, type));
            Assert.Equal(122, Game.Pool.story_detail.action_id);
        }
        Assert.Null(await Proceed(12, 1));
        Assert.Equal([(12, 3), (21, 1)], Game.Pool.user_play_data!.Select(progress => (progress.story_id, progress.status))); // a new campaign opens

        Assert.Null(await Proceed(12, 0));
        Assert.Equal(121, Game.Pool.story_detail.action_id);
    }

    [Fact]
    public async Task Earlier_story_steps_count_for_a_mission_added_later()
    {
        await Game.Start();
        SetForAllPlayers("$.Story.Campaigns", """[{"story_id":12,"status":1}]""");
        Assert.Null(await Proceed(12, 0));
        await Game.Call("Mission/getMissions");
        Assert.Equal(3, Game.Pool.mission!.achievements.Single(mission => mission.mission_id == TestContent.StoryMission).progress);
    }

    [Fact]
    public async Task A_campaign_added_later_is_open_to_players_who_had_finished_the_one_before()
    {
        await Game.Start();
        SetForAllPlayers("$.Story.Campaigns", """[{"story_id":12,"status":3}]""");
        await Game.Call("Single/getUserStory", new { type = 0 });
        Assert.Equal([(12, 3), (21, 1)], Game.Pool.user_play_data!.Select(progress => (progress.story_id, progress.status)));
    }

    [Fact]
    public async Task A_stage_added_later_is_open_to_players_who_had_finished_its_campaign()
    {
        await Game.Start();
        SetForAllPlayers("$.Story.Campaigns", """[{"story_id":11,"status":3}]""");
        await Game.Call("Single/getUserStory", new { type = 0 });
        Assert.Equal((12, 1), GetProgress());
    }

    (int, int) GetProgress() => (Assert.Single(Game.Pool.user_play_data!).story_id, Game.Pool.user_play_data![0].status);

    Task<string?> Proceed(int stage, int type) => Game.CallAndGetError("Single/proceedStory", new { story_id = stage, exec_type = type });

    Task BuyPack() => Game.Call("Shop/buyShopGoods", new { shop_item_id = TestContent.DrumPack, cost_type = TestContent.Copper, buy_item_num = 1 });
}
