namespace Morvesk;

/// <summary>The sections of the shop. The number is sent when asking for a section's goods.</summary>
public enum ShopType
{
    Default = -1,

    /// <summary>Sleeves, emblems and decks.</summary>
    Customize = 1,

    /// <summary>Card packs.</summary>
    BuyCard = 2,

    /// <summary>Treasures, paid for with merit.</summary>
    Houmotsu = 3,
}
