namespace Morvesk;

/// <summary>The rooms of the shop. Each asks for its goods by its number.</summary>
public enum ShopType
{
    Default = -1,

    /// <summary>Sleeves, emblems and decks.</summary>
    Customize = 1,

    /// <summary>Card packs.</summary>
    BuyCard = 2,

    /// <summary>Treasures, for merit.</summary>
    Houmotsu = 3,
}
