namespace Morvesk.Tests;

public sealed class KitTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly Node parent;

    public KitTests() => parent = test.Root.Box(400, 600);

    public void Dispose() => test.Dispose();

    [Fact]
    public void Strips_are_cut_off_a_place_and_the_rest_grows_with_it()
    {
        var (top, left, bottom) = (parent.Top(50, gap: 10), parent.Left(100, gap: 0), parent.Bottom(90, gap: 10));
        var remaining = parent.RemainingSpace();
        Assert.Equal(new(-200, 250, 400, 50), top.Bounds);
        Assert.Equal(new(-200, -300, 100, 540), left.Bounds);
        Assert.Equal(new(-100, -300, 300, 90), bottom.Bounds);
        Assert.Equal(new(-100, -200, 300, 440), remaining.Bounds);

        parent.Size = new(500, 800);
        Assert.Equal(new(400, 640), remaining.Size);
    }

    [Fact]
    public void Placing_one_part_of_a_component_moves_all_of_it()
    {
        parent.ListRow(200).At(Anchor.TopLeft);
        parent.Counter("coin").At(Anchor.TopLeft);
        parent.Gauge().At(Anchor.TopLeft);
        Assert.All(parent.Children, child => Assert.Equal((-200, 300), (child.Bounds.Left, child.Bounds.Top)));
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(300, true, true)]
    [InlineData(600, true, false)]
    public void A_list_is_shaded_where_it_goes_on(float distance, bool above, bool below)
    {
        var rows = parent.ScrollList(gap: 0);
        rows.Box(300, 1200);
        test.RunFrames();
        test.ScrollTo(rows.Parent!, distance);
        Assert.Equal((above, below), (IsVisible("shadow-down"), IsVisible("shadow-up")));

        bool IsVisible(string shade) => rows.Parent!.Find(shade)!.Get<Image>() is { IsActive: true, Tint.A: > 0 };
    }

    [Fact]
    public void Long_words_get_smaller_letters_instead_of_more_room()
    {
        var line = parent.Label("Short").FitWidth(120);
        var button = parent.GoldButton("Button", "OK", "", () => { });
        test.RunFrames();
        var (normalSize, onButton) = (line.Size, GetFontSize(button));

        line.Value = button.Label = "Something that nobody has thought of";
        test.RunFrames();
        Assert.InRange(line.Size, 17, normalSize - 1);
        Assert.InRange(GetFontSize(button), 17, onButton - 1);

        line.Value = "Short";
        test.RunFrames();
        Assert.Equal(normalSize, line.Size);

        static float GetFontSize(PushButton button) => button.Node.GetAllInChildren<Text>().Single().Size;
    }

    [Fact]
    public void Text_can_be_read_on_every_background()
    {
        var onParchment = parent.Parchment().Label("ink");
        var onLacquer = parent.Board().Label("bone");
        var onPicture = parent.Label("rimmed");
        Assert.Equal((Colours.Ink, null), (onParchment.Tint, onParchment.Outline));
        Assert.Equal((Colours.Bone, null), (onLacquer.Tint, onLacquer.Outline));
        Assert.NotNull(onPicture.Outline);
    }
}
