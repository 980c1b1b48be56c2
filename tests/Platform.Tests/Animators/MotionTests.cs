using static Morvesk.Platform.Wait;

namespace Morvesk.Platform.Tests;

public sealed class MotionTests : IDisposable
{
    readonly TestStage test = new() { FrameRate = 10, AllowsErrors = true };
    readonly Node figure;

    public MotionTests() => figure = new("Figure", test.Root);

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_clip_moves_joints_and_fields_between_its_keys()
    {
        var arm = new Node("Arm", new Node("Body", figure));
        var spark = new Node("Spark", figure);
        var group = new Group(figure);
        Play(new Motion("Wave")
            .Rotate("Arm", (0, 10), (0.4f, 50), (0.8f, 0, Ease.InQuad))
            .MoveX("Body", (0.2f, 5), (0.4f, 15))
            .MoveY("Tail of another figure", (0, 1), (1, 2))
            .Show("Spark", 0.3f, 0.6f)
            .Fade("", (0, 0), (0.8f, 1)));

        var frames = new List<string>();
        for (var i = 0; i < 11; i++)
        {
            test.RunFrames();
            if (i % 2 == 0)
                frames.Add($"{arm.Angle:0.#} {arm.Parent!.Position.X:0.#} {spark.Active} {group.Opacity:0.##}");
        }
        Assert.Equal(["10 5 False 0", "30 5 False 0.25", "50 15 True 0.5", "37.5 15 False 0.75", "0 15 False 1", "0 15 False 1"], frames);
    }

    [Theory]
    [InlineData(false, 0, "Start@0 Hit(2)@5 Done@10")]
    [InlineData(true, 0, "Start@0 Hit(2)@5 Done@10 Start@10 Hit(2)@15 Done@20 Start@20")]
    [InlineData(false, 0.5f, "Hit(2)@0 Done@5")]
    [InlineData(false, 0.6f, "Done@4")]
    public void A_clip_calls_handlers_at_their_times(bool loops, float from, string calls)
    {
        var listener = new Listener(figure);
        Play(new Motion("Blow") { Loops = loops }.Call(1, "Done").Call(0, "Start").Call(0.5f, "Hit", 2), from);
        test.RunFrames(24);

        Assert.Equal(calls, string.Join(' ', listener.Calls));
        Assert.Empty(test.Journal);
    }

    [Fact]
    public void A_handler_may_wait_and_what_goes_wrong_is_logged()
    {
        var listener = new Listener(figure);
        Play(new Motion("Blow").Call(0, "Wait").Call(0, "Break").Call(0, "Missing").Call(0.1f, "Done"));
        test.RunSeconds(1);

        Assert.Equal(["Done@1", "Waited@5"], listener.Calls);
        Assert.Equal(2, test.Journal.Count);
        Assert.Contains(test.Journal, entry => entry.Text.Contains("Missing()"));
        Assert.Contains(test.Journal, entry => entry.Text.Contains("broken"));
    }

    [Fact]
    public void A_clip_that_destroys_its_node_is_over()
    {
        var listener = new Listener(figure);
        Play(new Motion("Blow").Call(0.2f, "Vanish").Call(0.2f, "Done").Call(0.3f, "Done"));
        test.RunSeconds(1);

        Assert.True(figure.IsGone);
        Assert.Empty(listener.Calls);
        Assert.Empty(test.Journal);
    }

    void Play(Motion motion, float from = 0) =>
        new Animator(figure, new StateMachine().State("Only", motion)).Play("Only", from);

    sealed class Listener(Node node) : Component(node)
    {
        long CurrentFrame => Stage.Clock.Frame - 1;

        public List<string> Calls { get; } = [];

        public void Start() => Calls.Add($"Start@{CurrentFrame}");

        public void Hit(int strength) => Calls.Add($"Hit({strength})@{CurrentFrame}");

        public void Done() => Calls.Add($"Done@{CurrentFrame}");

        public async Task Wait()
        {
            await Seconds(0.5f);
            Calls.Add($"Waited@{CurrentFrame}");
        }

        public void Vanish() => Node.Destroy();

        public void Break() => throw new InvalidOperationException("broken");
    }
}
