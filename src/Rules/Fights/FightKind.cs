namespace QaGameLib.BattleCore;

/// <summary>The kinds of fight, which the screens show differently.</summary>
public enum FightKind
{
    Melee = 0,
    Breakthrough = 1,
    Shot = 2,
    Forced = 3,
}
