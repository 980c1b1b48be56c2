namespace Morvesk.Tests;

public sealed class TabSelectTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_tab_shows_only_its_page_and_reports_it()
    {
        var pages = Enumerable.Range(0, 3).Select(i => new Page(new($"Page_{i}", test.Root))).ToArray();
        var tabs = new TabSelect(new("Tabs", test.Root), [.. pages.Select((page, i) => new TabSelect.TabSelectData(test.Root.Tab($"Tab_{i}", "Tab", () => { }), page.Node))]);

        tabs.SelectView(1);
        tabs.SelectView(pages[2].Node);
        Assert.Equal([false, false, true], pages.Select(page => page.Node.Active));
        Assert.Equal([false, false, true], test.Root.GetAllInChildren<Toggle>().Select(tab => tab.IsOn.Value));
        tabs.SelectView(test.Root);
        Assert.Equal([1, 1, 1], pages.Select(page => page.InitCount));
    }

    [Fact]
    public void Tabs_may_share_a_page()
    {
        var page = new Node("Page", test.Root);
        var tabs = new TabSelect(new("Tabs", test.Root), new(test.Root.Tab("Tab_0", "Tab", () => { }), page), new(test.Root.Tab("Tab_1", "Tab", () => { }), page));
        tabs.SelectView(0);
        Assert.True(page.Active);
    }

    sealed class Page(Node node) : TabSelectItem(node)
    {
        public int InitCount { get; private set; }

        public override ScrollController scon => throw new InvalidOperationException("It has no list.");

        public override void Init() => InitCount++;
    }
}
