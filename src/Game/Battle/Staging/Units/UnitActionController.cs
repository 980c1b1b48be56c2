using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Lets figures march, fight and fall. A task ends by its own time, in which the figure gets where it belongs.</summary>
sealed class UnitActionController : BattlePart, IUnitActionController
{
    const float Speed = 7.5f, TurnSeconds = 0.2f;

    public UnitActionController(Node node) : base(node)
    {
        Stage.Put<IUnitActionController>(this);
        Stage.Put(this);
    }

    public async Task BoradStraightMove(UnitParams unit, IReadOnlyList<Position> route)
    {
        if (route[0].x != route[^1].x)
        {
            BoradRotate(unit, route[0], route[^1]);
            await Seconds(TurnSeconds);
        }
        await March(unit, route[0], UnitSpawnController.PlaceOn(route[^1]));
    }

    public async Task BoradAttackMove(UnitParams unit, bool isreverse, params Position[] cells)
    {
        var target = UnitSpawnController.PlaceOn(cells[^1]);
        if (!isreverse)
        {
            BoradRotate(unit, cells[0], cells[^1]);
            await Seconds(TurnSeconds);
            var way = target - unit.Figure().Node.WorldPosition;
            var length = way.Length();
            target -= length > 0 ? way * MathF.Min(1, BattleField.CellSize / length) : default;
        }
        await March(unit, cells[0], target);
    }

    public async Task UnitForwardRotate(UnitParams unit, Actor side)
    {
        UnitSpawnController.SetUnitFoward(unit, side);
        await Seconds(TurnSeconds);
    }

    public void BoradRotate(UnitParams unit, Position from, Position to)
    {
        var way = BattleField.GetBattleFiledPosition(to).X - BattleField.GetBattleFiledPosition(from).X;
        if (way != 0)
            unit.Figure().Look(right: way > 0);
    }

    public void BoardAttack(UnitParams unit) => Act(unit, "Combat", 1);

    public void BoardDamage(UnitParams unit) => Act(unit, "Damage", 0.35f);

    public void BoardDeath(UnitParams unit) => unit.Figure().Stance = "Death";

    async Task March(UnitParams unit, Position from, Vector3 to)
    {
        var figure = unit.Figure();
        var seconds = Vector3.Distance(figure.Node.WorldPosition, to) / Speed;
        figure.Stance = "Charge";
        _ = figure.Node.MoveWorld(to, seconds, Ease.Linear);
        await Seconds(seconds);
        figure.Stance = "Idle";
    }

    void Act(UnitParams unit, string stance, float seconds) => Run(async () =>
    {
        unit.Figure().Stance = stance;
        await Seconds(seconds);
        unit.Figure().Stance = "Idle";
    });
}
