using System.Numerics;
using static Morvesk.Platform.Wait;

namespace Morvesk.Platform.Tests;

public sealed class TweenTests : IDisposable
{
    readonly TestStage test = new();
    readonly Node node;
    readonly Image image;

    public TweenTests()
    {
        node = new("Panel", test.Root) { Position = new(10, 20), Size = new(100, 50) };
        image = new(node);
    }

    public void Dispose() => test.Dispose();

    public static TheoryData<string, Func<Node, Tween>, Func<Node, object>, object, object> Changes => new()
    {
        { "Move", node => node.Move(new(30, 40), 1), node => node.Position, new Vector2(25, 35), new Vector2(30, 40) },
        { "MoveX", node => node.MoveX(30, 1), node => node.Position, new Vector2(25, 20), new Vector2(30, 20) },
        { "MoveY", node => node.MoveY(40, 1), node => node.Position, new Vector2(10, 35), new Vector2(10, 40) },
        { "MoveDepth", node => node.MoveDepth(8, 1), node => node.Depth, 6f, 8f },
        { "MoveLocal", node => node.MoveLocal(new(30, 40, 8), 1), node => node.LocalPosition, new Vector3(25, 35, 6), new Vector3(30, 40, 8) },
        { "MoveWorld", node => node.MoveWorld(new(30, 40, 8), 1), node => node.WorldPosition, new Vector3(25, 35, 6), new Vector3(30, 40, 8) },
        { "Grow", node => node.ScaleTo(3, 1), node => node.Scale, new Vector3(2.5f), new Vector3(3) },
        { "GrowX", node => node.ScaleX(3, 1), node => node.Scale, new Vector3(2.5f, 1, 1), new Vector3(3, 1, 1) },
        { "GrowY", node => node.ScaleY(3, 1), node => node.Scale, new Vector3(1, 2.5f, 1), new Vector3(1, 3, 1) },
        { "Resize", node => node.Resize(new(200, 90), 1), node => node.Size, new Vector2(175, 80), new Vector2(200, 90) },
        { "Recolor", node => node.Get<Image>()!.Recolor(new(0, 0, 0, 0), 1), node => node.Get<Image>()!.Tint, new Color(0.25f, 0.25f, 0.25f, 0.25f), new Color(0, 0, 0, 0) },
        { "Fade", node => node.Get<Image>()!.Fade(0, 1), node => node.Get<Image>()!.Tint, new Color(1, 1, 1, 0.25f), new Color(1, 1, 1, 0) },
        { "Fade group", node => (node.Get<Group>() ?? new(node)).Fade(0, 1), node => node.Get<Group>()!.Opacity, 0.25f, 0f },
        { "FillTo", node => node.Get<Image>()!.FillTo(0, 1), node => node.Get<Image>()!.FillAmount, 0.25f, 0f },
        { "Tween", node => node.Tween(n => n.Pivot.X, (n, x) => n.Pivot = n.Pivot with { X = x }, 1, 1), node => node.Pivot.X, 0.875f, 1f },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void After_half_the_time_three_quarters_are_done_and_at_the_end_the_target_is_met_exactly(
        string name, Func<Node, Tween> start, Func<Node, object> getValue, object halfway, object end)
    {
        // Sixteenths add up exactly.
        test.FrameRate = 16;
        var tween = start(node);
        test.RunSeconds(0.5);
        Assert.True(halfway.Equals(getValue(node)), $"{name} is at {getValue(node)}");
        Assert.False(tween.IsDone);

        test.RunSeconds(0.5);
        Assert.Equal(end, getValue(node));
        Assert.True(tween.IsDone);
    }

    [Theory]
    [InlineData("runs", true, 100)]
    [InlineData("finished", true, 100)]
    [InlineData("killed", false, 50)]
    [InlineData("killed after its end", true, 100)]
    [InlineData("target gone", false, 50)]
    public void Waiting_tells_whether_it_ran_to_its_end(string action, bool ranToEnd, float x)
    {
        node.Position = default;
        bool? result = null;
        var tween = node.MoveX(100, 1, Ease.Linear);
        test.Stage.Run(async () => result = await tween);
        test.RunSeconds(0.5);
        Action act = action switch
        {
            "finished" => tween.Finish,
            "killed" => tween.Kill,
            "target gone" => node.Destroy,
            _ => () => test.RunSeconds(0.5),
        };
        act();
        tween.Kill();
        test.RunFrames();

        Assert.Equal((ranToEnd, x), (result, MathF.Round(node.Position.X, 3)));
        Assert.Equal(ranToEnd, test.Run(async () => await tween));
    }

    [Fact]
    public void It_takes_as_long_as_a_wait_even_on_hidden_things()
    {
        node.Hide();
        var ends = new List<(string, long)>();
        test.Stage.Run(async () =>
        {
            await Seconds(0.05f);
            await Seconds(0.25f);
            ends.Add(("wait", test.Stage.Clock.Frame));
        });
        test.Stage.Run(async () =>
        {
            await Seconds(0.05f);
            await node.MoveY(0, 0.15f);
            await node.MoveY(5, 0.1f);
            ends.Add(("tweens", test.Stage.Clock.Frame));
        });
        test.RunSeconds(1);

        Assert.Equal([("wait", 18), ("tweens", 18)], ends);
        Assert.Equal(5, node.Position.Y);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    public void With_no_duration_it_is_done_in_the_next_frame(float seconds)
    {
        node.MoveX(300, seconds);
        test.RunFrames();
        Assert.Equal(300, node.Position.X);
    }

    [Fact]
    public void Turning_goes_the_shortest_way_and_spinning_through_all_angles()
    {
        node.Rotation = new(0, 0, 350);
        node.RotateTo(new(0, 180, 10), 1, Ease.Linear);
        test.RunSeconds(0.25);
        Assert.Equal(new(0, 45, 355), GetRoundedRotation());
        test.RunSeconds(0.75);
        Assert.Equal(new(0, 180, 10), GetRoundedRotation());

        node.Rotation = default;
        node.Spin(new(0, 360, 0), 1, Ease.Linear);
        test.RunSeconds(0.75);
        Assert.Equal(new(0, 270, 0), GetRoundedRotation());
        test.RunSeconds(0.25);
        Assert.Equal(default, node.Rotation);

        Vector3 GetRoundedRotation() => Vector3.Round(node.Rotation);
    }

    [Theory]
    [InlineData(5, 0, 0)]
    [InlineData(0, 0, -3)]
    [InlineData(-2, 4, 1)]
    public void A_thing_can_turn_to_look_at_a_point(float x, float y, float z)
    {
        var parent = new Node("Board", test.Root) { Rotation = new(0, 30, 0), Scale = new(2), Position = new(7, 8) };
        var figure = new Node("Figure", parent) { Position = new(3, 4) };
        var ahead = new Node("Ahead", figure) { Depth = 1 };
        var direction = new Vector3(x, y, z);
        figure.RotateTo(figure.GetRotationTowards(figure.WorldPosition + direction), 0.2f);
        test.RunSeconds(0.2);

        var actual = Vector3.Normalize(ahead.WorldPosition - figure.WorldPosition);
        Assert.True(Vector3.Distance(Vector3.Normalize(direction), actual) < 0.001f, $"It looks along {actual}.");
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands_still()
    {
        test.Stage.Clock.Scale = 0;
        node.MoveX(100, 1);
        node.MoveY(100, 1).InRealTime();
        test.RunFrame(TimeSpan.FromSeconds(0.1));
        test.RunFrame(TimeSpan.FromSeconds(5));
        Assert.Equal(new(10, 100), node.Position);
    }

    [Fact]
    public void Loops_start_again_or_swing_and_can_be_synchronised()
    {
        node.Position = default;
        var steps = 0;
        var repeated = node.MoveX(100, 1, Ease.Linear).Repeat().OnStep(() => steps++);
        var swinging = node.MoveY(100, 1, Ease.Linear).PingPong();
        var twice = image.Fade(0, 1, Ease.Linear).PingPong(2);
        test.RunSeconds(1.25);
        Assert.Equal((25, 75), (MathF.Round(node.Position.X), MathF.Round(node.Position.Y)));
        Assert.Equal(75, steps);

        swinging.SetTime(repeated.Time - 1);
        Assert.Equal(25, node.Position.Y, 0.01);
        test.RunSeconds(2.75);
        Assert.Equal(Color.White, image.Tint);
        Assert.Equal((true, false), (twice.IsDone, repeated.IsDone));

        // The end of what has none is that of its pass.
        repeated.Finish();
        Assert.Equal((100, true), (node.Position.X, repeated.IsDone));
    }

    [Fact]
    public void A_shaken_thing_stays_near_and_ends_where_it_was()
    {
        var maxDistance = 0f;
        node.Shake(30, 0.5f).OnStep(() => maxDistance = Math.Max(maxDistance, Vector2.Distance(node.Position, new(10, 20))));
        test.RunSeconds(0.5);
        Assert.InRange(maxDistance, 10, 30);
        Assert.Equal(new(10, 20), node.Position);
    }

    [Fact]
    public void A_failing_tween_is_logged_once_and_stops_no_other()
    {
        using var stage = new TestStage { AllowsErrors = true };
        var panel = new Node("Panel", stage.Root);
        var failing = panel.Tween(0, 1, 1, _ => throw new InvalidOperationException("broken"));
        panel.MoveX(100, 0.1f);
        stage.RunSeconds(0.2);

        Assert.Contains("broken", Assert.Single(stage.Journal).Text);
        Assert.Equal((100, true), (panel.Position.X, failing.IsDone));
    }

    [Fact]
    public void Thousands_run_without_garbage()
    {
        for (var i = 0; i < 2000; i++)
        {
            node.MoveX(i, 100);
            node.RotateTo(new(0, 0, i), 100, Ease.InOutBack);
            image.Recolor(Color.Black, 0.05f).PingPong();
        }
        Run(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(50);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                test.Time.Advance(TimeSpan.FromSeconds(0.02));
                test.Stage.Step();
            }
        }
    }
}
