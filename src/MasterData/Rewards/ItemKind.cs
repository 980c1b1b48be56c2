namespace Morvesk;

/// <summary>The item types of the master data, used in prices, rewards, presents and goods.</summary>
public static class ItemKind
{
    public const int
        Copper = 1,
        Jade = 2,
        Card = 4,
        PremiumCard = 5, // in the shop a sleeve, see ShopSleeve
        Sleeve = 6,
        Skin = 7,
        Emblem = 8,
        Deck = 9, // ConstructionDeck id
        Title = 10,
        Set = 11, // the contents of the shop item with this id
        PackTickets = 12,
        Merit = 13,
        MorePresentsNote = 9999; // not a present, but a note that there are more

    /// <summary>The shop also uses 5 for sleeves.</summary>
    public const int ShopSleeve = 5;

    /// <summary>Currencies. Their id equals their kind, as long as there is only one sort of ticket.</summary>
    public static bool IsCurrency(int kind) => kind is Copper or Jade or PackTickets or Merit;

    /// <summary>You either own it or you don't.</summary>
    public static bool IsUnique(int kind) => kind is Sleeve or Emblem or Title;
}
