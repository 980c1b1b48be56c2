namespace QaGameLib.BattleCore;

/// <summary>A side of the battle. <see cref="PLAYER"/> holds the first deck of the start data and always moves first.</summary>
public enum Actor : byte
{
    PLAYER = 0,
    ENEMY = 1,

    /// <summary>No side: the owner of a cell that belongs to nobody.</summary>
    NONE = 2,
}
