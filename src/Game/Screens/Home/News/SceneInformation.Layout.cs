namespace Morvesk;

partial class SceneInformation
{
    const float BannerHeight = 170, DotHeight = 26, BannerAreaHeight = BannerHeight + DotHeight + 30;

    readonly Window window;
    readonly Node board;
    readonly NewsPage[] pages;
    readonly Group bannerGroup;

    public SceneInformation(Node node) : base(node)
    {
        window = Window("News");
        window.CloseButton(Cancel);

        var bannerBox = window.Content.Box(524, BannerHeight + DotHeight, "Banners").At(Anchor.Top);
        bannerGroup = new(bannerBox) { Opacity = 0 };
        bannerBox.Hide();
        var bannerPages = bannerBox.Top(BannerHeight);
        // On top of the pages, or they would catch its taps.
        var bar = bannerBox.Box(524, BannerHeight).At(Anchor.Top);
        scrollsnap = new(bannerPages, pages => pages.PicturePage(2 * BannerHeight, BannerHeight, banner => OpenArticle(banners[banner].info_id)), pagewidth: 1.9f * BannerHeight, bar)
        {
            AUTO_DURATION = 13,
        };
        scrollsnap.viewpage.isloop = true;
        scrollsnap.viewpage.dotparent!.At(Anchor.Bottom, 0, -DotHeight);

        board = window.Content.Inset(0, 0, 0, 0, "Board");
        var tabs = board.Top(62, gap: 4).Row(gap: 6);
        var lists = board.RemainingSpace();
        pages = [Add(0, "Button_Update", "Updates"), Add(1, "Button_Event", "Events"), Add(2, "Button_Other", "Notices")];
        Show(0);

        NewsPage Add(int tab, string name, string label)
        {
            var toggle = tabs.Tab(name, label, () => Select(tab), width: 168);
            var newicon = toggle.Node.Picture("badge-new", 70, 40).At(Anchor.TopRight, 6, 14).Node;
            newicon.Hide();
            var view = lists.Inset(0, 0, 0, 0, "View");
            var emptyMessage = view.Paragraph("Nothing new here.").Node;
            var content = view.ScrollList(gap: 10);
            // The NEW mark of the first article sticks out at the top.
            content.Get<Column>()!.Padding = new(0, 18, 0, 12);
            return new(toggle, view, content, newicon, emptyMessage);
        }
    }

    protected override ScrollSnapController scrollsnap { get; }

    void Show(int tab)
    {
        for (var i = 0; i < pages.Length; i++)
            pages[i].Toggle.IsOn.Value = pages[i].View.Active = i == tab;
    }

    /// <summary>Fits the height to the longest list, so that it doesn't change from tab to tab.</summary>
    void FitWindow(bool hasBanners)
    {
        const float frame = 210, row = 110;
        window.Height = Math.Clamp(frame + (hasBanners ? BannerAreaHeight : 0) + row * pages.Max(page => page.Content.Children.Count), 600, 900);
    }

    /// <summary>Reserves the space before the pictures are loaded, so that nothing moves under the player's finger.</summary>
    void SetBannerAreaVisible(bool isVisible)
    {
        var room = isVisible ? BannerAreaHeight : 0;
        (board.SizeDelta, board.Position) = (new(0, -room), new(0, -room / 2));
        bannerGroup.Node.Active = isVisible;
    }

    /// <param name="NewIcon">Shown on the tab if any article on its page is new.</param>
    sealed record NewsPage(Toggle Toggle, Node View, Node Content, Node NewIcon, Node EmptyMessage);
}
