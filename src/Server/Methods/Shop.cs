namespace Morvesk.Server;

static class Shop
{
    const int MaxPerPurchase = 10;

    public static Answer List(Call call) => new()
    {
        [nameof(DATAPOOL.shop_list)] = GetAvailable(call)
            .Select(row => new shop_list { shop_master_id = row.ID, shop_type_id = row.shop_type_id, shop_category_id = row.shop_category_id }).ToArray(),
    };

    public static Answer Goods(Call call, ShopGoods param) => new()
    {
        [nameof(DATAPOOL.shop_data)] =
            (from row in GetAvailable(call)
             where row.shop_type_id == param.shop_type_id && (param.shop_category_id == 0 || row.shop_category_id == param.shop_category_id)
             let product = Product.Find(call.Data, row.shop_item_id)
             where product is not null
             select new shop_data
             {
                 shop_item_id = row.shop_item_id,
                 buy_possible = product.CountRemaining(call) > 0 ? 1 : 0,
                 buy_count = product.CountBought(call),
                 time_over = row.shop_end,
                 shop_master_id = row.ID,
                 shop_type_id = row.shop_type_id,
                 shop_category_id = row.shop_category_id,
                 shop_title_id = row.shop_title_id,
             }).ToArray(),
        [nameof(DATAPOOL.gacha_ticket)] = call.Player.Purse.Tickets,
    };

    public static Answer Buy(Call call, BuyGoods param)
    {
        if (Product.Find(call.Data, param.shop_item_id) is not { } product || !call.Data.sd_ShopMaster.Any(row => row.shop_item_id == product.Id))
            throw new Refusal(ErrorCode.Product);
        if (GetAvailable(call).All(row => row.shop_item_id != product.Id))
            throw new Refusal(ErrorCode.SaleIsOver);

        var number = param.buy_item_num;
        if (number is < 1 or > MaxPerPurchase || number > product.CountRemaining(call))
            throw new Refusal(ErrorCode.Product);
        if (param.cost_idx < 0 || param.cost_idx >= product.Prices.Length || product.Prices[param.cost_idx] is var price && (price.Kind != param.cost_type || price.Number < 1))
            throw new Refusal(ErrorCode.Product);

        call.Player.Purse.Pay(price.Kind, price.Id, (long)price.Number * number, call.Now);
        product.RecordPurchase(call, number);
        return new Answer
        {
            [nameof(DATAPOOL.buy_result)] = new buy_result
            {
                shop_item_id = product.Id,
                buy_possible = product.CountRemaining(call) > 0 ? 1 : 0,
                buy_count = product.CountBought(call),
                card_list = Deliver(call, product, number),
            },
        }.WithPlayer(call).WithDecksAndItems(call).WithChangedCards(call);
    }

    /// <returns>The cards of each pack.</returns>
    static pack_card_list[] Deliver(Call call, Product product, int number)
    {
        if (product.Pack is null)
        {
            call.Give(ItemKind.Set, product.Id, number);
            return [];
        }

        var pack = new CardPack(product.Pack, call.Data);
        var packs = Enumerable.Range(1, number).Select(pack.Open).ToArray();
        foreach (var card in packs.SelectMany(pack => pack.card_ids))
            call.Player.Cards.Add(card, 1);
        Tutorial.CompletePackStep(call);
        return packs;
    }

    static ShopMaster[] GetAvailable(Call call) => Array.FindAll(call.Data.sd_ShopMaster, row => call.IsNowBetween(row.shop_start, row.shop_end));
}
