namespace Morvesk;

/// <summary>The extra information on a screen's tiles.</summary>
public enum CardInfoType
{
    NONE,
    /// <summary>The number of copies in the edited deck.</summary>
    DECK,
    /// <summary>The number of copies to sell.</summary>
    SELECT_DESTROY,
    /// <summary>Whether a treasure can still be upgraded by mixing.</summary>
    HOUMOTSU,
    /// <summary>Whether the player owns the card.</summary>
    BOOK,
}
