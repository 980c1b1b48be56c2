namespace Morvesk;

/// <summary>A row in the jade shop: an amount and its price, or the notice at the end.</summary>
public sealed class PurchaseItem : ScrollItemBase
{
    public const float Height = 98;
    const float Width = 524, LargestRing = 68;
    const string Once = "Each of these once a month.\nThe shelf is full again on the first.";

    readonly Node purchasePanel;
    readonly Image itemImage;
    readonly Text itemName;
    readonly Text itemPrice;
    readonly PushButton buyButton;
    readonly Text purchaseNote;
    int id;

    /// <param name="choose">Called with the item's id.</param>
    public PurchaseItem(Node list, Action<int> choose) : base(list.Place(Width, Height, "Jade"))
    {
        purchasePanel = Node.Inside(0, 0, 0, 8, "Good").Covered("row", Ground.Kind.Parchment);
        itemImage = purchasePanel.Left(92).Picture(LargestRing, LargestRing).At(6, 2);
        itemName = purchasePanel.Label("", 27).Within(272).At(Anchor.Left, 100, 17);
        itemPrice = purchasePanel.Label("", 21).At(Anchor.Left, 100, -15);
        buyButton = purchasePanel.FlatButton("PurchaseItem", Home("BUTTON_SHOP_BUY_ITEM"), "", () => choose(id), width: 130, height: 68).At(Anchor.Right, -10, 2);
        purchaseNote = Node.Inside(0, 0, 0, 0, "Notice").Note("", Width).Aligned(TextAlign.Center);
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
        (itemName.Value, itemPrice.Value) = (item.name, Home("FORMAT_PURCHASE_PRICE", item.price_text));
        itemImage.Node.Size = new(Math.Min(34 + 9 * item.id, LargestRing)); // more jade has a larger icon
        buyButton.Interactable = Stage.CanSpend(item.price);
        await Data.Item.SetItemIcon(ItemKind.Jade, itemImage);
    }

    string Notice => Stage.RestChargeMoneyThisMonth is { } rest
        ? $"{Once}\nAt your age, {Math.Max(0, rest).Grouped()} play yen are left until then."
        : Once;
}
