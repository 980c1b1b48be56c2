namespace Morvesk;

/// <summary>A treasure card that costs merit.</summary>
public sealed class HoumotsuItem : ShopRow
{
    readonly CardInformation card;

    public HoumotsuItem(Node list) : base(list, hasLongText: true) => card = new(Showcase, 130);

    protected override string LimitTextId => "MESSAGE_SHOP_HOUMOTSU_LIST_2";

    protected override string GetName(ItemDetail item) => item.content.Count > 0 ? item.content[0].content_text : item.item_name;

    /// <summary>Describes the card's effect.</summary>
    protected override string GetDescription(ItemDetail item) =>
        string.Join(" ", Data.Card.GetCardData(item.content[0].content_id)?.ability.Select(id => Data.Ability.GetAbility(id)?.text) ?? []);

    protected override async Task ShowPicture(ItemDetail item)
    {
        card.Initialize(item.content[0].content_id, my_card: false);
        await card.SetCardAsync();
    }
}
