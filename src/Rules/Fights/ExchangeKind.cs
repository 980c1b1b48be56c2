namespace QaGameLib.BattleCore;

/// <summary>How the screens tell the fights apart.</summary>
public enum ExchangeKind
{
    Melee = 0,
    Breakthrough = 1,
    Shot = 2,
    Forced = 3,
}
