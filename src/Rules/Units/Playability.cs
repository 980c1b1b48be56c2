namespace QaGameLib.BattleCore;

/// <summary>Whether a hand card can be played now, or why not.</summary>
public enum Playability
{
    Playable = 0,
    NotInHand = 1,
    TooExpensive = 2,
    SameUnitOnField = 3,
    FieldFull = 4,
}
