namespace QaGameLib.BattleCore;

/// <summary>When a state acts by itself.</summary>
enum StateTiming
{
    Never,

    /// <summary>After a move or attack of the unit, at most as often per turn as the state's record allows.</summary>
    Action,

    /// <summary>At the end of its side's turn.</summary>
    TurnEnd,
}
