using static Morvesk.Platform.Wait;

namespace Morvesk.Platform.Tests;

public sealed class StageTests : IDisposable
{
    readonly TestStage test = new() { AllowsErrors = true };

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_frame_runs_its_steps_in_order()
    {
        var steps = new List<string>();
        foreach (var phase in Enum.GetValues<FramePhase>())
            test.Stage.RunEachFrame(phase, () => steps.Add(phase.ToString()));
        _ = new Recorder(test.Root, steps);
        test.Stage.Dispatch(() => steps.Add("delivered"));
        test.Stage.Run(async () =>
        {
            await NextFrame;
            steps.Add("routine");
            // Activated after the updates: it starts in this frame all the same.
            _ = new Recorder(test.Root, steps);
            await EndOfFrame;
            steps.Add("end");
        });

        test.RunFrames();

        // What a system adds comes after what the stage itself does in that phase.
        Assert.Equal(
            "Deliveries delivered Input enable start StartHooks update Update routine Routines enable start LateStartHooks "
            + "Tweens Animators Layout Scroll late late LateUpdate Draw end EndOfFrame",
            string.Join(' ', steps));
    }

    [Theory]
    [InlineData(0.05, 1, 1, 0.05, 0.05)]
    [InlineData(3, 1, 1, 0.1, 3)]
    [InlineData(3, 0.5, 1, 0.05, 3)]
    [InlineData(0.02, 0, 1.5, 0, 0.02)]
    [InlineData(0.02, 8, 1.5, 0.24, 0.02)]
    public void Game_time_is_scaled_and_never_jumps(double frame, float scale, float speed, double game, double real)
    {
        (test.Stage.Clock.Scale, test.Stage.Clock.Speed) = (scale, speed);
        test.RunFrame(TimeSpan.FromSeconds(frame));

        var clock = test.Stage.Clock;
        Assert.Equal((game, real), (Math.Round(clock.Now, 6), Math.Round(clock.RealNow, 6)));
        Assert.Equal((float)game, clock.Delta, 6);
    }

    [Fact]
    public void The_same_seed_gives_the_same_presentation()
    {
        float[] DrawNumbers(int seed)
        {
            using var stage = new TestStage(seed);
            return [.. Enumerable.Range(0, 5).Select(_ => stage.Stage.Random.Between(2, 4))];
        }

        Assert.Equal(DrawNumbers(7), DrawNumbers(7));
        Assert.NotEqual(DrawNumbers(7), DrawNumbers(8));
        Assert.All(DrawNumbers(7), value => Assert.InRange(value, 2, 4));
    }

    [Fact]
    public void A_failing_part_is_logged_and_the_frame_goes_on()
    {
        var hasDrawn = false;
        test.Stage.RunEachFrame(FramePhase.Tweens, () => throw new InvalidOperationException("broken"));
        test.Stage.RunEachFrame(FramePhase.Draw, () => hasDrawn = true);

        test.RunFrames();

        Assert.True(hasDrawn);
        Assert.Contains("broken", Assert.Single(test.Journal).Text);
    }

    [Fact]
    public void What_is_logged_cannot_command_the_terminal() => Assert.Equal("call: ?]52;c;aWQ=?\nrefused", new LogEntry("call", "\e]52;c;aWQ=\a\nrefused", null).ToString());

    [Fact]
    public void A_minimised_window_draws_nothing_while_all_else_goes_on()
    {
        var (updates, pictures) = (0, 0);
        test.Stage.RunEachFrame(FramePhase.Update, () => updates++);
        test.Stage.RunEachFrame(FramePhase.Draw, () => pictures++);
        test.Stage.Window.IsMinimised = true;
        test.RunFrames(2);
        test.Stage.Window.IsMinimised = false;
        test.RunFrames();
        Assert.Equal((3, 1), (updates, pictures));
    }

    sealed class Recorder(Node node, List<string> steps) : Component(node)
    {
        protected override void OnEnable() => steps.Add("enable");
        protected override void OnStart() => steps.Add("start");
        protected override void OnUpdate() => steps.Add("update");
        protected override void OnLateUpdate() => steps.Add("late");
    }
}
