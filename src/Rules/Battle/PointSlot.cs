namespace QaGameLib.BattleCore;

/// <summary>What a slot of the points gauge shows.</summary>
public enum PointSlot : byte
{
    Empty = 0,
    Used = 1,
    Locked = 2,
    Usable = 3,
    Bonus = 4,
}
