namespace Morvesk.Tests;

public sealed class ScrollSnapTests : IDisposable
{
    const string Screen = "SceneLogo", Overlay = "SceneSettings";

    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Buttons_pages_and_swipes_change_the_page_and_each_change_is_reported_once()
    {
        var screen = Open(pages: 4, start: 1);
        Assert.Empty(screen.SelectedPages);
        test.Tap("Button_Next");
        test.RunSeconds(1);
        test.Flick("Button_Index_2", new(-200, 0));
        test.RunSeconds(1);
        test.Tap("Button_Prev");
        test.RunSeconds(1);
        test.Tap("Button_Index_2");
        test.RunSeconds(1);
        Assert.Equal([2, 3, 2], screen.SelectedPages);
        Assert.Equal(3, test.Sounds.Count(sound => sound == "effect 2000"));
    }

    [Theory]
    [InlineData(false, 2, "Button_Next", 2)]
    [InlineData(false, 0, "Button_Prev", 0)]
    [InlineData(true, 2, "Button_Next", 0)]
    [InlineData(true, 0, "Button_Prev", 2)]
    public void The_arrows_wrap_around_only_if_the_pages_loop(bool isLoop, int start, string button, int expected)
    {
        var screen = Open(pages: 3, start, isLoop);
        test.Tap(button);
        test.RunSeconds(1);
        Assert.Equal(expected == start ? [] : [expected], screen.SelectedPages);
    }

    [Fact]
    public void It_turns_by_itself_while_its_screen_is_on_top_and_nobody_drags()
    {
        var screen = Open(pages: 3, start: 0, isLoop: true, seconds: 3);
        screen.SetScrollSceneName();
        test.RunSeconds(3.5);
        Assert.Equal([1], screen.SelectedPages);

        test.Press("Button_Index_1");
        test.Move(new(-60, 0));
        test.RunSeconds(10);
        test.Release();
        test.RunSeconds(2.5);
        Assert.Equal([1], screen.SelectedPages);
        test.RunSeconds(1.5);
        Assert.Equal([1, 2], screen.SelectedPages);

        test.Define(Overlay, node => new SampleScreen(node));
        test.AddScene(Overlay);
        test.RunSeconds(10);
        Assert.Equal([1, 2], screen.SelectedPages);
        test.SceneManager.RemoveScene(Overlay);
        test.RunSeconds(4.5);
        Assert.Equal([1, 2, 0], screen.SelectedPages);

        test.Stage.Window.IsMinimised = true;
        test.RunSeconds(10);
        Assert.Equal([1, 2, 0], screen.SelectedPages);
    }

    [Fact]
    public void Pages_grow_towards_the_middle_and_can_be_built_anew()
    {
        var screen = Open(pages: 3, start: 1);
        Assert.Equal([0.5f, 1, 0.5f], GetScales());
        test.Run(() => screen.Build(2, 0));
        test.RunFrames();
        Assert.Equal([1, 0.5f], GetScales());
        Assert.Equal(2, screen.Carousel.viewpage.Node.GetAllInChildren<Toggle>().Count());
        Assert.Empty(screen.SelectedPages);

        float[] GetScales() =>
            [.. screen.Carousel.Node.GetAllInChildren<ScrollSnapItem>().OrderBy(page => page.itemparam.index).Select(page => page.button.Scale.X)];
    }

    // The arrows lie over the pages, 72 units at either end.
    [Theory]
    [InlineData(500, 0, false)]
    [InlineData(700, 1, true)]
    public void A_neighbour_is_seen_whole_or_not_at_all(float width, float opacity, bool takesTaps)
    {
        var place = new Node("Place", test.Root) { Size = new(width, 150) };
        var carousel = new ScrollSnapController(place, list => list.PicturePage(250, 150), pagewidth: 200, place.Box(width, 150));
        test.Run(() => carousel.ScrollSnapInitialize([new() { index = 0, sp = BlankSprite }, new() { index = 1, sp = BlankSprite }]));
        test.RunFrames();
        var groups = carousel.Node.GetAllInChildren<ScrollSnapItem>().OrderBy(page => page.itemparam.index).Select(page => page.button.Get<Group>()!).ToArray();
        Assert.Equal((1, true), (groups[0].Opacity, groups[0].CatchesPointer));
        Assert.Equal((opacity, takesTaps), (groups[1].Opacity, groups[1].CatchesPointer));
    }

    [Fact]
    public void The_banners_go_round_by_themselves_but_not_under_a_finger()
    {
        var banners = new ScrollSnapBanner(new("Banners", test.Root) { Size = new(600, 400) }, list =>
        {
            var page = new Node("Page", list) { Size = new(400, 200) };
            var picture = new Image(new Node("Picture", page).Fill());
            return (new(page, picture.Node, picture), picture);
        }) { autoupdatetime = 3 };
        test.Run(banners.Initialize);
        Assert.Equal(["Banner_1", "Banner_2", "Banner_0"], Enumerable.Range(0, 3).Select(_ =>
        {
            test.Hold("Banners", 5);
            test.RunSeconds(2.9);
            var before = GetMiddleBanner();
            test.RunSeconds(2);
            Assert.NotEqual(before, GetMiddleBanner());
            return GetMiddleBanner();
        }));

        string GetMiddleBanner() => banners.Node.GetAllInChildren<Image>().Single(image => image.Node.Name.StartsWith("Banner_") && Math.Abs(image.Node.Bounds.Center.X) < 1).Node.Name;
    }

    [Theory]
    [InlineData(0, 0, false, false, false)]
    [InlineData(0, 1, true, false, false)]
    [InlineData(0, 3, false, false, true)]
    [InlineData(2, 3, false, true, false)]
    [InlineData(2, 3, true, true, true)]
    public void Arrows_that_lead_nowhere_are_off(int page, int count, bool isLoop, bool hasPrevious, bool hasNext)
    {
        var bar = new Node("Bar", test.Root) { Size = new(500, 80) }.PageBar(new(new Node("Pages", test.Root)));
        bar.isloop = isLoop;
        bar.UpdateArrow(page, count);
        Assert.Equal((hasPrevious, hasNext), (bar.buttonprev!.Interactable, bar.buttonnext!.Interactable));
    }

    [Fact]
    public void Dots_that_a_screen_hides_stay_hidden()
    {
        var bar = new Node("Bar", test.Root) { Size = new(500, 80) }.PageBar(new(new Node("Pages", test.Root)));
        bar.dotparent!.Hide();
        bar.Initialize(3, 0);
        Assert.False(bar.dotparent.Active);
    }

    [Fact]
    public void The_page_number_stays_up_to_date()
    {
        var pages = new PageSnap(new("Pages", test.Root) { Size = new(500, 300) });
        for (var i = 0; i < 4; i++)
            pages.Add(new($"Page_{i}", pages.Content));
        pages.Begin(1);
        var bar = new Node("Bar", test.Root) { Size = new(500, 80) }.PageBar(pages, hasNumber: true);
        test.RunFrames();
        Assert.Equal("<size=30>2</size><size=26>/4</size>", bar.textpage!.Value);
        pages.RemoveAt(3);
        pages.Next();
        test.RunFrames();
        Assert.Equal("<size=30>3</size><size=26>/3</size>", bar.textpage.Value);
    }

    static Sprite BlankSprite => new(Picture.Paint(1, 1, static _ => { }));

    Sample Open(int pages, int start, bool isLoop = false, float seconds = 0)
    {
        test.Define(Screen, node => new Sample(node, pages, start, isLoop, seconds));
        test.SetScene(Screen);
        return (Sample)test.Screen!;
    }

    sealed class Sample : SceneScrollSnapBase
    {
        readonly (int Pages, int Start) first;

        public Sample(Node node, int pages, int start, bool isLoop, float seconds) : base(node)
        {
            first = (pages, start);
            Carousel = new(node.Box(600, 400), list => list.PicturePage(560, 300)) { AUTO_DURATION = seconds };
            Carousel.viewpage.isloop = isLoop;
        }

        public ScrollSnapController Carousel { get; }

        public List<int> SelectedPages { get; } = [];

        protected override ScrollSnapController scrollsnap => Carousel;

        public Task Build(int pages, int start) => ScrollSnapInitialize(
            [.. Enumerable.Range(0, pages).Select(index => new ScrollSnapItemParam { index = index, assetbundlename = "banner-home@v1", graphicname = $"banner_{100000 + index}" })],
            start);

        public new void SetScrollSceneName() => base.SetScrollSceneName();

        protected override Task BeforeInitializeScreen() => Build(first.Pages, first.Start);

        protected override void OnSelectedPage(int index) => SelectedPages.Add(index);
    }
}
