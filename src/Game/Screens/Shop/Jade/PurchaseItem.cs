namespace Morvesk;

/// <summary>A row in the jade shop: an amount and its price, or the notice at the end.</summary>
public sealed class PurchaseItem : ScrollItemBase
{
    public const float Height = 98;
    const float Width = 524, MaxIconSize = 68;
    const string MonthlyNotice = "Each of these once a month.\nThe shelf is full again on the first.";

    readonly Node purchasePanel;
    readonly Image itemImage;
    readonly Text itemName;
    readonly Text itemPrice;
    readonly PushButton buyButton;
    readonly Text purchaseNote;
    int id;

    /// <param name="choose">Called with the item's id.</param>
    public PurchaseItem(Node list, Action<int> choose) : base(list.Box(Width, Height, "Jade"))
    {
        purchasePanel = Node.Inset(0, 0, 0, 8, "Good").Panel("row", Ground.Kind.Parchment);
        itemImage = purchasePanel.Left(92).Picture(MaxIconSize, MaxIconSize).At(6, 2);
        itemName = purchasePanel.Label("", 27).FitWidth(272).At(Anchor.Left, 100, 17);
        itemPrice = purchasePanel.Label("", 21).At(Anchor.Left, 100, -15);
        buyButton = purchasePanel.FlatButton("PurchaseItem", GetHomeText("BUTTON_SHOP_BUY_ITEM"), "", () => choose(id), width: 130, height: 68).At(Anchor.Right, -10, 2);
        purchaseNote = Node.Inset(0, 0, 0, 0, "Notice").Note("", Width).Aligned(TextAlign.Center);
    }

    public override async Task AwakeItem(int num)
    {
        var item = Stage.PurchaseItemList.itemData.ElementAtOrDefault(num);
        purchasePanel.Active = item is not null;
        purchaseNote.Value = item is null ? Notice : "";
        if (item is null)
            return;
        id = item.id;
        buyButton.Node.Name = $"PurchaseItem{id}";
        (itemName.Value, itemPrice.Value) = (item.name, GetHomeText("FORMAT_PURCHASE_PRICE", item.price_text));
        itemImage.Node.Size = new(Math.Min(34 + 9 * item.id, MaxIconSize)); // more jade has a larger icon
        buyButton.Interactable = Stage.IsWithinSpendingLimit(item.price);
        await Data.Item.SetItemIcon(ItemKind.Jade, itemImage);
    }

    string Notice => Stage.RestChargeMoneyThisMonth is { } remaining
        ? $"{MonthlyNotice}\nAt your age, {Math.Max(0, remaining).FormatAmount()} play yen are left until then."
        : MonthlyNotice;
}
