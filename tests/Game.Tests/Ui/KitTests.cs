namespace Morvesk.Tests;

public sealed class KitTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly Node place;

    public KitTests() => place = test.Root.Place(400, 600);

    public void Dispose() => test.Dispose();

    [Fact]
    public void Strips_are_cut_off_a_place_and_the_rest_grows_with_it()
    {
        var (top, left, bottom) = (place.Top(50, gap: 10), place.Left(100, gap: 0), place.Bottom(90, gap: 10));
        var rest = place.Rest();
        Assert.Equal(new(-200, 250, 400, 50), top.Bounds);
        Assert.Equal(new(-200, -300, 100, 540), left.Bounds);
        Assert.Equal(new(-100, -300, 300, 90), bottom.Bounds);
        Assert.Equal(new(-100, -200, 300, 440), rest.Bounds);

        place.Size = new(500, 800);
        Assert.Equal(new(400, 640), rest.Size);
    }

    [Fact]
    public void Placing_one_part_of_a_component_moves_all_of_it()
    {
        place.ListRow(200).At(Anchor.TopLeft);
        place.Counter("coin").At(Anchor.TopLeft);
        place.Gauge().At(Anchor.TopLeft);
        Assert.All(place.Children, whole => Assert.Equal((-200, 300), (whole.Bounds.Left, whole.Bounds.Top)));
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(300, true, true)]
    [InlineData(600, true, false)]
    public void A_list_is_shaded_where_it_goes_on(float distance, bool above, bool below)
    {
        var rows = place.Scroll(gap: 0);
        rows.Place(300, 1200);
        test.Frames();
        test.ScrollTo(rows.Parent!, distance);
        Assert.Equal((above, below), (IsSeen("shadow-down"), IsSeen("shadow-up")));

        bool IsSeen(string shade) => rows.Parent!.Find(shade)!.Get<Image>() is { IsActive: true, Tint.A: > 0 };
    }

    [Fact]
    public void Long_words_get_smaller_letters_instead_of_more_room()
    {
        var line = place.Label("Short").Within(120);
        var button = place.GoldButton("Button", "OK", "", () => { });
        test.Frames();
        var (usual, onButton) = (line.Size, SizeOn(button));

        line.Value = button.Label = "Something that nobody has thought of";
        test.Frames();
        Assert.InRange(line.Size, 17, usual - 1);
        Assert.InRange(SizeOn(button), 17, onButton - 1);

        line.Value = "Short";
        test.Frames();
        Assert.Equal(usual, line.Size);

        static float SizeOn(PushButton button) => button.Node.GetAll<Text>().Single().Size;
    }

    [Fact]
    public void Text_can_be_read_on_every_background()
    {
        var onParchment = place.Parchment().Label("ink");
        var onLacquer = place.Board().Label("bone");
        var onPicture = place.Label("rimmed");
        Assert.Equal((Colours.Ink, null), (onParchment.Tint, onParchment.Outline));
        Assert.Equal((Colours.Bone, null), (onLacquer.Tint, onLacquer.Outline));
        Assert.NotNull(onPicture.Outline);
    }
}
