using Lib;

namespace Morvesk;

/// <summary>The news, on a page for each category. Articles can be opened; their pictures appear once they are loaded.</summary>
public sealed partial class SceneInformation : SceneScrollSnapBase
{
    /// <summary>Categories with a page of their own. All others share the first page.</summary>
    const int Events = 8, Notices = 10;

    readonly List<InformationItem> items = [];
    information_list[] articles = [];
    information_banner[] banners = [];

    protected override async Task BeforeInitializeScreen()
    {
        if (Argument is not information) // when the news opens by itself, it is loaded already
            await OpenTitleOnFailure(RPCs.GetInformation());
        (articles, banners) = (DATA.information?.list ?? [], DATA.information?.banner ?? []);
        LocalStore.NewsSeenInList = [.. articles.Select(news => news.info_id)];
        foreach (var news in articles)
            items.Add(new(pages[GetCategory2Type(news)].Content, CheckBanner(news.info_id), OpenArticle));
        UpdateNewMarks();
        foreach (var page in pages)
            page.EmptyMessage.Active = page.Content.Children.Count == 0;
        var hasBanners = articles.Length > 0 && banners.Length > 0;
        FitWindow(hasBanners);
        SetBannerAreaVisible(hasBanners);
        if (hasBanners)
            _ = Run(ShowBanners);
    }

    void UpdateNewMarks()
    {
        foreach (var page in pages)
            page.NewIcon.Hide();
        foreach (var (item, news) in items.Zip(articles))
        {
            var isnew = Stage.IsRecentAndUnread(news);
            item.UpdateItem(news, isnew);
            pages[GetCategory2Type(news)].NewIcon.Active |= isnew;
        }
    }

    static int GetCategory2Type(information_list news) => news.info_category_id switch { Events => 1, Notices => 2, _ => 0 };

    bool CheckBanner(int id) => Array.Exists(banners, banner => banner.info_id == id);

    void Select(int tab)
    {
        if (pages[tab].Toggle.IsOn.Value)
            return;
        SoundManager.PlaySE(SE.Choose);
        Show(tab);
    }

    async Task OpenArticle(int id)
    {
        SoundManager.PlaySE(SE.Tap);
        await OpenTitleOnFailure(RPCs.GetInformationDetail(id));
        LocalStore.MarkAsRead(id);
        UpdateNewMarks();
        SceneManager.AddScene(SceneName.SceneWebView, Stage.GetLoadedArticlePage());
    }

    /// <summary>Loads the pictures one after another, and leaves out those that fail.</summary>
    async Task ShowBanners()
    {
        var shown = new List<ScrollSnapItemParam>();
        for (var i = 0; i < banners.Length; i++)
        {
            if (await GetSprite(banners[i].info_image_url) is not { } sprite)
                continue;
            foreach (var item in items.Where(item => item.id == banners[i].info_id))
                item.UpdateImage(sprite);
            shown.Add(new() { index = i, sp = sprite, name = Array.Find(articles, news => news.info_id == banners[i].info_id)?.info_title ?? "" });
        }
        if (shown.Count == 0)
        {
            SetBannerAreaVisible(false);
            return;
        }
        await ScrollSnapInitialize(shown);
        _ = bannerGroup.Fade(1, 0.34f);
        SetScrollSceneName();
        ResetTimer();
    }

    async Task<Sprite?> GetSprite(string url)
    {
        try
        {
            if (await Stage.WebRequest.GetTexture(url) is not { } picture)
                return null;
            RegisterForDispose(picture);
            return new(picture);
        }
        catch (WebRequestErrorException error)
        {
            Stage.Log.Write("news", error.Message);
            return null;
        }
    }
}
