using System.Collections.Concurrent;

namespace Morvesk.Tests;

public sealed class ScrollControllerTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Nine_rows_show_all_entries_up_to_the_limit()
    {
        var list = CreateList(total: 250, limit: 200);
        for (var distance = 0; distance <= 200 * 100 - 700; distance += 350)
        {
            test.ScrollTo(list.Node, distance);
            Assert.Equal(distance / 100, GetVisibleEntries(list)[0]);
            Assert.Equal(9, list.Node.GetAllInChildren<SampleRow>().Count());
        }
        Assert.Equal(199, GetVisibleEntries(list)[^1]);
        list.ScrollVerticalPositionUpdate(1);
        test.RunFrames();
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], GetVisibleEntries(list));
    }

    [Fact]
    public void Rows_move_when_two_of_them_have_left_the_view_and_come_back_when_none_has()
    {
        var list = CreateList(total: 50);
        Assert.Equal([0, 0, 1, 1, 1, 0], ((float[])[0, 199, 200, 299, 101, 100]).Select(distance =>
        {
            test.ScrollTo(list.Node, distance);
            return list.Node.GetAllInChildren<SampleRow>().Min(row => row.Entry);
        }));
    }

    // Low rows and tall windows need more than nine rows.
    [Fact]
    public void The_view_is_full_of_rows_whatever_its_height()
    {
        var list = CreateList(total: 60, rowHeight: 48);
        foreach (var height in (float[])[700, 950, 600])
        {
            list.Node.Size = new(600, height);
            for (var distance = 0f; distance <= 60 * 48 - height; distance += 77)
            {
                test.ScrollTo(list.Node, distance);
                GetVisibleEntries(list);
            }
        }
    }

    [Fact]
    public void A_list_that_became_shorter_shows_its_end()
    {
        var list = CreateList(total: 100);
        list.ScrollVerticalPositionUpdate(0);
        test.RunFrames();
        list.SetTotalItemCount(20);
        test.Run(list.ScrollViewReflesh);
        Assert.Equal([13, 14, 15, 16, 17, 18, 19], GetVisibleEntries(list));

        list.SetTotalItemCount(0);
        test.Run(list.ScrollViewReflesh);
        Assert.Empty(GetVisibleEntries(list));

        list.SetTotalItemCount(8);
        test.Run(list.ScrollViewReflesh);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], GetVisibleEntries(list));
    }

    [Theory]
    [InlineData(20, 0, 1)]
    [InlineData(27, 10, 0.5)]
    [InlineData(20, 19, 0)]
    [InlineData(7, 3, 1)]
    [InlineData(0, 0, 1)]
    public void An_entry_knows_the_position_that_brings_it_to_the_top(int total, int entry, float position) =>
        Assert.Equal(position, CreateList(total).GetScrollPosition(entry));

    [Fact]
    public void A_list_that_fits_does_not_scroll_and_a_single_entry_can_be_centred()
    {
        var list = CreateList(total: 3);
        test.Flick("Row2", new(0, 200));
        Assert.Equal(list.Node.Bounds.Top, test.Find("Row1").Bounds.Top);

        list.SetTotalItemCount(1);
        list.SetPivot(ScrollController.PivotType.middle);
        test.Run(list.ScrollViewReflesh);
        Assert.Equal(list.Node.Bounds.Center, test.Find("Row1").Bounds.Center);
    }

    [Fact]
    public void A_swipe_that_begins_on_a_button_scrolls_and_does_not_click()
    {
        var clicks = 0;
        var list = CreateList(total: 50);
        new Button(test.Find("Row4")).Clicked += () => clicks++;
        _ = new Image(test.Find("Row4"));
        test.Drag("Row4", new(0, 400));
        Assert.Equal((0, 3), (clicks, GetVisibleEntries(list)[0]));
    }

    [Fact]
    public void A_late_picture_never_lands_on_a_row_that_shows_something_else()
    {
        using var art = new SlowArt("picture 0");
        test.Stage.Assets.Source = art;
        var list = new ScrollController(CreateListNode(), node => new SampleRow(node, 100, num => $"picture {num}")) { totalItem = 50 };
        _ = test.Stage.Run(list.Init);
        var row = list.Node.GetAllInChildren<SampleRow>().First();
        test.RunUntil(() => art.IsWaiting);

        test.ScrollTo(list.Node, 200);
        Assert.Equal(9, row.Entry);
        test.RunUntil(() => row.Icon.Sprite is not null);
        var shown = row.Icon.Sprite;
        art.Release();
        test.RunUntil(() => art.LoadedPictures.Contains("picture 0"));
        test.RunSeconds(0.1);
        Assert.Equal("picture 9", art.GetPictureName(shown));
        Assert.Same(shown, row.Icon.Sprite);
    }

    ScrollController CreateList(int total, int limit = 200, float rowHeight = 100)
    {
        var list = new ScrollController(CreateListNode(), node => new SampleRow(node, rowHeight)) { totalItem = total, limitItem = limit };
        test.Run(list.Init);
        test.RunFrames();
        return list;
    }

    Node CreateListNode() => new("List", test.Root) { Size = new(600, 700) };

    static int[] GetVisibleEntries(ScrollController list) => VisibleRows.GetEntries<SampleRow>(list.Node, row => row.Entry);

    /// <summary>Pictures that come at once, but for one.</summary>
    sealed class SlowArt(string latePicture) : IAssetSource, IDisposable
    {
        readonly ManualResetEventSlim gate = new();
        readonly ConcurrentDictionary<string, Sprite> sprites = [];

        public ICollection<string> LoadedPictures => sprites.Keys;

        public string GetPictureName(Sprite? sprite) => sprites.Single(entry => entry.Value == sprite).Key;

        /// <summary>Whether the late one is being loaded.</summary>
        public bool IsWaiting { get; private set; }

        public void Release() => gate.Set();

        public void Dispose() => gate.Dispose();

        public object? Load(string bundle, string name, Type type)
        {
            if (!name.StartsWith("picture") || name.EndsWith("_mask"))
                return null;
            if (name == latePicture)
            {
                IsWaiting = true;
                gate.Wait();
            }
            return sprites[name] = new(Picture.Paint(4, 4, static _ => { }));
        }
    }
}
