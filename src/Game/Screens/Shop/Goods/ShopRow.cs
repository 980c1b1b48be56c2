namespace Morvesk;

/// <summary>An item in the shop: its picture on the left, its description, and below that a button for each price.</summary>
public abstract class ShopRow : ScrollItemBase
{
    const float Width = 600, Height = 244, PictureWidth = 150, PriceWidth = 176;

    readonly Node detail;
    readonly Text nameText;
    readonly Text expText;
    readonly Text limitText;
    readonly Node soldOut;
    readonly Node newIcon;
    readonly Node timeLimit;
    readonly TimeLimitView countdown;
    readonly PartsButtonBuyItem[] buttons;
    ItemDetail ware = new();

    /// <param name="explains">Whether the description is longer than a line. It is then beside the prices, and leaves room for only one of them.</param>
    protected ShopRow(Node list, bool explains = false) : base(list.Place(Width, Height, "Ware"))
    {
        var inside = Node.Inside(0, 0, 0, 8, "Strip").Covered("panel-parchment", Ground.Kind.Parchment).Inside(28, 20, 28, 30);
        detail = inside.Left(PictureWidth, gap: 20);
        _ = new Zone(detail);
        _ = new Button(detail) { WhenPressed = new() { Scale = 0.96f } };
        var shop = Node.GetAbove<SceneHomeShopItem>()!;
        detail.OnTap(() => shop.ShowDetail(ware));
        Showcase = detail.Place(PictureWidth, 178, "Showcase");
        soldOut = detail.Picture("seal-done", 92, 101).At(Anchor.BottomRight, 4, -4).Node;
        newIcon = detail.Picture("badge-new", 70, 40).At(Anchor.TopRight, 8, 4).Node;

        var words = inside.Rest();
        nameText = words.Label("", 27).Within(explains ? 360 : 250).At(Anchor.TopLeft, 0, 2);
        limitText = words.Label("", 20).At(Anchor.TopRight, 0, -2);
        expText = (explains ? words.Sentence("", 188, 19).Aligned(TextAlign.Left) : words.Label("", 20).Within(360)).At(Anchor.TopLeft, 0, -32);
        (expText.Face, expText.Tint, expText.LineSpacing) = (Face.Plain, Colours.Umber, 1.2f);
        timeLimit = words.Place(130, 26, "Time").At(Anchor.TopRight, 0, -30);
        countdown = new(timeLimit.Label("", 18).At(Anchor.Right));
        var prices = words.Row(12).At(Anchor.BottomRight, 0, 2);
        buttons = [new(prices, shop.Buy, PriceWidth), new(prices, shop.Buy, PriceWidth)];
    }

    /// <summary>Holds the picture.</summary>
    protected Node Showcase { get; }

    /// <summary>Id of the text for the number left.</summary>
    protected abstract string LimitText { get; }

    public sealed override async Task AwakeItem(int num)
    {
        if (Stage.ShopItemList.itemDetailList.ElementAtOrDefault(num) is not { } found)
            return;
        ware = found;
        detail.Name = $"Button_Detail_{num}";
        (nameText.Value, expText.Value) = (NameOf(ware), TextOf(ware));
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].Node.Active = i < ware.cost.Count;
            if (i < ware.cost.Count)
                buttons[i].UpdateButton(i, ware, num);
        }

        var isLimited = ware.buy_maxcount > 0;
        var isSoldOut = isLimited && ware.buy_possible == 0;
        limitText.Value = isLimited ? Home(LimitText, ware.buy_maxcount - ware.buy_count) : "";
        limitText.Tint = isSoldOut ? Colours.Vermilion : Colours.Umber;
        (soldOut.Active, newIcon.Active) = (isSoldOut, ware.isnew && !isSoldOut);

        var end = Data.Shop.GetShopData(ware.item_id)?.time_over ?? 0;
        timeLimit.Active = countdown.IsNear(end);
        if (timeLimit.Active)
            countdown.Init(end);
        await ShowPicture(ware);
    }

    protected virtual string NameOf(ItemDetail ware) => ware.item_name;

    protected virtual string TextOf(ItemDetail ware) => ware.item_detail_text;

    protected abstract Task ShowPicture(ItemDetail ware);
}
