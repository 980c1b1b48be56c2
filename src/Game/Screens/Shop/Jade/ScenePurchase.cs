namespace Morvesk;

/// <summary>The jade shop. Players who haven't entered their month of birth are asked for it first.</summary>
public sealed partial class ScenePurchase : SceneBase
{
    /// <summary>Rows that fit on the screen. The rest can be scrolled.</summary>
    const int MaxVisibleRows = 6;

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
        UpdateList();
        await scon.Init();
    }

    public void ConfirmPurchase(int id) => RunGuarded(() => Stage.BuyConfirm(id, UpdateScenePurchase));

    void OpenLegalPage(string titleId, string url) => SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(GetHomeText(titleId), url));

    void OpenPurse() => SceneManager.AddScene(SceneName.ScenePurchaseConfirm, new ParamPurchaseConfirm(SetBalanceText));

    void Choose(int id)
    {
        if (!Stage.IsWithinSpendingLimit(Stage.PurchaseItemList.itemData.First(item => item.id == id).price))
            return;
        if (Stage.GetAgeClass() == ShopPurchase.Adult)
            ConfirmPurchase(id);
        else
            SceneManager.AddScene(SceneName.SceneShopParentalConsent, id);
    }

    async Task UpdateScenePurchase()
    {
        SetBalanceText();
        PartsProfile?.UpdateMoney();
        UpdateList();
        await scon.ScrollViewReflesh();
    }

    /// <summary>The last row is a notice, unless there is nothing on sale.</summary>
    void UpdateList()
    {
        var products = Stage.PurchaseManager.ProductDetailList;
        Stage.PurchaseItemList.SetItemList(products.OrderBy(product => product.ShopSell.sort));
        scon.totalItem = products.Count == 0 ? 0 : Stage.PurchaseItemList.itemData.Count + 1;
        window.Height = FrameHeight + PurchaseItem.Height * Math.Min(scon.totalItem, MaxVisibleRows);
    }

    void SetBalanceText() => balanceText.Value = ShopTextController.MpText(DATA.details?.hasCoins ?? 0);
}
