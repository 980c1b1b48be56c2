namespace Morvesk.Platform.Tests;

public sealed class LineBreakTests : IDisposable
{
    readonly TestStage test = new();

    public LineBreakTests() => test.Stage.Register(new Fonts(test.Stage.Log, new SquareFonts()));

    public void Dispose() => test.Dispose();

    // Five Japanese characters fit on a line.
    [Theory]
    [InlineData("あいうえおかきくけこさ", "あいうえお|かきくけこ|さ")]
    [InlineData("あいうえお", "あいうえお")]
    [InlineData("あいうえお。かき", "あいうえお。|かき")]
    [InlineData("あいうえお」かき", "あいうえ|お」かき")]
    [InlineData("あいうえお。」か", "あいうえ|お。」か")]
    [InlineData("あいうえ「おか」", "あいうえ|「おか」")]
    [InlineData("あいうえおっかき", "あいうえ|おっかき")]
    [InlineData("あいうえ１２３か", "あいうえ|１２３か")]
    [InlineData("あい|うえおかきく", "あい|うえおかき|く")]
    [InlineData("戦𠮷𠮷𠮷𠮷𠮷戦", "戦𠮷𠮷𠮷𠮷|𠮷戦")]
    [InlineData("あいう unbreakable えお", "あいう |unbreakable |えお")]
    [InlineData("unbreakable", "unbreakable")]
    [InlineData("I don't know", "I don't |know")]
    [InlineData("あい<size=20>うえ</size>おか", "あい<size=20>う|え</size>おか")]
    public void Lines_break_where_readers_expect_it(string text, string lines)
    {
        var panel = new Text(new Node("panel", test.Root)) { Size = 10, Wraps = true };
        Assert.Equal(lines.Replace('|', '\n'), panel.Wrap(text.Replace('|', '\n'), 50));
    }

    [Fact]
    public void A_long_address_continues_on_the_next_line_if_allowed()
    {
        var panel = new Text(new Node("panel", test.Root)) { Size = 10, Wraps = true, BreaksLongWords = true };
        Assert.Equal("at \nunbreakabl\ne or so", panel.Wrap("at unbreakable or so", 50));
    }

    [Fact]
    public void A_text_that_gets_the_width_it_wants_stays_on_one_line()
    {
        var text = new Text(new Node("text", test.Root)) { Value = "Attack 3, health 12 and all the rest", Size = 23, Wraps = true };
        Assert.Equal(text.Measure("x").Y, text.GetPreferredHeight(text.PreferredWidth));
        Assert.Equal(2 * text.Measure("x").Y, text.GetPreferredHeight(text.PreferredWidth - 1));
    }
}
