namespace Morvesk;

/// <summary>An item in the shop: its picture on the left, its description, and below that a button for each price.</summary>
public abstract class ShopRow : ScrollItemBase
{
    const float Width = 600, Height = 244, PictureWidth = 150, PriceWidth = 176;

    readonly Node detailButton;
    readonly Text nameText;
    readonly Text descriptionText;
    readonly Text limitText;
    readonly Node soldOut;
    readonly Node newIcon;
    readonly Node timeLimit;
    readonly TimeLimitView countdown;
    readonly PartsButtonBuyItem[] buttons;
    ItemDetail item = new();

    /// <param name="hasLongText">Whether the description is longer than a line. It is then beside the prices, and leaves room for only one of them.</param>
    protected ShopRow(Node list, bool hasLongText = false) : base(list.Box(Width, Height, "Ware"))
    {
        var content = Node.Inset(0, 0, 0, 8, "Strip").Panel("panel-parchment", Ground.Kind.Parchment).Inset(28, 20, 28, 30);
        detailButton = content.Left(PictureWidth, gap: 20);
        _ = new HitArea(detailButton);
        _ = new Button(detailButton) { PressedLook = new() { Scale = 0.96f } };
        var shop = Node.GetInParents<SceneHomeShopItem>()!;
        detailButton.OnTap(() => shop.ShowDetail(item));
        Showcase = detailButton.Box(PictureWidth, 178, "Showcase");
        soldOut = detailButton.Picture("seal-done", 92, 101).At(Anchor.BottomRight, 4, -4).Node;
        newIcon = detailButton.Picture("badge-new", 70, 40).At(Anchor.TopRight, 8, 4).Node;

        var textArea = content.RemainingSpace();
        nameText = textArea.Label("", 27).FitWidth(hasLongText ? 360 : 250).At(Anchor.TopLeft, 0, 2);
        limitText = textArea.Label("", 20).At(Anchor.TopRight, 0, -2);
        descriptionText = (hasLongText ? textArea.Paragraph("", 188, 19).Aligned(TextAlign.Left) : textArea.Label("", 20).FitWidth(360))
            .At(Anchor.TopLeft, 0, -32);
        (descriptionText.Face, descriptionText.Tint, descriptionText.LineHeight) = (FontFace.Plain, Colours.Umber, 1.2f);
        timeLimit = textArea.Box(130, 26, "Time").At(Anchor.TopRight, 0, -30);
        countdown = new(timeLimit.Label("", 18).At(Anchor.Right));
        var prices = textArea.Row(12).At(Anchor.BottomRight, 0, 2);
        buttons = [new(prices, shop.OpenPurchaseWindow, PriceWidth), new(prices, shop.OpenPurchaseWindow, PriceWidth)];
    }

    /// <summary>Holds the picture.</summary>
    protected Node Showcase { get; }

    /// <summary>Id of the text for the number left.</summary>
    protected abstract string LimitTextId { get; }

    public sealed override async Task AwakeItem(int num)
    {
        if (Stage.ShopItemList.itemDetailList.ElementAtOrDefault(num) is not { } found)
            return;
        item = found;
        detailButton.Name = $"Button_Detail_{num}";
        (nameText.Value, descriptionText.Value) = (GetName(item), GetDescription(item));
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].Node.Active = i < item.cost.Count;
            if (i < item.cost.Count)
                buttons[i].UpdateButton(i, item, num);
        }

        var isLimited = item.buy_maxcount > 0;
        var isSoldOut = isLimited && item.buy_possible == 0;
        limitText.Value = isLimited ? GetHomeText(LimitTextId, item.buy_maxcount - item.buy_count) : "";
        limitText.Tint = isSoldOut ? Colours.Vermilion : Colours.Umber;
        (soldOut.Active, newIcon.Active) = (isSoldOut, item.isnew && !isSoldOut);

        var end = Data.Shop.GetShopData(item.item_id)?.time_over ?? 0;
        timeLimit.Active = countdown.IsNear(end);
        if (timeLimit.Active)
            countdown.Init(end);
        await ShowPicture(item);
    }

    protected virtual string GetName(ItemDetail item) => item.item_name;

    protected virtual string GetDescription(ItemDetail item) => item.item_detail_text;

    protected abstract Task ShowPicture(ItemDetail item);
}
