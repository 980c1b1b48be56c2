namespace QaGameLib.BattleCore;

/// <summary>The state of one slot in the points gauge.</summary>
public enum PointSlot : byte
{
    /// <summary>Has had no point this turn. A slot whose point was spent is <see cref="Used"/>.</summary>
    Empty = 0,
    Used = 1,
    Locked = 2,
    Usable = 3,
    Bonus = 4,
}
