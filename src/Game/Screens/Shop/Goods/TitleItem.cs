namespace Morvesk;

/// <summary>A sleeve, an emblem or a finished deck.</summary>
public sealed class TitleItem : ShopRow
{
    readonly ShopItemPicture picture;

    public TitleItem(Node list) : base(list) => picture = new(Showcase, 170);

    protected override string LimitTextId => "SHOP_MESSAGE_BUY_LIMIT_2";

    protected override Task ShowPicture(ItemDetail item) => picture.Show(item);
}
