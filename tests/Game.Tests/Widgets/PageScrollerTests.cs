using staticdata;

namespace Morvesk.Tests;

public sealed class PageScrollerTests
{
    [Fact]
    public void Tips_go_round_in_both_directions_one_turn_at_a_time()
    {
        using var test = Start(3);
        var tips = Open(test, autoupdatetime: 0);
        Assert.Equal("Tip 0", GetVisibleTip(test));

        tips.PrevPage();
        tips.PrevPage();
        test.RunUntil(() => GetVisibleTip(test) == "Tip 2");
        Turn(test, tips.NextPage, "Tip 0");
        Turn(test, tips.NextPage, "Tip 1");
    }

    [Fact]
    public void Tips_turn_by_themselves_until_the_screen_leaves()
    {
        using var test = Start(2);
        var tips = Open(test, autoupdatetime: 5);
        test.RunSeconds(4.9);
        Assert.Equal("Tip 0", GetVisibleTip(test));
        test.RunUntil(() => GetVisibleTip(test) == "Tip 1");
        tips.Release();
        test.RunSeconds(12);
        Assert.Equal("Tip 1", GetVisibleTip(test));
    }

    [Fact]
    public void Without_tips_the_page_stays_empty()
    {
        using var test = Start(0);
        var tips = Open(test, autoupdatetime: 1);
        test.RunSeconds(3);
        test.Run(async () => await tips.NextPage());
        Assert.Equal("", GetVisibleTip(test));
    }

    static TestStage Start(int count) => GameStage.Start(data => data.sd_Tips =
        [.. Enumerable.Range(0, count).Select(i => new Tips { ID = i, type = 0, name = $"Tip {i}", message = "Words", gra_id = "tip_leader", version = 1 })]);

    static PageScroller Open(TestStage test, float autoupdatetime)
    {
        var tips = new PageScroller(new Node("Tips", test.Root)) { autoupdatetime = autoupdatetime };
        test.Run(tips.Initialize);
        return tips;
    }

    static void Turn(TestStage test, Func<Routine> turn, string tip)
    {
        test.RunSeconds(0.5);
        test.Run(async () => await turn());
        Assert.Equal(tip, GetVisibleTip(test));
    }

    /// <summary>The title of the page in the middle.</summary>
    static string GetVisibleTip(TestStage test) => string.Join(", ", test.Root.GetAllInChildren<ScrollSnapPartsTips>()
        .Where(page => page.canvasgroup.Opacity == 1 && page.Node.Position.X == 0)
        .Select(page => page.Node.GetAllInChildren<Text>().First().Value));
}
