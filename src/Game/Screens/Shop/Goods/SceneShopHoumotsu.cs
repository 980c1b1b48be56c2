namespace Morvesk;

/// <summary>Buys one or more copies of a treasure with merit.</summary>
public sealed class SceneShopHoumotsu : SceneBuyQuantity
{
    readonly CardInformation card;
    GachaData gachaParam = null!;
    string cardName = "";

    public SceneShopHoumotsu(Node node) : base(node, "Exchange", "treasure", 900) => card = new(showcase, 218);

    /// <param name="num">Merit for each copy.</param>
    /// <param name="action">Updates the list after a purchase.</param>
    public sealed record GachaData(int id, int costindex, int type, int cost, int num, int maxnum, Func<Task> action);

    protected override (string, object?) Shop => (SceneName.SceneShopHoumotsuList, new ShopParts.SHOPDATA(ShopType.Houmotsu));

    protected override async Task BeforeInitializeScreen()
    {
        gachaParam = (GachaData)Argument!;
        var (id, costindex, type, cost, num, maxnum, _) = gachaParam;
        var cardid = Data.Shop.GetItemInfo(id).item_id[0];
        cardName = Data.Card.GetCardData(cardid)!.name;
        await ShowOffer(new(id, cardName, 1, costindex, type, cost, num), maxnum,
            ("MESSAGE_SHOP_HOUMOTSU_1", "MESSAGE_SHOP_HOUMOTSU_2", "BUTTON_SHOP_HOUMOTSU"));
        card.Initialize(cardid, my_card: false);
        await card.SetCardAsync();
    }

    protected override async Task OnPurchased(int count)
    {
        await gachaParam.action();
        await DialogManager.SetCommonAsync("SHOP_CHANGE_CONFIRM", message: DialogManager.GetDialogMessage("SHOP_CHANGE_CONFIRM", cardName));
    }
}
