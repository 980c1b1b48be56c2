using Morvesk.Content.Texts.Shop;
using staticdata;

namespace Morvesk.Content.Texts.Guidance;

/// <summary>The pictures that take turns on the home page, and where a tap leads.</summary>
static class Banners
{
    const int ToPacks = 1, ToGoods = 2, ToPlayers = 4;

    public static readonly HomeBanner[] All =
    [
        new() { ID = 2, gra_id = "banner_100002", type = ToPlayers, end = PermanentOffer.End, version = 1 },
        new() { ID = 1, gra_id = "banner_100001", type = ToPacks, shopitemid = Packs.AllClansPack, end = PermanentOffer.End, version = 1 },
        new() { ID = 3, gra_id = "banner_100000", type = ToGoods, end = PermanentOffer.End, version = 1 },
    ];
}
