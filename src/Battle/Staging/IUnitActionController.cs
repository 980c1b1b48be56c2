using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What figures do on the board. A task ends when the figure is where it belongs.</summary>
public interface IUnitActionController
{
    /// <summary>Straight from the first cell of the way to the last.</summary>
    Task BoradStraightMove(UnitParams unit, IReadOnlyList<Position> route);

    /// <summary>From the first cell to right before the last; or back onto the last.</summary>
    Task BoradAttackMove(UnitParams unit, bool isreverse, params Position[] cells);

    Task UnitForwardRotate(UnitParams unit, Actor side);

    /// <summary>Begins to turn from one cell towards another.</summary>
    void BoradRotate(UnitParams unit, Position from, Position to);

    void BoardAttack(UnitParams unit);

    void BoardDamage(UnitParams unit);

    void BoardDeath(UnitParams unit);
}
