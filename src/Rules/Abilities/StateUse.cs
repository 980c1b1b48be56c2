namespace QaGameLib.BattleCore;

/// <summary>When a state acts by itself.</summary>
enum StateUse
{
    Never,

    /// <summary>After each move or attack of its unit.</summary>
    Action,

    /// <summary>At the end of its side's turn.</summary>
    TurnEnd,
}
