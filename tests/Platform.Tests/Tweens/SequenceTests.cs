namespace Morvesk.Platform.Tests;

public sealed class SequenceTests : IDisposable
{
    readonly TestStage test = new() { FrameRate = 10 };
    readonly Node node;
    readonly List<string> events = [];

    public SequenceTests() => node = new("Panel", test.Root);

    public void Dispose() => test.Dispose();

    [Fact]
    public void Parts_run_one_after_another_together_or_at_their_time()
    {
        var sequence = node.Sequence()
            .Then(node.MoveX(100, 0.4f, Ease.Linear))
            .With(node.MoveY(100, 0.2f, Ease.Linear))
            .Pause(0.2f)
            .Call(() => Record("call"))
            .Then(node.MoveX(0, 0.2f, Ease.Linear))
            .At(0.3f, node.MoveY(0, 0.1f, Ease.Linear));
        for (var i = 0; i < 10; i++)
        {
            Record("");
            test.RunFrames();
        }

        // The first frame is the one in which it begins to count.
        Assert.Equal("0,0 25,50 50,100 75,100 100,0 100,0 call100,0 100,0 50,0 0,0 0,0", string.Join(' ', events));
        Assert.True(sequence.IsDone);
    }

    [Theory]
    [InlineData("repeat", "20,50 100,50 0,50 20,50 100,50 0,50 20,50 100,50 0,50")]
    [InlineData("swing", "20,50 100,50 0,50 20,50 100,50 0,50")]
    public void Repeats_start_from_the_old_values_and_make_calls_only_on_the_way_forward(string mode, string calls)
    {
        node.Position = new(20, 50);
        var sequence = node.Sequence()
            .Call(() => Record(""))
            .Then(node.MoveX(100, 0.2f))
            .Call(() => Record(""))
            .Then(node.MoveX(0, 0.2f))
            .Call(() => Record(""));
        _ = mode == "repeat" ? sequence.Repeat(3) : sequence.PingPong(1.5f);
        test.RunSeconds(1.21);

        Assert.Equal(calls, string.Join(' ', events));
        Assert.Equal((0, true), (node.Position.X, sequence.IsDone));
    }

    [Fact]
    public void A_swinging_sequence_comes_back_to_where_it_began()
    {
        node.Position = new(20, 0);
        node.Sequence().Then(node.MoveX(100, 0.2f)).Then(node.MoveX(0, 0.2f)).PingPong(1);
        test.RunSeconds(0.6);
        Assert.Equal(100, node.Position.X, 0.01);
        test.RunSeconds(0.2);
        Assert.Equal(20, node.Position.X);
    }

    [Fact]
    public void Finishing_runs_what_is_left_and_killing_does_not()
    {
        var finished = Start();
        var killed = Start();
        test.RunSeconds(0.1);
        finished.Finish();
        killed.Kill();
        test.RunSeconds(1);
        Assert.Equal("100,0 7,0", string.Join(' ', events));

        Sequence Start() => node.Sequence()
            .Then(node.MoveX(100, 0.5f)).Call(() => Record(""))
            .Then(node.MoveX(7, 0.5f)).Call(() => Record(""));
    }

    [Fact]
    public void It_survives_the_loss_of_a_parts_target_but_not_of_its_own()
    {
        var other = new Node("Other", test.Root);
        node.Sequence().Then(other.MoveX(100, 0.3f)).Then(node.MoveX(5, 0.1f)).Call(() => Record("end"));
        node.Sequence().Pause(0.6f).Call(() => Record("too late"));
        test.RunSeconds(0.1);
        other.Destroy();
        test.RunSeconds(0.4);
        node.Destroy();
        test.RunSeconds(0.4);
        Assert.Equal(["end5,0"], events);
    }

    [Fact]
    public void Killing_a_sequence_ends_the_wait_for_its_parts()
    {
        var part = node.MoveX(100, 1);
        var sequence = node.Sequence().Pause(1).Then(part);
        test.Stage.Run(async () => events.Add($"{await part}"));
        test.RunSeconds(0.5);
        sequence.Kill();
        test.RunFrames();
        Assert.Equal(["False"], events);
    }

    void Record(string text) => events.Add($"{text}{node.Position.X:0},{node.Position.Y:0}");
}
