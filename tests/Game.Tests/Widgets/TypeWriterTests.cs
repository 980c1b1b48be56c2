namespace Morvesk.Tests;

public sealed class TypeWriterTests : IDisposable
{
    // 0.1 s for each letter, and as much for each frame.
    readonly TestStage test = new() { Rate = 10 };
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
        var seen = new List<int>();
        while (!writing.IsDone)
        {
            seen.Add(Shown);
            test.Frames();
        }
        if (seen.LastOrDefault() != Shown || seen.Count == 0 && message.Length > 0)
            seen.Add(Shown);
        Assert.Equal(shown, string.Join(' ', seen));
        Assert.Equal((message, 1), (text.Value, writer.Ends));
    }

    [Fact]
    public void It_waits_while_it_is_stopped_and_shows_the_rest_at_once_when_told()
    {
        writer.dispMessage = "A long message.";
        var writing = writer.Run(writer.MessageTypeWriter);
        writer.isStop = true;
        test.Seconds(1);
        Assert.Equal(1, Shown);
        writer.isStop = false;
        test.Frames(2);
        Assert.Equal(3, Shown);

        writer.EndTypeWriter();
        test.Frames(1);
        Assert.Equal((15, true, 2), (Shown, writing.IsDone, writer.Ends));
    }

    int Shown => Math.Min(text.Shown, text.Length);

    sealed class Sample(Text text) : TypeWriter(text)
    {
        public int Ends { get; private set; }

        public override void EndTypeWriter()
        {
            base.EndTypeWriter();
            Ends++;
        }
    }
}
