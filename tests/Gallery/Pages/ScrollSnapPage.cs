namespace Morvesk.Gallery;

/// <summary>A carousel that goes round by itself, and one whose neighbours peek in.</summary>
static class ScrollSnapPage
{
    public static void Build(Node page)
    {
        FillCarousel(new(page.Top(300), pages => pages.PicturePage(560, 188)) { AUTO_DURATION = 4 }, count: 3, isLoop: true);
        FillCarousel(new(page.Top(340), pages => pages.PicturePage(360, 120), pagewidth: 300), count: 5, isLoop: false);
    }

    static void FillCarousel(ScrollSnapController carousel, int count, bool isLoop)
    {
        carousel.viewpage.isloop = isLoop;
        carousel.SetSceneName("");
        carousel.Run(() => carousel.ScrollSnapInitialize([.. Enumerable.Range(0, count).Select(index => new ScrollSnapItemParam
        {
            index = index,
            assetbundlename = "banner-home@v1",
            graphicname = $"banner_{100000 + index % 3}",
            isnew = index == 1,
            iscomp = index == 0,
        })]));
    }
}
