namespace Morvesk.Server;

/// <summary>A shop product: a card pack or other items.</summary>
/// <param name="Id">shop_item_id</param>
/// <param name="Limit">How often a player may buy it; 0 for no limit.</param>
/// <param name="IsDaily">Whether the limit applies per day.</param>
/// <param name="Prices">The alternative prices for one.</param>
/// <param name="Pack">null for other items.</param>
/// <param name="Contents">Empty for a card pack.</param>
sealed record Product(int Id, int Limit, bool IsDaily, (int Kind, int Id, int Number)[] Prices, ShopGacha? Pack, (int Kind, int Id)[] Contents)
{
    public static Product? Find(DATAPOOL data, int id)
    {
        if (Array.Find(data.sd_ShopGacha, row => row.shop_item_id == id) is { } pack)
            return new Product(id, pack.buy_count_max, pack.daily_reset != 0, [.. pack.cost_type.Zip(pack.cost_id, pack.cost_num)], pack, []);
        if (Array.Find(data.sd_ShopItem, row => row.shop_item_id == id) is { } item)
            return new Product(id, item.buy_count_max, item.daily_reset != 0, [.. item.cost_type.Zip(item.cost_id, item.cost_num)], null, [.. item.item_type.Zip(item.item_id)]);
        return null;
    }

    public int CountBought(Call call) => FindCount(call)?.Number ?? 0;

    /// <summary>How many more the player may buy. Sleeves, emblems and titles can be bought only once.</summary>
    public int CountRemaining(Call call)
    {
        var remaining = Limit == 0 ? int.MaxValue : Limit - CountBought(call);
        var unique = Contents.Where(item => ItemKind.IsUnique(item.Kind)).ToArray();
        return unique is [] ? remaining : unique.All(item => call.Owns(item.Kind, item.Id)) ? 0 : Math.Min(remaining, 1);
    }

    public void RecordPurchase(Call call, int number)
    {
        if (FindCount(call) is { } count)
        {
            count.Number += number;
            return;
        }
        call.Player.Bought.RemoveAll(count => count.Product == Id); // from another day
        call.Player.Bought.Add(new ProductCount { Product = Id, Number = number, Day = call.Day });
    }

    ProductCount? FindCount(Call call) => call.Player.Bought.Find(count => count.Product == Id && (!IsDaily || count.Day == call.Day));
}
