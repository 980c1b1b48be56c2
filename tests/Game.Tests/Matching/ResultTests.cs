using static Morvesk.StoryParts;

namespace Morvesk.Tests;

/// <summary>What a battle has done to the player's standing.</summary>
public sealed class ResultTests
{
    const int XiangYu = 100001, Master = 16;

    // Ranks are 100 points wide.
    public static TheoryData<string, int, int, int, string, string, string[]> RankChanges => new()
    {
        { "a bonus reaches the next rank", 1, 85, 100, "up", "Rank up", ["100 pt", "100 to the next rank", "Higher! This sky has room for one."] },
        { "down to the rank below", 2, 103, 98, "down", "Rank down", ["98 pt", "2 to the next rank", "Sink the boats. From here I can only go up."] },
        { "nothing special", 1, 25, 40, "non", "", ["40 pt", "60 to the next rank"] },
    };

    [Theory]
    [MemberData(nameof(RankChanges))]
    public void Rank_points_keep_counting_across_a_change_of_rank(string _, int rank, int before, int after, string examination, string title, string[] end)
    {
        using var game = Open(new() { before = before, after = after, wsb = before < after ? 5 : 0, examination = examination, bp = 120 }, rank);
        if (title.Length > 0)
            game.RunUntil(() => game.Texts.Contains(title));
        WaitForButtons(game);
        Assert.Empty(end.Append("120 pt").Except(game.Texts));
    }

    [Fact]
    public void A_series_battle_that_does_not_count_costs_no_rank()
    {
        using var game = Open(new() { before = 300, after = 300, promotions = new() }, rank: 3);
        var isDemoted = false;
        WaitForButtons(game, () => isDemoted |= game.Texts.Contains("Rank down"));
        Assert.False(isDemoted);
    }

    [Theory]
    [InlineData(0, new[] { 1, 0, 0 }, 3, new[] { "Won", "Next" })]
    [InlineData(1, new[] { 1, 2, 1 }, 3, new[] { "Won", "Lost", "Won" })]
    [InlineData(2, new[] { 1, 2, 2 }, 3, new[] { "Next" })]
    public void A_series_shows_how_its_battles_ended(int result, int[] condition, int rank, string[] signs)
    {
        var series = new promotion { clear_num = condition.Length, condition_num = 2, condition = condition, result = result };
        using var game = Open(new() { before = 300, after = 300, promotions = series }, rank);
        WaitForButtons(game);
        Assert.Equal(signs, game.Root.Find("Series")!.DescendantsAndSelf().Where(node => node is { Name: "Won" or "Lost" or "Next", ActiveInTree: true }).Select(node => node.Name));
    }

    [Theory]
    [InlineData(BattleKind.FREE, 1, 5, "BattlePoints")]
    [InlineData(BattleKind.RANK_MATCHI, 1, 1, "RankPoints BattlePoints")]
    [InlineData(BattleKind.RANK_MATCHI, 1, 2, "RankPoints BattlePoints Streak")]
    [InlineData(BattleKind.RANK_MATCHI, Master, 5, "MasterPoints BattlePoints")]
    [InlineData(BattleKind.FREE_MATCHI, Master, 5, "BattlePoints Streak")]
    [InlineData(BattleKind.PUZZLE, 1, 5, "Puzzle")]
    [InlineData(BattleKind.ROOM_MATCHI, 1, 5, "")]
    public void Each_battle_shows_what_it_changes(BattleKind kind, int rank, int wins, string rows)
    {
        using var game = Open(new() { winning_num = wins }, rank, kind);
        var list = game.Root.Find("RankPoints")!.Parent!;
        Assert.Equal(rows, string.Join(' ', list.Children.Where(row => row.Active).Select(row => row.Name)));
        Assert.Equal(rows is not "", list.ActiveInTree);
    }

    [Theory]
    [InlineData(BattleKind.FREE, "105 pt", "120 pt")]
    [InlineData(BattleKind.RANK_MATCHI, "88 pt", "95 pt")] // the bonus has a count of its own
    public void Taps_bring_the_count_to_its_end_at_once(BattleKind kind, string passed, string end)
    {
        using var game = Open(new() { before = 85, after = 100, wsb = 5, examination = "up", bp = 120 }, rank: 1, kind);
        game.RunUntil(() => game.Texts.Contains(passed));
        game.Tap("Result"); // the panel itself
        game.RunFrames(2);
        Assert.Contains(end, game.Texts);
    }

    [Fact]
    public void A_tap_on_a_banner_ends_it()
    {
        using var game = Open(new() { before = 85, after = 100, examination = "up" }, rank: 1);
        game.RunUntil(() => game.Texts.Contains("Rank up"));
        game.RunSeconds(0.7);
        game.Tap("Banner/Title");
        game.RunFrames(2);
        Assert.DoesNotContain("Rank up", game.Texts);
    }

    [Fact]
    public void Quick_taps_that_skip_do_not_leave_the_result_unread()
    {
        using var game = Open(new() { bp = 120 }, rank: 1, BattleKind.FREE);
        game.RunUntil(() => game.Texts.Contains("105 pt"));
        for (var tap = 0; tap < 3; tap++)
        {
            game.Tap("RightButton"); // appears after the first tap
            game.RunSeconds(0.2);
        }
        Assert.Equal(SceneName.SceneGameResult, game.Screen?.SceneID);
    }

    [Theory]
    [InlineData(true, "Go on", StoryProg.next, 7)]
    [InlineData(false, "To the story", StoryProg.reset, 0)]
    public void The_result_of_a_battle_decides_how_its_story_continues(bool isWon, string button, StoryProg progress, int stage)
    {
        using var game = Open(new() { before = 1, after = isWon ? 1 : 0 }, rank: 1, BattleKind.STORY);
        (game.Stage.Data.Story.leaderid, game.Stage.SingleStatus.selectstory) = (XiangYu, 7);
        game.Define(SceneName.SceneStory, static node => new SampleScreen(node));
        WaitForButtons(game);
        Assert.Equal(!isWon, game.Texts.Contains("Again"));
        Assert.Contains(button, game.Texts);
        game.Tap("RightButton");
        game.WaitFor(SceneName.SceneStory);
        Assert.Equal(new STORYPARAMS(XiangYu, progress, stage), game.Screen!.Argument);
    }

    [Fact]
    public void Between_a_victory_and_the_next_scene_only_a_reward_is_shown()
    {
        using var game = Open(new(), rank: 1, BattleKind.STORY);
        game.Define(SceneName.SceneStory, static node => new SampleScreen(node));
        var missions = game.Stage.SD.sd_Mission;
        game.Stage.DATA.advanced_missions = [new() { mission_id = missions[0].ID, is_achieved = true }, new() { mission_id = missions[1].ID }];
        game.WaitFor(SceneName.SceneMissionProgress);
        game.RunSeconds(1);
        game.Tap("Button_Close");
        game.WaitFor(SceneName.SceneStory);
    }

    [Theory]
    [InlineData(BattleKind.FREE, BGM.Menus)]
    [InlineData(BattleKind.RANK_MATCHI, BGM.Menus)]
    [InlineData(BattleKind.STORY, BGM.XiangYu)]
    public void Music_plays_while_the_deck_for_another_battle_is_chosen(BattleKind kind, int music)
    {
        using var game = Open(new() { before = 100, after = 99 }, rank: 1, kind);
        (game.Stage.DATA.user_decks, game.Stage.Data.Story.leaderid) = ([], XiangYu);
        game.Define(SceneName.SceneDeckSelect, static node => new SampleScreen(node));
        WaitForButtons(game);
        game.Tap("LeftButton");
        game.WaitFor(SceneName.SceneDeckSelect);
        Assert.Equal($"music {music}", game.Sounds.Last(sound => sound.StartsWith("music")));
    }

    static TestStage Open(BattleResultInfo info, int rank, BattleKind kind = BattleKind.RANK_MATCHI)
    {
        var game = GameStage.Start();
        game.Stage.DATA.pc = new() { tutorial_id = int.MaxValue, rank = rank };
        var leader = game.Stage.Data.Card.GetCardData(XiangYu)!;
        game.SetScene("SceneGameResult", new BattleOutcome(leader, IsWon: info.after >= info.before, kind, info, rank, BattlePoints: 100, NewOpponents: []));
        return game;
    }

    static void WaitForButtons(TestStage game, Action? onFrame = null) => game.RunUntil(() =>
    {
        onFrame?.Invoke();
        return game.Root.Find("RightButton")?.GetInParents<Group>() is { CatchesPointer: true };
    });
}
