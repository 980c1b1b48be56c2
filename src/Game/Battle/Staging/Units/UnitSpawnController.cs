using QaGameLib.BattleCore;

namespace Morvesk;

sealed class UnitSpawnController : BattlePart, IUnitSpawnController
{
    public UnitSpawnController(Node node) : base(node)
    {
        Stage.Put<IUnitSpawnController>(this);
        Stage.Put(this);
    }

    public Task<IUnitView?> CreateUnitAsync(UnitParams unit) => Task.FromResult<IUnitView?>(default);

    public void SetUnitPosition(UnitParams unit, Position cell)
    {
    }

    public void SetUnitFoward(UnitParams unit, Actor side)
    {
    }
}
