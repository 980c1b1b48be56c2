using static Morvesk.Platform.ExitCondition;

namespace Morvesk.Tests;

public sealed class AnimatorHelperTests : IDisposable
{
    static readonly StateMachine Machine = new StateMachine()
        .State("First", new Motion("first", 0.5f)).To("Second", Ended)
        .State("Second", new Motion("second", 1) { Loops = true }).To("Tagged", Fired("death"))
        .State("Tagged", new Motion("tagged", 1), tag: "end");

    readonly TestStage test = new();
    readonly Animator animator;

    public AnimatorHelperTests()
    {
        animator = new(new Node("Figure", test.Root), Machine);
        test.RunFrames();
    }

    public void Dispose() => test.Dispose();

    // Both untagged states count as one.
    [Theory]
    [InlineData("", 1.5)]
    [InlineData("death", 0.5)]
    [InlineData("hide", 0.1)]
    public void A_wait_for_a_state_always_ends(string cause, double seconds)
    {
        if (cause == "death")
            animator.Trigger("death");
        var waiting = test.Stage.Run(() => animator.WaitAnimation());
        test.RunSeconds(seconds - 0.05);
        Assert.False(waiting.IsDone);
        animator.Node.Active = cause != "hide";
        test.RunSeconds(0.1);
        Assert.True(waiting.IsDone);
    }

    [Fact]
    public void Receivers_beside_an_animator_hear_when_a_state_is_left()
    {
        var receiver = new Receiver(animator.Node);
        var other = new Receiver(new Node("Below", animator.Node));
        _ = new AnimatorEnd(animator, "Second");
        test.RunSeconds(1);
        Assert.Equal(0, receiver.ReceivedCount);
        animator.Trigger("death");
        test.RunFrames(2);
        Assert.Equal((1, 0), (receiver.ReceivedCount, other.ReceivedCount));
    }

    [Fact]
    public void The_figures_of_a_unit_fall_one_by_one()
    {
        var unit = new Node("Unit", test.Root);
        Animator[] figures = [.. Enumerable.Range(0, 5).Select(i => new Animator(new Node($"{i}", unit), Machine))];
        var all = new BattleUnitAnimator(unit);
        test.RunSeconds(0.6);
        test.Stage.Clock.Scale = 2;
        all.Death();
        test.RunSeconds(0.3);
        Assert.InRange(figures.Count(IsDead), 1, 4);
        test.RunSeconds(0.35);
        Assert.All(figures, figure => Assert.True(IsDead(figure)));

        static bool IsDead(Animator figure) => figure.GetState().Name == "Tagged";
    }

    sealed class Receiver(Node node) : Component(node), IRecieveAnimatorState
    {
        public int ReceivedCount { get; private set; }

        public void OnRecieve() => ReceivedCount++;
    }
}
