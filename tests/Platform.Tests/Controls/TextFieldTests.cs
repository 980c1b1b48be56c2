using R3;

namespace Morvesk.Platform.Tests;

public sealed class TextFieldTests : IDisposable
{
    readonly TestStage test = new();
    readonly TextField field;

    public TextFieldTests()
    {
        var node = new Node("name", test.Root) { Size = new(300, 60) };
        _ = new Image(node);
        field = new(node) { Placeholder = { Value = "your name" } };
    }

    public void Dispose() => test.Dispose();

    // "|" is the caret and "[ ]" the selection.
    [Theory]
    [InlineData("", "漢字", "漢字|")]
    [InlineData("漢字", "<Home>大", "大|漢字")]
    [InlineData("abc", "<Left><Left>x", "ax|bc")]
    [InlineData("abc", "<Left><Backspace>", "a|c")]
    [InlineData("abc", "<Home><Delete><Delete>", "|c")]
    [InlineData("abc", "<Home><Backspace><End><Delete>", "abc|")]
    [InlineData("abcd", "<Left><+Left><+Left>", "a[bc]d")]
    [InlineData("abcd", "<Left><+Left><+Left><Right>", "abc|d")]
    [InlineData("abcd", "<Left><+Left><+Left>x", "ax|d")]
    [InlineData("abcd", "<Left><+Left><^C><End><^V>", "abcdc|")]
    [InlineData("abcd", "<^A><^X>x<^V>", "xabcd|")]
    [InlineData("a👨‍👩‍👧b", "<Left><Left>x", "ax|👨‍👩‍👧b")]
    [InlineData("ab", "x\ny\t", "abxy|")]
    public void Keys_edit_the_text_at_the_caret(string before, string typed, string after)
    {
        field.Value.Value = before;
        field.Focus();
        foreach (var part in typed.Replace("<", "\0<").Replace(">", ">\0").Split('\0', StringSplitOptions.RemoveEmptyEntries))
        {
            var name = part.Trim('<', '>', '+', '^');
            if (part[0] != '<')
                test.Type(part);
            else if (part[1] == '+')
                test.PressKey(Enum.Parse<Key>(name), Key.Shift);
            else if (part[1] == '^')
                test.PressKey(Enum.Parse<Key>(name), Key.Control);
            else
                test.PressKey(Enum.Parse<Key>(name));
        }
        Assert.Equal(after, DescribeSelection());
    }

    // With Russian letters Ctrl+V comes with an "м". A Chinese word that has begun comes while Control is held, if the player then leaves
    // Chinese with Ctrl+Space. On Windows "ą" comes with AltGr+A, and AltGr as Control and Alt.
    [Theory]
    [InlineData("м", "abcode", Key.Control, Key.V)]
    [InlineData("你", "ab你", Key.Control)]
    [InlineData("ą", "abą", Key.Control, Key.Alt, Key.A)]
    public void A_key_is_a_shortcut_or_a_letter_and_never_both(string letter, string after, params Key[] held)
    {
        test.Stage.Clipboard.Text = "code";
        field.Value.Value = "ab";
        field.Focus();
        foreach (var key in held)
            test.Stage.Inputs.Add(Input.KeyDown(key));
        test.Type(letter);
        Assert.Equal(after, field.Value.Value);
    }

    [Theory]
    [InlineData("", "abcdef", "abcd")]
    [InlineData("abc", "👍", "abc")]
    [InlineData("ab", "👍", "ab👍")]
    [InlineData("abcdef", "", "abcd")]
    public void Nothing_gets_longer_than_the_limit_and_no_character_is_cut(string before, string typed, string after)
    {
        field.Value.Value = before;
        field.MaxLength = 4;
        field.Focus();
        test.Type(typed);
        Assert.Equal(after, field.Value.Value);
    }

    [Fact]
    public void A_filter_drops_unwanted_characters_typed_pasted_or_set()
    {
        field.Accepts = static character => !char.IsSurrogate(character);
        field.Focus();
        test.Type("漢👍字");
        test.Stage.Clipboard.Text = "👍a\uD83D";
        test.PressKey(Key.V, Key.Control);
        Assert.Equal("漢字a", field.Value.Value);
        field.Value.Value = "👍";
        Assert.Equal("", field.Value.Value);
    }

    [Fact]
    public void Spaces_around_a_pasted_code_are_dropped()
    {
        field.MaxLength = 5;
        field.Focus();
        test.Stage.Clipboard.Text = " AB CD\n";
        test.PressKey(Key.V, Key.Control);
        Assert.Equal("AB CD", field.Value.Value);
    }

    [Fact]
    public void Only_the_field_that_was_pressed_last_gets_text()
    {
        test.Type("a");
        test.Tap("name");
        test.Type("b");
        test.Send(Input.Press(default));
        test.Type("c");
        field.Focus();
        field.Node.Hide();
        test.Type("d");
        Assert.Equal("b", field.Value.Value);
    }

    [Fact]
    public void A_field_covered_by_a_window_takes_no_text()
    {
        field.Focus();
        test.Type("a");
        var window = new Image(new Node("window", test.Root).Fill());
        test.RunFrames();
        test.Type("b");
        test.PressKey(Key.Backspace);
        window.Node.Destroy();
        test.RunFrames();
        test.Type("c");
        Assert.Equal("ac", field.Value.Value);
    }

    [Fact]
    public void Changes_are_reported_once_and_the_placeholder_shows_only_without_text()
    {
        var changes = new List<string>();
        field.Value.Subscribe(changes.Add);
        field.Focus();
        test.Type("a");
        test.PressKey(Key.Left);
        field.Value.Value = "a";
        Assert.False(field.Placeholder.Enabled);
        test.PressKey(Key.Delete);
        Assert.True(field.Placeholder.Enabled);
        Assert.Equal(["", "a", ""], changes);
    }

    [Fact]
    public void The_mouse_selects_and_the_caret_stays_in_sight()
    {
        field.Value.Value = "01234567";
        var left = field.ValueText.Node.Rect.Left;
        test.Press("name");
        test.Move(new(left, 0));
        test.Release();
        Assert.Equal((0, 8), field.Selection);

        field.Value.Value = new string('w', 60);
        field.Focus();
        test.RunFrames();
        var textX = field.ValueText.Node.Position.X;
        Assert.Equal(134, GetCaretX(), 3f);

        // Only a caret that leaves the field moves the text.
        test.PressKey(Key.Left);
        Assert.Equal(textX, field.ValueText.Node.Position.X);
        test.PressKey(Key.Home);
        Assert.Equal(-134, GetCaretX(), 3f);

        float GetCaretX() => field.ValueText.Node.WorldPosition.X + field.ValueText.GetCharacterRect(field.CaretIndex).Left;
    }

    string DescribeSelection()
    {
        var (start, end) = field.Selection;
        return start == end ? field.Value.Value.Insert(start, "|") : field.Value.Value.Insert(end, "]").Insert(start, "[");
    }
}
