using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class TextTests : IDisposable
{
    readonly TestStage test = new();

    public TextTests() => test.Stage.Register(new Fonts(test.Stage.Log, new SquareFonts()));

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("<size=20>あ</size>い", false, 2, 30)]
    [InlineData("<size=20>あ<size=\"40\">い</size>う</size>", false, 3, 80)]
    [InlineData("<color=#ffbb00>あ</color>", false, 1, 10)]
    [InlineData("<color=#ffbb00>あ</color>", true, 24, null)]
    [InlineData("あ<い", false, 3, null)]
    [InlineData("<color=gold>あ", false, 13, null)]
    [InlineData("</size>あ", false, 8, null)]
    [InlineData("<size=1e30>", false, 11, null)]
    public void Tags_change_the_text_and_everything_else_is_shown(string value, bool isPlain, int length, int? width)
    {
        var text = Add(value);
        text.IsPlain = isPlain;
        Assert.Equal(length, text.Length);
        if (width is not null)
            Assert.Equal(width.Value, text.PreferredWidth, 0.01f);
    }

    [Fact]
    public void A_typed_name_cannot_change_the_text_around_it()
    {
        var name = "<size=99>うえ</size>";
        var expected = Add(name);
        expected.IsPlain = true;
        Assert.Equal(expected.PreferredWidth + 10, Add($"<color=#ff0000>{Markup.Escape(name)}</color>あ").PreferredWidth, 0.01f);
    }

    [Fact]
    public void Letters_have_the_colour_of_the_innermost_tag_and_fade_with_the_text()
    {
        var text = Add("あ<color=#ff0000>い<color=\"#00ff0080\">う</color>え</color>お");
        text.Tint = new(0, 0, 1, 0.5f);
        text.MaxVisibleLength = 4;
        Assert.Equal([0x80800000u, 0x80000080u, 0x40004000u, 0x80000080u], GetQuads().Select(quad => quad.Color));
    }

    [Fact]
    public void Letters_that_come_later_do_not_move_those_before_them()
    {
        var text = Add("あい\nうえ");
        var all = GetQuads();
        text.MaxVisibleLength = 4;
        Assert.Equal(all[..3], GetQuads());
        text.MaxVisibleLength = 0;
        Assert.Empty(GetQuads());
    }

    [Fact]
    public void Every_character_has_a_place()
    {
        var text = Add("あ<size=20>い</size>\nう");
        (text.Align, text.VerticalAlign, text.LineHeight, text.Node.Size) = (TextAlign.Right, VerticalAlign.Top, 1, new(100, 100));

        Assert.Equal(new(20, 30, 10, 20), Round(text.GetCharacterRect(0)));
        Assert.Equal(new(30, 30, 20, 20), Round(text.GetCharacterRect(10)));
        Assert.Equal(new(50, 30, 0, 20), Round(text.GetCharacterRect(text.Value.IndexOf('\n'))));
        Assert.Equal(new(40, 20, 10, 10), Round(text.GetCharacterRect(text.Value.Length - 1)));
        Assert.Equal(new(50, 20, 0, 10), Round(text.GetCharacterRect(text.Value.Length)));

        text.Value = "あ\n";
        Assert.Equal(new(50, 30, 0, 10), Round(text.GetCharacterRect(2)));
        text.Value = "";
        Assert.Equal(new(50, 40, 0, 10), Round(text.GetCharacterRect(0)));
    }

    // Otherwise small letters blur.
    [Theory]
    [InlineData(360, 640, 0, 1)]
    [InlineData(1280, 800, 0, 1)]
    [InlineData(2160, 3840, 0, 1)]
    [InlineData(2160, 3840, 1136, 1)]
    [InlineData(640, 1136, 0, 0.63f)]
    public void Letters_at_rest_cover_whole_pixels(int width, int height, int pictureHeight, float scale)
    {
        test.Stage.Window.MaxPictureHeight = pictureHeight;
        var text = Add("Hegemon 項羽");
        (text.Node.Position, text.Node.Scale) = (new(17.3f, 20.7f), new(scale));
        test.RunFrames();
        test.Stage.Inputs.Add(Input.Resize(new(width, height)));
        test.RunFrames(10);

        var window = test.Stage.Window;
        foreach (var batch in test.Stage.DrawList.Batches)
        {
            var corners = test.Stage.DrawList.Vertices.Slice(batch.FirstVertex, 4);
            var (start, end) = (ToPixel(corners[0]), ToPixel(corners[2]));
            Assert.Equal(0, Vector2.Distance(start, new(MathF.Round(start.X), MathF.Round(start.Y))), 0.01f);
            Assert.Equal(new(batch.Picture!.Width - 2, batch.Picture.Height - 2), Vector2.Round(new(end.X - start.X, start.Y - end.Y)));
        }

        Vector2 ToPixel(Vertex corner) => window.ToPicture(new(corner.Position.X, corner.Position.Y));
    }

    [Fact]
    public void Changing_numbers_allocate_nothing_once_their_digits_are_known()
    {
        var text = Add("");
        text.Outline = new(Color.Black, 2);
        string[] values = ["12/30", "<color=#ff0000>3</color>0/21"];
        Step(40);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Step(40);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Step(int times)
        {
            for (var i = 0; i < times; i++)
            {
                text.Value = values[i % 2];
                test.Stage.Step();
            }
        }
    }

    [Fact]
    public void Characters_without_a_font_become_boxes_and_the_log_says_why()
    {
        test.Stage.Register(new Fonts(test.Stage.Log, new SquareFonts(hasJapanese: false)));
        Add("Ｎame～ 項羽 弐"); // wide letters and old numerals have ordinary twins
        Assert.Equal(8, GetQuads().Length);
        Assert.Contains("項", Assert.Single(test.Journal, entry => entry.Kind == "text").Text);
    }

    [Theory]
    [InlineData("斬", false, false)]
    [InlineData("斬", true, true)]
    [InlineData("<color=#ff0000>斬</color> is here", false, true)]
    public void Ornaments_without_a_font_are_left_out_but_names_never_are(string text, bool isPlain, bool isBox)
    {
        test.Stage.Register(new Fonts(test.Stage.Log, new SquareFonts(hasJapanese: false)));
        Add(text).IsPlain = isPlain;
        test.RunFrames();
        Assert.Equal(isBox, test.Journal.Any(static entry => entry.Kind == "text")); // the log reports boxes
    }

    Text Add(string value) => new(new Node("text", test.Root)) { Value = value, Size = 10 };

    /// <summary>The first corner of every letter drawn.</summary>
    Vertex[] GetQuads()
    {
        test.RunFrames();
        return [.. test.Stage.DrawList.Vertices.ToArray().Where((_, i) => i % 4 == 0)];
    }

    static Rect Round(Rect rect) => new(MathF.Round(rect.X), MathF.Round(rect.Y), MathF.Round(rect.Width), MathF.Round(rect.Height));
}
