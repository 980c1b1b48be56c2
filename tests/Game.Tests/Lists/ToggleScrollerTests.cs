namespace Morvesk.Tests;

public sealed class ToggleScrollerTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Seven_entries_fill_three_rows_and_two_toggles_are_hidden()
    {
        Open(count: 7, selected: 5);
        Assert.Equal(Enumerable.Range(0, 7).Select(index => $"Button_Index_{index}"), GetToggles().Where(toggle => toggle.IsActive).Select(toggle => toggle.Node.Name));
        Assert.Equal(2, GetToggles().Count(toggle => toggle.Node.Parent!.ActiveInTree && !toggle.IsActive));
        Assert.Equal("Button_Index_5", FindCheckedName());
        Assert.Equal(test.Find("Button_Index_0").Bounds.Left, test.Find("Button_Index_6").Bounds.Left, 0.1f);
    }

    // The first entry was chosen before; number 2 cannot be chosen.
    [Theory]
    [InlineData(0, 0, true, "")]
    [InlineData(1, 1, true, "effect 2007")]
    [InlineData(2, 0, false, "effect 2006")]
    public void Only_selectable_entries_are_chosen(int tapped, int chosen, bool canAccept, string sound)
    {
        var screen = Open(count: 7, selected: 0);
        var soundCount = test.Sounds.Count();
        test.Tap($"Button_Index_{tapped}");
        Assert.Equal((chosen, canAccept), (screen.selectedindex.Value, screen.Button.Interactable));
        Assert.Equal($"Button_Index_{chosen}", FindCheckedName());
        Assert.Equal(sound, string.Join(' ', test.Sounds.Skip(soundCount)));
    }

    [Fact]
    public void Marks_follow_the_choice_when_rows_are_reused()
    {
        var screen = Open(count: 100, selected: 31);
        Assert.Equal("Button_Index_31", FindCheckedName());
        var view = screen.Node.GetAllInChildren<ScrollController>().Single();
        Assert.Equal(view.Node.Bounds.Top, test.Find("Button_Index_31").Bounds.Top, 20f);

        test.ScrollTo(view.Node, 0);
        Assert.Null(FindCheckedName());
        test.Tap("Button_Index_4/Text"); // its name
        Assert.Equal("Button_Index_4", FindCheckedName());
        test.RunUntil(() => !test.Stage.Assets.IsLoading);
        test.ScrollTo(view.Node, 3000);
        Assert.Null(FindCheckedName());
    }

    IEnumerable<ToggleScrollerItem> GetToggles() => test.Root.GetAllInChildren<ToggleScrollerItem>();

    string? FindCheckedName() => GetToggles().SingleOrDefault(toggle => toggle.IsActive && toggle.Node.Find("Checkmark") is { ActiveInTree: true })?.Node.Name;

    Sample Open(int count, int selected)
    {
        test.Define("SceneLogo", node => new Sample(node, count, selected));
        test.SetScene("SceneLogo");
        test.RunSeconds(0.5);
        return (Sample)test.Screen!;
    }

    sealed class Sample : ToggleScrollerBase
    {
        readonly (int Count, int Selected) start;

        public Sample(Node node, int count, int selected) : base(node)
        {
            start = (count, selected);
            scrollcontroller = ToggleGrid(node.Box(600, 700), line => new(line, 150, 150, hasName: true));
            buttonaccept = node.Bottom(92).GoldButton("Button_Accept", "Choose", "", Accept);
            buttonaccept.Interactable = false;
        }

        public PushButton Button => buttonaccept;

        protected override ScrollController scrollcontroller { get; }

        protected override PushButton buttonaccept { get; }

        protected override Task BeforeInitializeScreen() => ToggleScrollerInitialize(
            [.. Enumerable.Range(0, start.Count).Select(index => new ToggleScrollerItemParam
            {
                index = index, assetbundlename = "banner-home@v1", graphicname = "banner_100000", name = "Julu", selectable = index != 2,
            })],
            start.Selected);

        protected override Task InitializeScreenCoroutine() => UpdateScrollPosition();
    }
}
