using R3;
using static Morvesk.Platform.ExitCondition;

namespace Morvesk.Platform.Tests;

public sealed class AnimatorTests : IDisposable
{
    readonly TestStage test = new() { FrameRate = 10 };
    readonly Node node;

    public AnimatorTests() => node = new("Figure", test.Root);

    public void Dispose() => test.Dispose();

    [Fact]
    public void States_report_when_they_begin_and_end()
    {
        var events = new List<string>();
        var animator = new Animator(node, new StateMachine()
            .State("Closed", tag: "rest").To("Opening", Fired("open"))
            .State("Opening", new("Opening", 0.3f)).To("Open", Ended)
            .State("Open", tag: "rest"));
        animator.Entered.Subscribe(state => events.Add($"+{state.Name}@{test.Stage.Clock.Frame}"));
        animator.Exited.Subscribe(state => events.Add($"-{state.Name}@{test.Stage.Clock.Frame}"));
        test.RunFrames(2);
        var rest = animator.GetState();
        animator.Trigger("open");
        test.RunFrames(1);
        Assert.Equal(0, animator.GetState().TagHash);
        test.RunFrames(9);

        Assert.Equal("+Closed@1 -Closed@3 +Opening@3 -Opening@6 +Open@6", string.Join(' ', events));
        Assert.True(rest.TagHash > 0);
        Assert.Equal(rest.TagHash, animator.GetState().TagHash);
    }

    [Theory]
    [InlineData("trigger a", "A")]
    [InlineData("trigger a, reset a", "Idle")]
    [InlineData("trigger both", "Idle")]
    [InlineData("trigger both, number 2", "B")]
    [InlineData("number 2, trigger both", "B")]
    [InlineData("switch", "C")]
    [InlineData("switch, trigger fall", "Fallen")]
    public void Exits_need_all_their_conditions(string steps, string state)
    {
        var animator = new Animator(node, new StateMachine()
            .FromAnyState().To("Fallen", Fired("fall"))
            .State("Idle").To("A", Fired("a")).To("B", Fired("both"), Is("number", 2)).To("C", Is("switch"))
            .State("A").State("B").State("C").State("Fallen"));
        test.RunFrames();
        foreach (var step in steps.Split(", "))
        {
            // A trigger stays set for as long as nothing uses it.
            test.RunFrames(step.StartsWith("reset") ? 0 : 3);
            switch (step.Split(' '))
            {
                case ["trigger", var name]: animator.Trigger(name); break;
                case ["reset", var name]: animator.ResetTrigger(name); break;
                case ["number", var number]: animator.Set("number", int.Parse(number)); break;
                default: animator.Set("switch", true); break;
            }
        }
        test.RunFrames(3);
        Assert.Equal(state, animator.GetState().Name);
    }

    [Fact]
    public void One_trigger_moves_all_layers_once_and_starts_a_state_anew()
    {
        var entries = new List<string>();
        var animator = new Animator(node, new StateMachine()
            .State("Idle").FromAnyState().To("Hurt", Fired("hit")).State("Hurt", new("Hurt", 5))
            .Layer().State("Calm").To("Flash", Fired("hit")).State("Flash", new("Flash", 0.2f)).To("Calm", Ended));
        animator.Entered.Subscribe(state => entries.Add(state.Name));
        test.RunFrames(2);
        animator.Trigger("hit");
        test.RunSeconds(1);
        animator.Trigger("hit");
        test.RunSeconds(1);
        Assert.Equal("Idle Calm Hurt Flash Calm Hurt Flash Calm", string.Join(' ', entries));
        Assert.Equal("Hurt", animator.GetState(0).Name);
    }

    [Fact]
    public void A_lasting_condition_enters_its_state_only_once()
    {
        var entries = new List<string>();
        var animator = new Animator(node, new StateMachine()
            .FromAnyState().To("Smile", Is("mood", 1)).To("Cry", Is("mood", 2)).State("Calm").State("Smile").State("Cry"));
        animator.Entered.Subscribe(state => entries.Add(state.Name));
        foreach (var mood in new[] { 0, 1, 2 })
        {
            animator.Set("mood", mood);
            test.RunFrames(4);
        }
        Assert.Equal(["Calm", "Smile", "Cry"], entries);
    }

    [Theory]
    [InlineData("Long", "", true, 10)]
    [InlineData("Loop", "", true, 5)]
    [InlineData("Leaving", "", true, 5)]
    [InlineData("Hiding itself", "", false, 3)]
    [InlineData("Without clip", "", true, 0)]
    [InlineData("Missing", "", true, 0)]
    [InlineData("Long", "trigger", false, 3)]
    [InlineData("Long", "other play", false, 3)]
    [InlineData("Long", "hide", false, 3)]
    [InlineData("Long", "switch off", false, 3)]
    [InlineData("Long", "destroy", false, 3)]
    [InlineData("Long", "hidden from the start", false, 0)]
    [InlineData("Long", "destroyed long ago", false, 0)]
    public void Waiting_for_the_end_of_a_state_never_hangs(string state, string disturbance, bool ranToEnd, int frames)
    {
        var animator = new Animator(node, new StateMachine()
            .State("Idle").FromAnyState().To("Idle", Fired("stop"))
            .State("Long", new("Long", 1))
            .State("Loop", new("Loop", 0.5f) { Loops = true })
            .State("Leaving", new("Leaving", 0.5f)).To("Idle", Ended)
            .State("Hiding itself", new Motion("Hiding itself", 1).Show("", 0, 0.3f))
            .State("Without clip"));
        if (disturbance == "destroyed long ago")
            node.Destroy();
        test.RunFrames(3);
        node.Active = disturbance != "hidden from the start";
        (bool, long)? end = null;
        // The first step of the clip is in the next frame.
        var start = test.Stage.Clock.Frame + 1;
        test.Stage.Run(async () => end = (await animator.PlayThrough(state), Math.Max(test.Stage.Clock.Frame - start, 0)));
        test.RunFrames(3);
        switch (disturbance)
        {
            case "trigger": animator.Trigger("stop"); break;
            case "other play": animator.Play("Loop"); break;
            case "hide": node.Hide(); break;
            case "switch off": animator.Enabled = false; break;
            case "destroy": node.Destroy(); break;
        }
        test.RunSeconds(3);
        Assert.Equal((ranToEnd, frames), end);
    }

    [Fact]
    public void Speed_0_holds_a_state_at_any_point()
    {
        var animator = new Animator(node, new StateMachine()
            .State("Idle").State("Scroll", new Motion("Scroll").MoveX("", (0, -100), (2, 100)))) { Speed = 0 };
        foreach (var (point, x) in new[] { (0.25f, -50f), (0.75f, 50f), (1f, 100f), (0f, -100f) })
        {
            animator.Play("Scroll", point);
            test.RunFrames(3);
            Assert.Equal((x, point), (node.Position.X, animator.GetState().Progress));
        }
    }

    [Fact]
    public void Progress_continues_past_the_end_at_the_given_speed()
    {
        var animator = new Animator(node, new StateMachine().State("Only", new("Clip", 0.5f))) { Speed = 2 };
        test.RunFrames(11);
        Assert.Equal(4, animator.GetState().Progress, 0.001);
        Assert.Equal((0.5f, 0), (animator.GetLength("Clip"), animator.GetLength("Only")));
    }

    [Fact]
    public void It_pauses_when_switched_off_and_starts_over_when_hidden()
    {
        var animator = new Animator(node, new StateMachine()
            .State("Closed").To("Open", Fired("open")).State("Open", new Motion("Open", 9).MoveX("", (0, 0), (1, 100))));
        test.RunFrames();
        animator.Trigger("open");
        test.RunFrames(6);
        animator.Enabled = false;
        test.RunFrames(5);
        Assert.Equal(50, node.Position.X, 0.01);
        animator.Enabled = true;
        test.RunFrames();
        Assert.Equal(60, node.Position.X, 0.01);

        animator.Trigger("open");
        node.Hide();
        test.RunFrames(2);
        node.Show();
        test.RunFrames(3);
        Assert.Equal("Closed", animator.GetState().Name);

        // What is set while it is hidden counts.
        node.Hide();
        animator.Trigger("open");
        node.Show();
        test.RunFrames(3);
        Assert.Equal("Open", animator.GetState().Name);
    }

    [Fact]
    public void An_exit_to_nowhere_is_refused() =>
        Assert.Throws<InvalidOperationException>(() => new Animator(node, new StateMachine().State("A").To("Bee", Ended)));

    [Fact]
    public void Hundreds_run_without_garbage()
    {
        var machine = new StateMachine().FromAnyState().To("Idle", Fired("idle"))
            .State("Idle", new Motion("Idle") { Loops = true }.Rotate("Arm", (0, 0), (0.5f, 20), (1, 0)).MoveY("", (0, 0), (1, 5)))
            .To("Walking", Fired("walk"), Is("legs", 2));
        machine.State("Walking");
        for (var i = 0; i < 300; i++)
        {
            var figure = new Node("Figure", test.Root);
            _ = new Node("Arm", figure);
            _ = new Animator(figure, machine);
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
