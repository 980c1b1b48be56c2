namespace Morvesk;

/// <summary>Parts of the battle screen that a lesson hides until it introduces them.</summary>
[Flags]
public enum BattleExtras
{
    None = 0,
    Formations = 1,

    /// <summary>The large view of a card, with all its abilities.</summary>
    CardDetail = 2,

    /// <summary>The option to exchange cards of the opening hand.</summary>
    CardExchange = 4,

    All = Formations | CardDetail | CardExchange,
}
