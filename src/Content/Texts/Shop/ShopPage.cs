namespace Morvesk.Content.Texts.Shop;

/// <summary>A page of the shop with goods of one kind.</summary>
/// <param name="Category">The game handles some of them specially: 18 shows a card in the detail view.</param>
/// <param name="Picture">Shown above the goods.</param>
sealed record ShopPage(int Category, string Title, string Text, string Picture)
{
    const int DeckView = 200;

    public static readonly ShopPage
        Sleeves = new(11, "Sleeves", "New clothes for your cards", "shelf-sleeves"),
        Emblems = new(12, "Emblems", "A badge beside your name", "shelf-emblems"),
        Decks = new(20, "Decks", "Ready for battle", "shelf-decks") { DetailKind = DeckView },
        Treasures = new(18, "Treasures", "For merit", "shelf-treasures") { ShopType = ShopType.Houmotsu, IsOneTimePurchase = false };

    public static readonly ShopPage[] All = [Sleeves, Emblems, Decks, Treasures];

    public ShopType ShopType { get; private init; } = ShopType.Customize;

    /// <summary>Whether each item can be bought only once.</summary>
    public bool IsOneTimePurchase { get; private init; } = true;

    public int DetailKind { get; private init; }
}
