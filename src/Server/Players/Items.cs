namespace Morvesk.Server;

/// <summary>Gives items of any kind to the calling player.</summary>
static class Items
{
    public static void Give(this Call call, int kind, int id, int number)
    {
        var player = call.Player;
        switch (kind)
        {
            case ItemKind.Card or ItemKind.PremiumCard: player.Cards.Add(id, number); break;
            case ItemKind.Sleeve or ItemKind.Emblem or ItemKind.Title: GetOwned(player, kind).AddNew(id); break;
            case ItemKind.Deck: GiveDecks(call, id, number); break;
            case ItemKind.Set: GiveSets(call, id, number); break;
            default: player.Purse.Add(kind, id, number, call.Now); break;
        }
    }

    public static bool Owns(this Call call, int uniqueKind, int id) => GetOwned(call.Player, uniqueKind).Contains(id);

    /// <summary>Whether the player has room for this many more.</summary>
    public static bool CanReceive(this Call call, int kind, int id, int number) => call.Player.Purse.GetBalance(kind, id, call.Now) <= Purse.MaxAmount - number;

    /// <summary>Converts rewards from the master data, which list types, ids and numbers separately.</summary>
    public static item[] Of(int[] types, int[] ids, int[] numbers) =>
        [.. types.Zip(ids, numbers).Select(item => new item { item_type = item.First, item_id = item.Second, item_num = item.Third })];

    /// <summary>Merges equal items into one entry.</summary>
    public static item[] Merge(IEnumerable<item> items) =>
    [
        .. items.GroupBy(item => (item.item_type, item.item_id)).Select(group => new item
        {
            item_type = group.Key.item_type, item_id = group.Key.item_id, item_num = group.Sum(item => item.item_num),
        }),
    ];

    /// <summary>Gives a reward, and records its source.</summary>
    public static void Reward(this Call call, item item, RewardSource source)
    {
        call.Give(item.item_type, item.item_id, item.item_num);

        var received = call.Player.Received;
        received.Insert(0, new received_item_list
        {
            item_type = item.item_type, item_id = item.item_id, item_num = item.item_num, received_type = (int)source, create_time = call.Time,
        });
        if (received.Count > PresentBox.MaxHistoryLength)
            received.RemoveAt(PresentBox.MaxHistoryLength);
    }

    /// <summary>Adds a prebuilt deck with all its cards.</summary>
    static void GiveDecks(Call call, int id, int number)
    {
        var deck = Array.Find(call.Data.sd_ConstructionDeck, row => row.ID == id) ?? throw Missing("prebuilt deck", id);
        foreach (var card in deck.GetCardIds())
            call.Player.Cards.Add(card, number);
        for (var i = 0; i < number; i++)
            call.Player.Decks.Add(deck.ToUserDeck());
    }

    static void GiveSets(Call call, int id, int number)
    {
        foreach (var (kind, item) in GetContents(call.Data, [id]))
            call.Give(kind, item, number);
    }

    /// <param name="sets">The set, after the sets that contain it. A set that contains itself is opened only once.</param>
    static IEnumerable<(int Kind, int Id)> GetContents(DATAPOOL data, int[] sets)
    {
        var product = Array.Find(data.sd_ShopItem, row => row.shop_item_id == sets[^1]) ?? throw Missing("product", sets[^1]);
        return product.item_type.Zip(product.item_id).SelectMany(item =>
            item.First != ItemKind.Set ? [item] : sets.Contains(item.Second) ? [] : GetContents(data, [.. sets, item.Second]));
    }

    static List<int> GetOwned(Player player, int uniqueKind) => uniqueKind switch
    {
        ItemKind.Sleeve => player.Sleeves,
        ItemKind.Emblem => player.Emblems,
        _ => player.Titles,
    };

    static void AddNew(this List<int> owned, int id)
    {
        if (!owned.Contains(id))
            owned.Add(id);
    }

    static InvalidDataException Missing(string what, int id) => new($"The master data holds no {what} {id}.");
}

/// <summary>The source of a reward, as an id of HistoryMessage.</summary>
enum RewardSource
{
    Present = 1,
    Mission = 2,
    Story = 3,
    LoginBonus = 4,
}
