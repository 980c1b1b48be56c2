using staticdata;
using static Morvesk.PartsMenu;
using static Morvesk.ShopParts;

namespace Morvesk;

// The rotating banners at the foot of the page, and the screens that they open.
partial class SceneHomeMyPage
{
    const int ToPacks = 1, ToGoods = 2, ToNews = 3, ToPlayers = 4, ToWebPage = 5;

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
        if (banner?.type is not (>= ToPacks and <= ToWebPage))
            return;
        SoundManager.PlaySE(SE.Tap);
        switch (banner.type)
        {
            case ToPacks:
                SceneManager.SetScene(SceneName.SceneShopGacha, banner.shopitemid);
                break;
            case ToGoods:
                SceneManager.SetScene(SceneName.SceneHomeShopItem, new SHOPDATA(ShopType.Customize, 0, banner.shopitemid));
                break;
            case ToNews:
                await OrTitle(RPCs.GetInformationDetail(banner.infoid));
                SceneManager.AddScene(SceneName.SceneWebView, Stage.NewsPage());
                break;
            case ToPlayers:
                SceneManager.SetMenu(PARTSMENUTYPE.MULTI);
                SceneManager.SetHomeScene(SceneName.SceneHomeMulti, needUpdateSceneHome: true);
                break;
            case ToWebPage:
                Stage.Device.Open(banner.url);
                break;
        }
    }
}
