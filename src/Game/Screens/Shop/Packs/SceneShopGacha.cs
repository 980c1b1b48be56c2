using R3;
using ShopGacha = staticdata.ShopGacha;
using static Morvesk.ItemKind;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The card packs on sale, with their chances and prices. They are opened on the stage inside this screen.</summary>
public sealed partial class SceneShopGacha : SceneScrollSnapBase
{
    const int OneOrTen = 1;

    IReadOnlyList<ShopGacha> gachaList = [];
    int selectedId;
    int index;
    int lastTicketId = -1;
    bool isOpening;

    ShopGacha SelectedPack => Data.Shop.GetGachaInfo(selectedId)!;

    /// <summary>The index of the price in a currency, or −1.</summary>
    public static int GetCostIndex(ShopGacha gachadata, int type) => Array.IndexOf(gachadata.cost_type, type);

    protected override async Task BeforeInitializeScreen()
    {
        SoundManager.PlayBGM(BGM.Shop);
        await LoadPartsAsync();
        await SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName());
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(GetHomeText("TITLE_SHOP_GACHA_BUY"));
        SceneManager.SetMenu(PARTSMENUTYPE.SHOP);
        await All(balances[0].InitializeAsync(Copper, Copper, 0), balances[1].InitializeAsync(Jade, Jade, 0));

        if (CommonParams.needgachaupdate || Stage.GetGachaList().Count == 0)
            await OpenTitleOnFailure(RPCs.ShopGoodsListAsync((int)ShopType.BuyCard, 0));
        CommonParams.needgachaupdate = true;
        gachaList = Stage.GetGachaList();
        if (gachaList.Count == 0)
            throw new Failure("gachalist null");
        toggle.IsOn.Value = LocalStore.GetPackAutoPerform();

        // If the pack is no longer sold, the first one is shown.
        index = gachaList.Index().FirstOrDefault(pack => pack.Item.shop_item_id == Argument as int?).Index;
        selectedId = gachaList[index].shop_item_id;
        await ScrollSnapInitialize([.. gachaList.Select((pack, pageIndex) => new ScrollSnapItemParam
        {
            index = pageIndex, assetbundlename = pack.AssetBundle(), graphicname = pack.LargeAsset(), name = $"{pack.name}\n<size=21>{pack.exp_text}</size>", isnew = pack.new_mark != 0,
        })], index);
        var update = RPCPc.GetPC().updateparams;
        update.Value = 0;
        update.Subscribe(_ => RunGuarded(UpdateCost)).DisposeWith(this);
        await UpdateCost();
    }

    public override void UpdateScene()
    {
        if (isOpening)
            return;
        PartsProfile?.UpdateMoney();
        RunGuarded(UpdateCost);
    }

    public override bool AcceptTap(Node element) => !isOpening;

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.SHOP);
        return Task.CompletedTask;
    }

    protected override void OnSelectedPage(int idx)
    {
        (index, selectedId) = (idx, gachaList[idx].shop_item_id);
        RunGuarded(UpdateCost);
    }

    void OpenRates()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneGachaRate, new SceneGachaRate.GachaRateParams(selectedId, GetSpriteFromItems(index)));
    }

    void SetAutoOpen(bool isOn)
    {
        SoundManager.PlaySE(SE.Tap);
        var settings = LocalStore.GetSetting();
        settings.pack_auto = isOn ? 1 : 0;
        LocalStore.SetSetting(settings);
    }

    void ChoosePaymentFor(int packCount)
    {
        SoundManager.PlaySE(SE.Accept);
        CommonParams.lastgachaid = selectedId;
        SceneManager.AddScene(SceneName.SceneGachaSelectCost, new SceneGachaSelectCost.GachaCostParam(selectedId, packCount, OnConfirm));
    }

    /// <summary>Updates everything that depends on the pack or the purse.</summary>
    async Task UpdateCost()
    {
        var pack = SelectedPack;
        ShowButtons(pack.gacha_type == OneOrTen);
        oneButton.Show(pack, 1);
        foreach (var button in tenButtons)
            button.Show(pack, 10);
        ShowChances(pack);

        var end = Data.Shop.GetShopData(selectedId)?.time_over ?? 0;
        timeRibbon.Active = timeLimit.IsNear(end);
        if (timeRibbon.Active)
            timeLimit.Init(end);

        balances[0].UpdateCost(Stage.GetHeldCost(Copper, Copper));
        balances[1].UpdateCost(Stage.GetHeldCost(Jade, Jade));
        var ticketIndex = GetCostIndex(pack, PackTickets);
        balances[2].Node.Active = ticketIndex >= 0;
        if (ticketIndex < 0)
            return;
        var (id, held) = (pack.cost_id[ticketIndex], Stage.GetHeldCost(PackTickets, pack.cost_id[ticketIndex]));
        balances[2].UpdateCost(held);
        if (lastTicketId == id)
            return;
        lastTicketId = id;
        await balances[2].InitializeAsync(PackTickets, id, held);
    }

    /// <summary>Opens the packs, which are paid for.</summary>
    void OnConfirm(int itemid, int costid, int itemnum)
    {
        isOpening = true;
        // The closing window removes the normal screen mask, but not this one.
        SceneManager.AddSceneMaskOn();
        SceneManager.ResetLastScene();
        (packOpening.SceneID, packOpening.Argument) = (SceneName.SceneHomeShopPackPerform, new ShopParts.BUYDATA(itemid, costid, itemnum));
        RunGuarded(Perform);
    }

    async Task Perform()
    {
        PartsTitle?.Out();
        PartsMenu?.Out();
        _ = Run(() => curtain.Close(0.45f));
        await gachaScreen.Fade(0, 0.5f);
        gachaScreen.Node.Hide();
        packOpening.IsLoaded = true;
        await packOpening.PrepareAsync();
        packOpening.Node.Show();
        SceneManager.AddSceneMaskOff();
        await curtain.Open(0.5f);
    }
}
