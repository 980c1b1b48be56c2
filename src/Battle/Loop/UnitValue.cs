using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What a record says of one unit, and that unit as this device shows it.</summary>
public sealed class UnitValue(QaValue value, UnitParams? unit)
{
    public const int None = -1;

    /// <summary>The unit's id; −1 without a unit.</summary>
    public int uid { get; } = value.units?.uid ?? None;

    /// <summary>The change, with a snapshot of the unit at that moment.</summary>
    public QaValue value { get; } = value;

    /// <summary>The unit as it is now; none until a card that was added during play has been created.</summary>
    public UnitParams? unit { get; set; } = unit;

    public bool IsDeadLeader => value.units is { isdead: true, sdata.attribute: SoldierKind.Leader };
}
