namespace Morvesk;

/// <summary>A treasure card that costs merit.</summary>
public sealed class HoumotsuItem : ShopRow
{
    readonly CardInformation card;

    public HoumotsuItem(Node list) : base(list, explains: true) => card = new(Showcase, 130);

    protected override string LimitText => "MESSAGE_SHOP_HOUMOTSU_LIST_2";

    protected override string NameOf(ItemDetail ware) => ware.content.Count > 0 ? ware.content[0].content_text : ware.item_name;

    /// <summary>Describes the card's effect.</summary>
    protected override string TextOf(ItemDetail ware) =>
        string.Join(" ", Data.Card.GetCardData(ware.content[0].content_id)?.ability.Select(id => Data.Ability.GetAbility(id)?.text) ?? []);

    protected override async Task ShowPicture(ItemDetail ware)
    {
        card.Initialize(ware.content[0].content_id, my_card: false);
        await card.SetCardAsync();
    }
}
