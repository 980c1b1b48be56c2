using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Moves the figures on the board. Tasks end when the figure has reached its place.</summary>
public interface IUnitActionController
{
    /// <summary>Moves straight from the first cell of the route to the last.</summary>
    Task BoradStraightMove(UnitParams unit, IReadOnlyList<Position> route);

    /// <summary>Runs from the first cell to just before the last, or returns to the last.</summary>
    Task BoradAttackMove(UnitParams unit, bool isreverse, params Position[] cells);

    Task UnitForwardRotate(UnitParams unit, Actor side);

    /// <summary>Starts to turn from one cell towards another.</summary>
    void BoradRotate(UnitParams unit, Position from, Position to);

    void BoardAttack(UnitParams unit);

    void BoardDamage(UnitParams unit);

    void BoardDeath(UnitParams unit);
}
