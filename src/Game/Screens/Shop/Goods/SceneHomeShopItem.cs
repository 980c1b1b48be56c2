using static Morvesk.ItemKind;
using static Morvesk.PartsMenu;
using static Morvesk.ShopParts;

namespace Morvesk;

/// <summary>The goods of the shop, with a page for each kind.</summary>
public partial class SceneHomeShopItem : SceneScrollSnapBase
{
    const int ShowsCard = 18, MostTreasures = 10;

    readonly Dictionary<int, float> scrollPositions = [];
    SHOPDATA shopItem = new();
    int currentTitle;

    ShopItemList List => Stage.ShopItemList;

    protected override async Task BeforeInitializeScreen()
    {
        SoundManager.PlayBGM(BGM.Shop);
        shopItem = Argument as SHOPDATA ?? new(ShopType.Customize);
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(Home(shopItem.type == ShopType.Houmotsu ? "TITLE_SHOP_HOUMOTSU_LIST" : "TITLE_BUY_ITEM"));
        SceneManager.SetMenu(PARTSMENUTYPE.SHOP);

        await OrTitle(RPCs.ShopGoodsListAsync((int)shopItem.type, shopItem.category_id));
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
            costs[0].InitializeAsync(Copper, Copper, Stage.GetHeldCost(Copper, Copper)), costs[1].InitializeAsync(Jade, Jade, Stage.GetHeldCost(Jade, Jade)),
            costs[2].InitializeAsync(Merit, 0, Stage.GetHeldCost(Merit, 0)));
    }

    /// <summary>The player may have bought jade meanwhile.</summary>
    public override void UpdateScene() => ShowPurse();

    public override bool BeforeTap(Node element) => !till.IsBusy;

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.SHOP);
        return Task.CompletedTask;
    }

    protected override void OnSelectedPage(int index)
    {
        KeepPosition();
        currentTitle = index;
        Launch(UpdateList);
    }

    public void ShowDetail(ItemDetail ware)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        if (ware.shopitem!.shop_category_id == ShowsCard)
            SceneManager.AddScene(SceneName.SceneCardDetail, ware.shopitem.item_id[0]);
        else
            SceneManager.AddScene(SceneName.SceneHomeShopItemDetail, new SHOPDATA(ware.shopitem.shop_category_id, ware.item_id));
    }

    /// <param name="type">The kind of currency.</param>
    public Task Buy(ItemDetail ware, int type) => type == Merit ? Exchange(ware) : BuyOne(ware, type);

    async Task BuyOne(ItemDetail ware, int type)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        var index = Array.IndexOf(ware.shopitem!.cost_type, type);
        if (index < 0 || await IsOver(ware))
            return;
        var (id, price) = (ware.shopitem.cost_id[index], ware.shopitem.cost_num[index]);
        if (Stage.MpInductionCheck(type, id, price))
            await Stage.PurchaseInduction();
        else
            SceneManager.AddScene(SceneName.SceneShopConfirm, new ParamShopConfirm(ware.item_id, ware.item_name, 1, index, type, id, price, () => Launch(() => OnConfirm(ware, index, type))));
    }

    async Task OnConfirm(ItemDetail ware, int index, int type)
    {
        if (!await till.Buy(ware.item_id, index, type, 1, (SceneID, shopItem)))
            return;
        await UpdateSceneShop();
        await DialogManager.SetCommonAsync("SHOP_BUY_GOODS_COMPLETE", message: DialogManager.GetDialogMessage("SHOP_BUY_GOODS_COMPLETE", ware.item_name));
    }

    async Task Exchange(ItemDetail ware)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        var index = Array.IndexOf(ware.shopitem!.cost_type, Merit);
        if (index < 0 || await IsOver(ware))
            return;
        var (id, price) = (ware.shopitem.cost_id[index], ware.shopitem.cost_num[index]);
        if (!Stage.CostCheck(Merit, id, price))
        {
            await DialogManager.SetCommonAsync("SHOP_MOMO_WARNING", buttonR: () => SceneManager.SetScene(SceneName.SceneCardList));
            return;
        }
        var most = ware.buy_maxcount == 0 ? MostTreasures : ware.buy_maxcount - ware.buy_count;
        SceneManager.AddScene(SceneName.SceneShopHoumotsu, new SceneShopHoumotsu.GachaData(ware.item_id, index, Merit, id, price, most, UpdateSceneShop));
    }

    /// <summary>If the offer has expired, shows the player what is left.</summary>
    async Task<bool> IsOver(ItemDetail ware)
    {
        if (Data.Shop.GetShopData(ware.item_id) is not { time_over: > 0 and var end } || end >= TimeUtil.GetCurrentTime())
            return false;
        await DialogManager.SetCommonAsync("WARNING_SHOP_TIMELIMIT");
        SceneManager.ResetLastScene();
        SceneManager.SetScene(SceneID, shopItem);
        return true;
    }

    /// <summary>Updates the screen after a purchase.</summary>
    async Task UpdateSceneShop()
    {
        KeepPosition();
        ShowPurse();
        List.RPC2ShopItem(shopItem.type);
        await UpdateList();
    }

    void ShowPurse()
    {
        costs[0].UpdateCost(Stage.GetHeldCost(Copper, Copper));
        costs[1].UpdateCost(Stage.GetHeldCost(Jade, Jade));
        costs[2].UpdateCost(Stage.GetHeldCost(Merit, 0));
        PartsProfile?.UpdateMoney();
    }

    void KeepPosition() => scrollPositions[currentTitle] = scon.GetScrollVerticalPosition();

    async Task UpdateList()
    {
        List.SetItemDetailList(List.titleList[currentTitle].shop_title_id);
        scon.totalItem = scon.limitItem = List.itemDetailList.Count;
        var filling = scon.ScrollViewReflesh();
        // Before the pictures are loaded, or the rows would jump later.
        scon.ScrollVerticalPositionUpdate(scrollPositions.GetValueOrDefault(currentTitle, 1));
        await filling;
    }
}
