namespace QaGameLib.BattleCore;

/// <summary>The kinds of fight, which the screens show differently.</summary>
public enum FightKind
{
    Melee = 0,

    /// <summary>Not a fight between units that meet: a unit breaks through the far edge and hurts the leader.</summary>
    Breakthrough = 1,

    Shot = 2,
    Forced = 3,
}
