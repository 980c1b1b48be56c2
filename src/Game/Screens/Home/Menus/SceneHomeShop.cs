using static Morvesk.ShopParts;

namespace Morvesk;

/// <summary>All that can be bought.</summary>
public sealed class SceneHomeShop : HomeMenu
{
    public SceneHomeShop(Node node) : base(node, "Shop")
    {
        Tile("Button_Card", "packs", "cards", "Card packs", "Who will answer your call?");
        Tile("Button_Houmotsu", "treasures", "treasure", "Treasures", "Blades, books and wonders");
        Tile("Button_Item", "goods", "shop", "Goods", "Sleeves, emblems and finished decks");
        Tile("Button_Purchase", "jade", "jade-ring", "Jade", "Fill your purse");
    }

    public override int Music => BGM.Shop;

    protected override void Choose(string button)
    {
        switch (button)
        {
            case "Button_Card":
                SoundManager.PlaySE(SE.Accept);
                SceneManager.SetScene(SceneName.SceneShopGacha, 0);
                break;
            case "Button_Houmotsu":
                SoundManager.PlaySE(SE.Accept);
                SceneManager.SetScene(SceneName.SceneShopHoumotsuList, new SHOPDATA(ShopType.Houmotsu, 0));
                break;
            case "Button_Item":
                SoundManager.PlaySE(SE.Accept);
                SceneManager.SetScene(SceneName.SceneHomeShopItem, new SHOPDATA(ShopType.Customize, 0));
                break;
            case "Button_Purchase":
                SoundManager.PlaySE(SE.Accept);
                SceneManager.AddScene(SceneName.ScenePurchase);
                break;
        }
    }
}
