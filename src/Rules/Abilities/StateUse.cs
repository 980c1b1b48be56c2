namespace QaGameLib.BattleCore;

/// <summary>When a state acts by itself.</summary>
enum StateUse
{
    Never,

    /// <summary>After a move or attack of its unit, as often in a turn as its record allows.</summary>
    Action,

    /// <summary>At the end of its side's turn.</summary>
    TurnEnd,
}
