using QaGameLib.BattleCore;

namespace Morvesk;

sealed class UnitActionController : BattlePart, IUnitActionController
{
    public UnitActionController(Node node) : base(node)
    {
        Stage.Put<IUnitActionController>(this);
        Stage.Put(this);
    }

    public Task BoradStraightMove(UnitParams unit, IReadOnlyList<Position> route) => Task.CompletedTask;

    public Task BoradAttackMove(UnitParams unit, bool isreverse, params Position[] cells) => Task.CompletedTask;

    public Task UnitForwardRotate(UnitParams unit, Actor side) => Task.CompletedTask;

    public void BoradRotate(UnitParams unit, Position from, Position to)
    {
    }

    public void BoardAttack(UnitParams unit)
    {
    }

    public void BoardDamage(UnitParams unit)
    {
    }

    public void BoardDeath(UnitParams unit)
    {
    }
}
