namespace QaGameLib.BattleCore;

/// <summary>Why a hand card cannot be played now.</summary>
public enum UseCheck
{
    Playable = 0,
    NotInHand = 1,
    TooExpensive = 2,
    SameUnitOnField = 3,
    FieldFull = 4,
}
