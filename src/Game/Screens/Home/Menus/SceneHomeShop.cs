using static Morvesk.ShopParts;

namespace Morvesk;

/// <summary>The tab for everything that can be bought.</summary>
public sealed class SceneHomeShop : HomeMenu
{
    public SceneHomeShop(Node node) : base(node, "Shop")
    {
        AddTile("Button_Card", "packs", "cards", "Card packs", "Who will answer your call?", () => GoTo(SceneName.SceneShopGacha, 0));
        AddTile("Button_Houmotsu", "treasures", "treasure", "Treasures", "Blades, books and wonders", () => GoTo(SceneName.SceneShopHoumotsuList, new SHOPDATA(ShopType.Houmotsu, 0)));
        AddTile("Button_Item", "goods", "shop", "Goods", "Sleeves, emblems and full decks", () => GoTo(SceneName.SceneHomeShopItem, new SHOPDATA(ShopType.Customize, 0)));
        AddTile("Button_Purchase", "jade", "jade-ring", "Jade", "Fill your purse", Purchase);
    }

    public override int Music => BGM.Shop;

    void Purchase()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.AddScene(SceneName.ScenePurchase);
    }
}
