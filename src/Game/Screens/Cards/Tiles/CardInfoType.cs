namespace Morvesk;

/// <summary>What the tiles of a screen tell besides the card.</summary>
public enum CardInfoType
{
    NONE,
    /// <summary>How many copies are in the deck that is being built.</summary>
    DECK,
    /// <summary>How many copies are to be sold.</summary>
    SELECT_DESTROY,
    HOUMOTSU,
    /// <summary>Whether the player owns it at all.</summary>
    BOOK,
}
