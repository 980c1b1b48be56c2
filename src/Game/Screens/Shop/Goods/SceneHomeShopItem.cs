using static Morvesk.ItemKind;
using static Morvesk.PartsMenu;
using static Morvesk.ShopParts;

namespace Morvesk;

/// <summary>The goods of the shop, with a page for each kind.</summary>
public partial class SceneHomeShopItem : SceneScrollSnapBase
{
    const int CardCategory = 18, MaxTreasures = 10;

    readonly Dictionary<int, float> scrollPositions = [];
    SHOPDATA shopItem = new();
    int titleIndex;

    ShopItemList List => Stage.ShopItemList;

    protected override async Task BeforeInitializeScreen()
    {
        SoundManager.PlayBGM(BGM.Shop);
        shopItem = Argument as SHOPDATA ?? new(ShopType.Customize);
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(GetHomeText(shopItem.type == ShopType.Houmotsu ? "TITLE_SHOP_HOUMOTSU_LIST" : "TITLE_BUY_ITEM"));
        SceneManager.SetMenu(PARTSMENUTYPE.SHOP);

        await OpenTitleOnFailure(RPCs.ShopGoodsListAsync((int)shopItem.type, shopItem.category_id));
        List.RPC2ShopItem(shopItem.type);
        if (List.titleList.Count == 0)
            throw new Failure("No Data");
        await ScrollSnapInitialize(
        [
            .. List.titleList.Select((title, index) => new ScrollSnapItemParam
            {
                index = index, assetbundlename = title.AssetBundle(), graphicname = title.Asset(), name = title.title_text, isnew = title.new_mark == 1,
            }),
        ]);
        foreach (var arrow in (PushButton[])[scrollsnap.viewpage.buttonprev!, scrollsnap.viewpage.buttonnext!])
            arrow.Node.Active = List.titleList.Count > 1;
        List.SetItemDetailList(List.titleList[0].shop_title_id);
        scon.totalItem = scon.limitItem = List.itemDetailList.Count;
        await scon.Init();
        await All(
            balances[0].InitializeAsync(Copper, Copper, Stage.GetHeldCost(Copper, Copper)), balances[1].InitializeAsync(Jade, Jade, Stage.GetHeldCost(Jade, Jade)),
            balances[2].InitializeAsync(Merit, 0, Stage.GetHeldCost(Merit, 0)));
    }

    /// <summary>The player may have bought jade meanwhile.</summary>
    public override void UpdateScene() => UpdatePurse();

    public override bool AcceptTap(Node element) => !checkout.IsBusy;

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.SHOP);
        return Task.CompletedTask;
    }

    protected override void OnSelectedPage(int index)
    {
        SaveScrollPosition();
        titleIndex = index;
        RunGuarded(UpdateList);
    }

    public void ShowDetail(ItemDetail item)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        if (item.shopitem!.shop_category_id == CardCategory)
            SceneManager.AddScene(SceneName.SceneCardDetail, item.shopitem.item_id[0]);
        else
            SceneManager.AddScene(SceneName.SceneHomeShopItemDetail, new SHOPDATA(item.shopitem.shop_category_id, item.item_id));
    }

    /// <param name="costType">The kind of currency.</param>
    public Task OpenPurchaseWindow(ItemDetail item, int costType) => costType == Merit ? OpenExchange(item) : ConfirmPurchase(item, costType);

    async Task ConfirmPurchase(ItemDetail item, int costType)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        var index = Array.IndexOf(item.shopitem!.cost_type, costType);
        if (index < 0 || await ReloadIfExpired(item))
            return;
        var (id, price) = (item.shopitem.cost_id[index], item.shopitem.cost_num[index]);
        if (Stage.MpInductionCheck(costType, id, price))
            await Stage.PurchaseInduction();
        else
            SceneManager.AddScene(SceneName.SceneShopConfirm, new ParamShopConfirm(item.item_id, item.item_name, 1, index, costType, id, price, () => RunGuarded(() => OnConfirm(item, index, costType))));
    }

    async Task OnConfirm(ItemDetail item, int index, int costType)
    {
        if (!await checkout.Buy(item.item_id, index, costType, 1, (SceneID, shopItem)))
            return;
        await UpdateSceneShop();
        await DialogManager.SetCommonAsync("SHOP_BUY_GOODS_COMPLETE", message: DialogManager.GetDialogMessage("SHOP_BUY_GOODS_COMPLETE", item.item_name));
    }

    async Task OpenExchange(ItemDetail item)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        var index = Array.IndexOf(item.shopitem!.cost_type, Merit);
        if (index < 0 || await ReloadIfExpired(item))
            return;
        var (id, price) = (item.shopitem.cost_id[index], item.shopitem.cost_num[index]);
        if (!Stage.CostCheck(Merit, id, price))
        {
            await DialogManager.SetCommonAsync("SHOP_MOMO_WARNING", buttonR: () => SceneManager.SetScene(SceneName.SceneCardList));
            return;
        }
        var maxCount = item.buy_maxcount == 0 ? MaxTreasures : item.buy_maxcount - item.buy_count;
        SceneManager.AddScene(SceneName.SceneShopHoumotsu, new SceneShopHoumotsu.GachaData(item.item_id, index, Merit, id, price, maxCount, UpdateSceneShop));
    }

    /// <summary>If the offer has expired, shows the player what is left.</summary>
    async Task<bool> ReloadIfExpired(ItemDetail item)
    {
        if (Data.Shop.GetShopData(item.item_id) is not { time_over: > 0 and var end } || end >= TimeUtil.GetCurrentTime())
            return false;
        await DialogManager.SetCommonAsync("WARNING_SHOP_TIMELIMIT");
        SceneManager.ResetLastScene();
        SceneManager.SetScene(SceneID, shopItem);
        return true;
    }

    /// <summary>Updates the screen after a purchase.</summary>
    async Task UpdateSceneShop()
    {
        SaveScrollPosition();
        UpdatePurse();
        List.RPC2ShopItem(shopItem.type);
        await UpdateList();
    }

    void UpdatePurse()
    {
        balances[0].UpdateCost(Stage.GetHeldCost(Copper, Copper));
        balances[1].UpdateCost(Stage.GetHeldCost(Jade, Jade));
        balances[2].UpdateCost(Stage.GetHeldCost(Merit, 0));
        PartsProfile?.UpdateMoney();
    }

    void SaveScrollPosition() => scrollPositions[titleIndex] = scon.GetScrollVerticalPosition();

    async Task UpdateList()
    {
        List.SetItemDetailList(List.titleList[titleIndex].shop_title_id);
        scon.totalItem = scon.limitItem = List.itemDetailList.Count;
        var refresh = scon.ScrollViewReflesh();
        // Before the pictures are loaded, or the rows would jump later.
        scon.ScrollVerticalPositionUpdate(scrollPositions.GetValueOrDefault(titleIndex, 1));
        await refresh;
    }
}
