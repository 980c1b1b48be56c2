namespace Morvesk.Server;

/// <summary>What prices, rewards and presents consist of: the item types of the master data. A currency's id is its type again.</summary>
static class ItemKind
{
    public const int
        Cp = 1,
        Coins = 2,
        Card = 4,
        PremiumCard = 5,
        Sleeve = 6,
        Emblem = 8,
        Deck = 9, // ConstructionDeck id
        Title = 10,
        Set = 11, // shop_item_id whose contents it stands for
        Ticket = 12,
        Ep = 13,
        Note = 9999; // a row among presents that is none

    /// <summary>One either owns it or does not.</summary>
    public static bool IsUnique(int kind) => kind is Sleeve or Emblem or Title;
}
