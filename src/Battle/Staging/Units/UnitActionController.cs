using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Lets figures march, fight and fall. Each task ends after a computed time, in which the figure reaches its place.</summary>
sealed class UnitActionController : BattlePart, IUnitActionController
{
    /// <summary>Speed in board units per second, and the seconds for a turn.</summary>
    public const float Speed = 10, TurnSeconds = 0.15f;

    public UnitActionController(Node node) : base(node)
    {
        Stage.Register<IUnitActionController>(this);
        Stage.Register(this);
    }

    public async Task BoradStraightMove(UnitParams unit, IReadOnlyList<Position> route)
    {
        if (route[0].x != route[^1].x)
            await Seconds(Aim(unit, route[0], route[^1]));
        await March(unit, UnitSpawnController.GetFeetPosition(route[^1]));
    }

    public async Task BoradAttackMove(UnitParams unit, bool isreverse, params Position[] cells)
    {
        var target = UnitSpawnController.GetFeetPosition(cells[^1]);
        if (!isreverse)
        {
            await Seconds(Aim(unit, cells[0], cells[^1]));
            var offset = target - unit.GetFigure().Node.WorldPosition;
            var length = offset.Length();
            target -= length > 0 ? offset * MathF.Min(1, BattleField.CellSize / length) : default;
        }
        await March(unit, target);
    }

    public async Task UnitForwardRotate(UnitParams unit, Actor side) => await Seconds(UnitSpawnController.SetUnitFoward(unit, side));

    public void BoradRotate(UnitParams unit, Position from, Position to) => Aim(unit, from, to);

    public void BoardAttack(UnitParams unit) => unit.GetFigure().Animate("combat");

    public void BoardDamage(UnitParams unit) => unit.GetFigure().Animate("damage");

    public void BoardDeath(UnitParams unit) => unit.GetFigure().Animate("death");

    float Aim(UnitParams unit, Position from, Position to) =>
        unit.GetFigure().Aim(BattleField.GetBattleFiledPosition(to) - BattleField.GetBattleFiledPosition(from));

    async Task March(UnitParams unit, Vector3 to)
    {
        var figure = unit.GetFigure();
        var seconds = Vector3.Distance(figure.Node.WorldPosition, to) / Speed;
        figure.Animate("charge");
        figure.MoveTo(to, seconds);
        await Seconds(seconds);
        figure.Animate("idle");
    }
}
