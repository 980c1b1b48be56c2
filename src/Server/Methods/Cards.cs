namespace Morvesk.Server;

/// <summary>Turns cards into points, and points into cards.</summary>
static class Cards
{
    public static Answer Protect(Call call, ProtectionCard param)
    {
        call.Player.Cards.SetProtected(param.card_id, param.protection == 1);
        return new Answer().WithChangedCards(call);
    }

    public static Answer Sell(Call call, DestroyCard param) => Sell(call, [new DestroyCards { card_id = param.card_id, card_num = param.card_num }]);

    public static Answer SellSelected(Call call, DestroyCardsParam param) => Sell(call, param.cards);

    public static Answer SellSurplus(Call call) =>
        Sell(call, [.. GetSurplus(call).Select(surplus => new DestroyCards { card_id = surplus.Card.ID, card_num = surplus.Number })]);

    public static Answer CountSurplus(Call call) => new()
    {
        [nameof(DATAPOOL.card_surplus_sell)] =
            (from surplus in GetSurplus(call)
             group surplus by surplus.Card.rarity into rarity
             orderby rarity.Key
             select new card_surplus_sell
             {
                 rarity = rarity.Key,
                 num = rarity.Sum(surplus => surplus.Number),
                 sell = rarity.Sum(surplus => surplus.Number * GetPrice(call, surplus.Card)),
             }).ToArray(),
    };

    /// <summary>Creates copies of a card for points.</summary>
    public static Answer Create(Call call, CreateCard param)
    {
        if (call.Data.FindCard(param.card_id) is not { point_create: > 0 } card || !card.CanBeSoldOrCreated() || param.card_num < 1)
            throw new Refusal(ErrorCode.Card);

        call.Player.Purse.Pay(ItemKind.Merit, 0, (long)card.point_create * param.card_num, call.Now);
        call.Player.Cards.Add(card.ID, param.card_num);
        return new Answer().WithPlayer(call).WithChangedCards(call);
    }

    static Answer Sell(Call call, DestroyCards[] cards)
    {
        var owned = call.Player.Cards;
        foreach (var sale in cards)
        {
            if (call.Data.FindCard(sale.card_id) is not { } card || !card.CanBeSoldOrCreated() || owned.IsProtected(card.ID))
                throw new Refusal(ErrorCode.Card);

            owned.Remove(card.ID, sale.card_num);
            call.Player.Purse.Add(ItemKind.Merit, 0, GetPrice(call, card) * sale.card_num, call.Now);
        }
        return new Answer().WithPlayer(call).WithChangedCards(call);
    }

    /// <summary>Copies beyond the number that a deck may hold.</summary>
    static IEnumerable<(Card Card, int Number)> GetSurplus(Call call) =>
        from owned in call.Player.Cards.Owned
        let card = call.Data.FindCard(owned.card_id)
        where card is not null && card.CanBeSoldOrCreated() && owned.protection == 0 && owned.card_num > card.deck_limit
        select (card, owned.card_num - card.deck_limit);

    static int GetPrice(Call call, Card card) => Array.Find(call.Data.sd_Rarity, row => row.ID == card.rarity)?.sell_price ?? 0;
}
