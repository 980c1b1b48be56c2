namespace Morvesk;

/// <summary>Parts of the battle screen that a lesson keeps away until it comes to them.</summary>
[Flags]
public enum BattleExtras
{
    None = 0,
    Formations = 1,

    /// <summary>The large cards, with all that they can do.</summary>
    CardDetail = 2,

    /// <summary>The invitation to exchange the opening hand.</summary>
    Exchange = 4,

    All = Formations | CardDetail | Exchange,
}
