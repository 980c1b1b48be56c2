namespace Morvesk;

/// <summary>Buys one to ten packs. The calling screen has chosen the currency.</summary>
public sealed class SceneHomeShopPackConfirm(Node node) : SceneBuyQuantity(node, "", "cards", 760)
{
    GachaData gachaParam = null!;

    /// <param name="num">The price of one pack.</param>
    /// <param name="action">Called after the purchase, with the pack, the currency and the number.</param>
    public sealed record GachaData(int id, int costindex, int type, int cost, int num, Action<int, int, int> action);

    protected override (string, object?) Shop => (SceneName.SceneShopGacha, 0);

    protected override async Task BeforeInitializeScreen()
    {
        gachaParam = (GachaData)Argument!;
        var (id, costindex, type, cost, num, _) = gachaParam;
        var gachadata = Data.Shop.GetGachaInfo(id) ?? throw new Failure($"There is no pack {id}.");
        texttitle.Value = GetHomeText("SHOP_CONFIRM_TITLE", gachadata.name);
        await ShowOffer(new(id, gachadata.name, 1, costindex, type, cost, num), MaxCount, ("SHOP_BUYCONFIRM_CARDPACK", "SHOP_CARDPACK_PRICE", "BUTTON_SHOP_CARDPACK_NUM"));
        await showcase.Picture(504, 135).Load(gachadata.AssetBundle(), gachadata.Asset());
    }

    protected override Task OnPurchased(int count)
    {
        RPCPc.GetPC().updateparams.Value = 1;
        gachaParam.action(gachaParam.id, gachaParam.cost, count);
        return Task.CompletedTask;
    }
}
