using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One side of the battle on this device.</summary>
public sealed class PlayerParams(QaPlayer player)
{
    /// <summary>All its cards in the order in which they were added, whatever their zone. None is ever removed.</summary>
    public List<UnitParams> unitparams { get; } = [];

    public QaPlayer Player { get; } = player;

    public UnitParams? GetUnitParam(int uid) => unitparams.Find(unit => unit.GetUID() == uid);

    public UnitParams? GetLeader() => unitparams.Find(unit => unit.ShownRecord.role == UNIT_ROLE.LEADER);
}
