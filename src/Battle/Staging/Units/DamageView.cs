using System.Numerics;

namespace Morvesk;

/// <summary>Shows losses of health over the board, both actual and forecast.</summary>
sealed class DamageView : BattlePart, IDamageView
{
    /// <summary>Heights above the feet, for a cell of default width. Losses are at the belt, above the numbers; forecasts over the head.</summary>
    const float BeltHeight = 44, ForecastHeight = 116, FeetHeight = 16;

    /// <summary>
    /// The distance of a loss from the feet, away from the striker, so that it hides neither unit. Without a striker, all losses are on the left, or
    /// those of neighbours would hide each other.
    /// </summary>
    const float SideOffset = 46;

    const float DefaultCellWidth = 119;

    readonly Node layer;
    readonly Stack<LossNumber> pool = [];
    readonly LossNumber[] forecast;
    readonly Image[] skulls;

    public DamageView(Node node) : base(node)
    {
        Stage.Register<IDamageView>(this);
        Stage.Register(this);
        layer = new("Losses", node);
        forecast = [new(layer, isForecast: true), new(layer, isForecast: true)];
        skulls = [.. forecast.Select(number => number.Node.Picture("mark-skull", 70, 70))];
        foreach (var skull in skulls)
            skull.Node.Position = new(53, 0);
        ReleaseDamage();
    }

    public void CreateDamage(int amount, UnitParams unit, bool isFromAttack = false) => Run(async () =>
    {
        var number = pool.Count > 0 ? pool.Pop() : new(layer);
        number.Node.Position = GetPositionAbove(unit, BeltHeight)
            + new Vector2(isFromAttack && unit.GetFigure().AimDirection.X <= 0 ? SideOffset : -SideOffset, 0);
        await number.DropAndFade(amount);
        pool.Push(number);
    });

    /// <summary>Forecasts a loss over the unit's head, or lower if a unit or the goal behind it would seem to lose it.</summary>
    /// <param name="label">0 for the acting side, 1 for the other.</param>
    /// <param name="isGoalBehind">Whether the cell behind the unit is the target.</param>
    public void ViewDamage(int label, int damage, UnitParams unit, UnitParams opponent, bool isFatal, bool isGoalBehind)
    {
        var number = forecast[label];
        number.Show(damage);
        var height = IsInFrontOf(unit, opponent) ? FeetHeight : isGoalBehind || HasUnitBehind(unit) ? BeltHeight : ForecastHeight;
        number.Node.Position = GetPositionAbove(unit, height) - new Vector2(isFatal ? 22 : 0, 0);
        skulls[label].Node.Active = isFatal;
        // The nearer loss covers the other.
        if (forecast[1 - label].Node is { Active: true } other)
            (number.Node.Position.Y < other.Position.Y ? number.Node : other).MoveToFront();
    }

    // Units farther behind are out of its reach. An ambush must not show.
    bool HasUnitBehind(UnitParams unit) => GameManager.GetUnitsOnField()
        .Any(other => !other.IsHiddenEnemy && IsInFrontOf(unit, other) && GetPositionAbove(other, 0).Y < GetPositionAbove(unit, 1.5f * DefaultCellWidth).Y);

    bool IsInFrontOf(UnitParams unit, UnitParams other)
    {
        var offset = GetPositionAbove(other, 0) - GetPositionAbove(unit, 0);
        return offset.Y > 0 && MathF.Abs(offset.X) < SideOffset;
    }

    public void ReleaseDamage()
    {
        foreach (var number in forecast)
            number.Node.Active = false;
    }

    Vector2 GetPositionAbove(UnitParams unit, float height)
    {
        var foot = unit.GetFigure().Node.WorldPosition;
        return CameraUtil.Get3DTo2DPoint(foot) + new Vector2(0, height * CameraUtil.GetScale(foot) * BattleField.CellSize / DefaultCellWidth);
    }
}
