namespace Morvesk.Tests;

public sealed class MovableScrollViewTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    int extraHeight;

    public void Dispose() => test.Dispose();

    // Tall rows above low ones, and the other way round, are where rows are lost or pile up.
    [Theory]
    [InlineData(250, 250)]
    [InlineData(900, 60)]
    [InlineData(60, 900)]
    public void Rows_of_all_heights_follow_each_other_without_a_gap(float upper, float lower)
    {
        var list = CreateList(60, num => num < 15 ? upper : lower + num % 3 * 20);
        for (var distance = 0f; GetVisibleEntries(list)[^1] < 59; distance += 130)
            test.ScrollTo(list.Node, distance);
        for (var distance = GetContentHeight(list) - 700; distance >= 0; distance -= 170)
        {
            test.ScrollTo(list.Node, distance);
            GetVisibleEntries(list);
        }
        test.ScrollTo(list.Node, 0);
        Assert.Equal(0, GetVisibleEntries(list)[0]);
    }

    [Fact]
    public void A_refresh_begins_with_the_first_entry()
    {
        var list = CreateList(40, _ => 200 + extraHeight);
        test.ScrollTo(list.Node, 900);
        test.ScrollTo(list.Node, 1800);
        (list.totalItem, extraHeight) = (5, 40);
        test.Run(list.ScrollViewReflesh);
        test.RunFrames();
        Assert.Equal([0, 1, 2], GetVisibleEntries(list));
        Assert.Equal(5 * 240, GetContentHeight(list));
    }

    [Fact]
    public void Tall_rows_can_be_scrolled_however_few_they_are()
    {
        var list = CreateList(2, _ => 600);
        test.Drag("Row1", new(0, 650));
        test.RunSeconds(1);
        Assert.Equal(list.Node.Bounds.Bottom, test.Find("Row2").Bounds.Bottom);
    }

    MovableScrollView CreateList(int total, Func<int, float> getHeight)
    {
        var list = new MovableScrollView(new("List", test.Root) { Size = new(600, 700) }, node => new SampleTallRow(node, getHeight)) { totalItem = total };
        test.Run(list.Init);
        test.RunFrames();
        return list;
    }

    static float GetContentHeight(MovableScrollView list) => list.Node.Get<ScrollView>()!.Content.Size.Y;

    static int[] GetVisibleEntries(MovableScrollView list) => VisibleRows.GetEntries<SampleTallRow>(list.Node, row => row.Entry);
}
