namespace Morvesk;

/// <summary>What prices, rewards, presents and goods consist of: the item types of the master data.</summary>
public static class ItemKind
{
    public const int
        Copper = 1,
        Jade = 2,
        Card = 4,
        PremiumCard = 5, // but see SleeveOnSale
        Sleeve = 6,
        Skin = 7,
        Emblem = 8,
        Deck = 9, // ConstructionDeck id
        Title = 10,
        Set = 11, // shop_item_id whose contents it stands for
        Tickets = 12, // for card packs
        Merit = 13,
        Note = 9999; // a line of text between presents

    /// <summary>Among the shop's goods, 5 is a sleeve too.</summary>
    public const int SleeveOnSale = 5;

    /// <summary>What lies in the purse. Its id is its kind again, until there are different tickets.</summary>
    public static bool IsMoney(int kind) => kind is Copper or Jade or Tickets or Merit;

    /// <summary>One either owns it or does not.</summary>
    public static bool IsUnique(int kind) => kind is Sleeve or Emblem or Title;
}
