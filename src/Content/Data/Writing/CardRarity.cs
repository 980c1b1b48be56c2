namespace Morvesk.Content.Data.Writing;

/// <summary>How rare a card is.</summary>
public enum CardRarity
{
    Common = 1,
    Uncommon = 2,
    Rare = 3,
    Epic = 4,
}
