namespace Morvesk.Content.Texts.Shop;

/// <summary>A page of the shop with goods of one kind.</summary>
/// <param name="Category">The game handles some of them specially: 18 shows a card in the detail view.</param>
/// <param name="Picture">Shown above the goods.</param>
sealed record Shelf(int Category, string Title, string Text, string Picture)
{
    const int ShowsDeck = 200;

    public static readonly Shelf
        Sleeves = new(11, "Sleeves", "New clothes for your cards", "shelf-sleeves"),
        Emblems = new(12, "Emblems", "A badge beside your name", "shelf-emblems"),
        Decks = new(20, "Decks", "Ready for battle", "shelf-decks") { View = ShowsDeck },
        Treasures = new(18, "Treasures", "For merit", "shelf-treasures") { Room = ShopType.Houmotsu, IsForOnce = false };

    public static readonly Shelf[] All = [Sleeves, Emblems, Decks, Treasures];

    public ShopType Room { get; private init; } = ShopType.Customize;

    /// <summary>Whether each item can be bought only once.</summary>
    public bool IsForOnce { get; private init; } = true;

    /// <summary>Code of the detail view.</summary>
    public int View { get; private init; }
}
