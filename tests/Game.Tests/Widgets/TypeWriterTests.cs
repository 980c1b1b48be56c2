namespace Morvesk.Tests;

public sealed class TypeWriterTests : IDisposable
{
    // 0.1 s for each letter, and as much for each frame.
    readonly TestStage test = new() { FrameRate = 10 };
    readonly Text text;
    readonly Sample writer;

    public TypeWriterTests()
    {
        text = new(new Node("Message", test.Root));
        writer = new(text) { advSpeed = 0.1f };
    }

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("abc", "1 2 3")]
    [InlineData("a<color=#ff0000>bc</color>de", "1 4 5")]
    [InlineData("a<size=30>bc</size>", "1 3")]
    [InlineData("<size=30>a\nb</size>cd", "4 5")]
    [InlineData("<size=30><color=#ff0000>a\nb</color></size><size=20>c</size>de", "5 6")]
    [InlineData("1 < 2", "1 2 3 4 5")]
    [InlineData("", "")]
    public void Marked_up_words_appear_all_at_once_with_the_next_letter(string message, string shown)
    {
        writer.dispMessage = message;
        var writing = writer.Run(writer.MessageTypeWriter);
        var visibleLengths = new List<int>();
        while (!writing.IsDone)
        {
            visibleLengths.Add(VisibleLength);
            test.RunFrames();
        }
        if (visibleLengths.LastOrDefault() != VisibleLength || visibleLengths.Count == 0 && message.Length > 0)
            visibleLengths.Add(VisibleLength);
        Assert.Equal(shown, string.Join(' ', visibleLengths));
        Assert.Equal((message, 1), (text.Value, writer.EndCount));
    }

    [Fact]
    public void It_waits_while_it_is_stopped_and_shows_the_rest_at_once_when_told()
    {
        writer.dispMessage = "A long message.";
        var writing = writer.Run(writer.MessageTypeWriter);
        writer.isStop = true;
        test.RunSeconds(1);
        Assert.Equal(1, VisibleLength);
        writer.isStop = false;
        test.RunFrames(2);
        Assert.Equal(3, VisibleLength);

        writer.EndTypeWriter();
        test.RunFrames(1);
        Assert.Equal((15, true, 2), (VisibleLength, writing.IsDone, writer.EndCount));
    }

    int VisibleLength => Math.Min(text.MaxVisibleLength, text.Length);

    sealed class Sample(Text text) : TypeWriter(text)
    {
        public int EndCount { get; private set; }

        public override void EndTypeWriter()
        {
            base.EndTypeWriter();
            EndCount++;
        }
    }
}
