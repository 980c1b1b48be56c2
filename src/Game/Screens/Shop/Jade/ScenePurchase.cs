namespace Morvesk;

/// <summary>The jade shop. Players who haven't entered their month of birth are asked for it first.</summary>
public sealed partial class ScenePurchase : SceneBase
{
    /// <summary>Rows that fit on the screen. The rest can be scrolled.</summary>
    const int MostRows = 6;

    protected override async Task BeforeInitializeScreen()
    {
        if (Stage.NeedInputAge())
        {
            SceneManager.AddScene(SceneName.ScenePurchaseAge);
            throw new Failure(SceneManager.NEED_INPUT_AGE);
        }
        await RPCs.GetPurchaseList();
        await Data.Item.SetItemIcon(ItemKind.Jade, balanceImage);
        SetBalanceText();
        FillShelf();
        await scon.Init();
    }

    /// <summary>Asks for confirmation, then starts the purchase.</summary>
    public void Buy(int id) => Launch(() => Stage.BuyConfirm(id, UpdateScenePurchase));

    void ReadAct(string title, string url) => SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(Home(title), url));

    void ShowPurse() => SceneManager.AddScene(SceneName.ScenePurchaseConfirm, new ParamPurchaseConfirm(SetBalanceText));

    void Choose(int id)
    {
        if (!Stage.CanSpend(Stage.PurchaseItemList.itemData.First(item => item.id == id).price))
            return;
        if (Stage.GetAgeClass() == ShopPurchase.Adult)
            Buy(id);
        else
            SceneManager.AddScene(SceneName.SceneShopParentalConsent, id);
    }

    async Task UpdateScenePurchase()
    {
        SetBalanceText();
        PartsProfile?.UpdateMoney();
        FillShelf();
        await scon.ScrollViewReflesh();
    }

    /// <summary>Fills the rows. The last one is a notice, unless there is nothing on sale.</summary>
    void FillShelf()
    {
        var products = Stage.PurchaseManager.ProductDetailList;
        Stage.PurchaseItemList.SetItemList(products.OrderBy(product => product.ShopSell.sort));
        scon.totalItem = products.Count == 0 ? 0 : Stage.PurchaseItemList.itemData.Count + 1;
        window.Height = Frame + PurchaseItem.Height * Math.Min(scon.totalItem, MostRows);
    }

    void SetBalanceText() => balanceText.Value = ShopTextController.MpText(DATA.details?.hasCoins ?? 0);
}
