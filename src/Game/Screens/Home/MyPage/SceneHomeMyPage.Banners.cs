using staticdata;
using static Morvesk.PartsMenu;
using static Morvesk.ShopParts;

namespace Morvesk;

// The rotating banners at the foot of the page, and the screens that they open.
partial class SceneHomeMyPage
{
    const int PackBanner = 1, GoodsBanner = 2, NewsBanner = 3, MultiplayerBanner = 4, WebPageBanner = 5;

    HomeBanner[] bannerRows = [];

    async Task ShowBanners()
    {
        bannerRows = [.. SD.sd_HomeBanner.Where(banner => TimeUtil.CheckStaticDataTime(banner.start, banner.end))];
        if (bannerRows.Length == 0)
            return;
        NeedUpdateEnabled(false);
        banners.Show();
        await ScrollSnapInitialize([.. bannerRows.Select((banner, index) => new ScrollSnapItemParam
        {
            index = index, assetbundlename = banner.AssetBundle(), graphicname = banner.Asset(), isnew = banner.isnew != 0,
        })]);
    }

    async Task Open(HomeBanner? banner)
    {
        if (banner?.type is not (>= PackBanner and <= WebPageBanner))
            return;
        SoundManager.PlaySE(SE.Tap);
        switch (banner.type)
        {
            case PackBanner:
                SceneManager.SetScene(SceneName.SceneShopGacha, banner.shopitemid);
                break;
            case GoodsBanner:
                SceneManager.SetScene(SceneName.SceneHomeShopItem, new SHOPDATA(ShopType.Customize, 0, banner.shopitemid));
                break;
            case NewsBanner:
                await OpenTitleOnFailure(RPCs.GetInformationDetail(banner.infoid));
                SceneManager.AddScene(SceneName.SceneWebView, Stage.GetLoadedArticlePage());
                break;
            case MultiplayerBanner:
                SceneManager.SetMenu(PARTSMENUTYPE.MULTI);
                SceneManager.SetHomeScene(SceneName.SceneHomeMulti, needUpdateSceneHome: true);
                break;
            case WebPageBanner:
                Stage.Device.Open(banner.url);
                break;
        }
    }
}
