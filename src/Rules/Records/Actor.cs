namespace QaGameLib.BattleCore;

/// <summary>A side of the battle. <see cref="PLAYER"/> has the first deck of the start data and always begins.</summary>
public enum Actor : byte
{
    PLAYER = 0,
    ENEMY = 1,

    /// <summary>Neither side, for cells without an owner.</summary>
    NONE = 2,
}
