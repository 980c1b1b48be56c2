using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class PageSnapTests : IDisposable
{
    readonly TestStage test = new();
    readonly PageSnap snap;
    readonly List<string> turns = [];

    public PageSnapTests()
    {
        snap = new(new Node("pages", test.Root) { Size = new(500, 300) });
        for (var i = 0; i < 4; i++)
            snap.Add(new Node($"Page_{i}", snap.Content) { Size = new(500, 300) });
        snap.TurnStarted += () => turns.Add("start");
        snap.TurnEnded += () => turns.Add("end");
    }

    public void Dispose() => test.Dispose();

    // A quick swipe turns the page though it is short; a slow drag must pass the middle. Never more than one page.
    [Theory]
    [InlineData(1, -100, true, 2)]
    [InlineData(1, 100, true, 0)]
    [InlineData(1, -200, false, 1)]
    [InlineData(1, -280, false, 2)]
    [InlineData(1, -1200, false, 2)]
    [InlineData(0, 300, true, 0)]
    [InlineData(3, -300, true, 3)]
    public void A_swipe_turns_to_the_next_page(int from, float distance, bool isQuick, int to)
    {
        snap.Begin(from);
        if (isQuick)
            test.Flick("pages", new(distance, 0));
        else
            test.Drag("pages", new(distance, 0));
        test.RunSeconds(1);
        Assert.Equal(to, snap.Current);
        Assert.Equal($"Page_{to}", GetVisiblePage());
        Assert.Equal(["start", "end"], turns);
    }

    // At 30 frames a second a quick swipe is over in two or three of them. In the last one the finger may go half of the way, or only lift.
    [Theory]
    [InlineData(-30, -80)]
    [InlineData(-130, 0)]
    public void The_last_moment_of_a_swipe_counts_too(float distance, float last)
    {
        test.FrameRate = 30;
        snap.Begin(1);
        test.Press("pages");
        test.Move(new(distance, 0), frames: 2);
        test.Send(Input.Release(test.Stage.Pointer.PixelPosition + new Vector2(last, 0)));
        Assert.Equal(2, snap.Current);
    }

    [Fact]
    public void It_turns_no_pages_before_it_has_begun()
    {
        snap.Next();
        test.Flick("pages", new(-300, 0));
        Assert.Equal(0, snap.Current);

        snap.Begin(1);
        Assert.Equal("Page_1", GetVisiblePage());
        test.RunFrames();
        snap.Next();
        Assert.Equal((2, test.Stage.Clock.Frame), (snap.Current, snap.LastChangedFrame));
        Assert.Equal("Page_1", GetVisiblePage());
        test.RunFrames(3);
        snap.Next();
        snap.Next();
        test.RunSeconds(1);
        Assert.Equal((3, "Page_3"), (snap.Current, GetVisiblePage()));
        Assert.Equal(["start", "end"], turns);

        snap.GoTo(0);
        snap.JumpToCurrent();
        Assert.Equal("Page_0", GetVisiblePage());
        snap.Current = 2;
        snap.Current = 9;
        Assert.Equal((2, "Page_2"), (snap.Current, GetVisiblePage()));
    }

    // A grid shows any number of entries with three pages of tiles, which it moves on as the player turns.
    [Fact]
    public void Pages_may_change_places_come_and_go_while_it_stands_still()
    {
        snap.Begin();
        snap.Current = 3;
        (snap.Pages[0].Position, snap.Pages[3].Position) = (snap.Pages[3].Position, snap.Pages[0].Position);
        test.RunFrames();
        Assert.Equal("Page_0", GetVisiblePage());

        snap.Enabled = false;
        snap.Content.Position = new(-70, 0);
        test.RunFrames(3);
        Assert.Equal(-70, snap.Content.Position.X);
        var last = snap.RemoveAt(3);
        snap.RemoveAt(2);
        Assert.Equal(1, snap.Current);
        snap.Add(last);
        snap.LayOut();
        snap.Enabled = true;
        test.RunFrames();
        Assert.Equal("Page_1", GetVisiblePage());
        snap.Next();
        test.RunSeconds(1);
        Assert.Equal("Page_3", GetVisiblePage());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Pages_follow_the_size_of_the_view_if_wanted(bool follows)
    {
        snap.RepositionsOnResize = follows;
        snap.Begin(2);
        (snap.Pages[1].Position, snap.Pages[2].Position) = (snap.Pages[2].Position, snap.Pages[1].Position);
        snap.Node.Size = new(600, 300);
        test.RunFrames();
        Assert.Equal("Page_1", GetVisiblePage());
        Assert.Equal(follows ? 600 : 500, snap.Pages[2].Bounds.Center.X - snap.Pages[0].Bounds.Center.X);
    }

    [Fact]
    public void It_may_begin_before_its_layout_has_given_it_a_size()
    {
        snap.Node.Size = default;
        snap.Begin(2);
        test.RunFrames();
        snap.Node.Size = new(500, 300);
        test.RunFrames();
        Assert.Equal("Page_2", GetVisiblePage());
    }

    [Fact]
    public void The_wheel_turns_one_page_at_a_time_and_a_press_is_noticed()
    {
        snap.Begin();
        test.TurnWheel("pages", -1);
        test.TurnWheel("pages", -3);
        test.RunSeconds(1);
        Assert.Equal(1, snap.Current);

        test.Press("Page_1");
        Assert.True(snap.IsPointerDown);
        test.Release();
        Assert.False(snap.IsPointerDown);
    }

    string GetVisiblePage() => snap.Pages.Single(page => Math.Abs(page.Bounds.Center.X) < 1).Name;
}
