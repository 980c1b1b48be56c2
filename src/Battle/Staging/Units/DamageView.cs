using System.Numerics;

namespace Morvesk;

/// <summary>Shows losses of health over the board, both actual and forecast.</summary>
sealed class DamageView : BattlePart, IDamageView
{
    /// <summary>Heights above the feet, for a cell of usual width. Losses are at the belt, above the numbers; forecasts are over the head.</summary>
    const float BeltHeight = 44, ForecastHeight = 116, FeetHeight = 16;

    /// <summary>
    /// The distance of a loss from the feet, away from the striker, so that it hides neither unit. Without a striker, all losses are on the left, or
    /// those of neighbours would hide each other.
    /// </summary>
    const float Aside = 46;

    const float UsualCell = 119;

    readonly Node layer;
    readonly Stack<LossNumber> spare = [];
    readonly LossNumber[] forecast;
    readonly Image[] skulls;

    public DamageView(Node node) : base(node)
    {
        Stage.Put<IDamageView>(this);
        Stage.Put(this);
        layer = new("Losses", node);
        forecast = [new(layer, isForecast: true), new(layer, isForecast: true)];
        skulls = [.. forecast.Select(number => number.Node.Picture("mark-skull", 70, 70))];
        foreach (var skull in skulls)
            skull.Node.Position = new(53, 0);
        ReleaseDamage();
    }

    public void CreateDamage(int amount, UnitParams unit, bool isBlow = false) => Run(async () =>
    {
        var number = spare.Count > 0 ? spare.Pop() : new(layer);
        number.Node.Position = Over(unit, BeltHeight) + new Vector2(isBlow && unit.Figure().Way.X <= 0 ? Aside : -Aside, 0);
        await number.Fall(amount);
        spare.Push(number);
    });

    /// <summary>Forecasts a loss over the unit's head, or lower if a unit or the goal behind it would seem to lose it.</summary>
    /// <param name="label">0 for the acting side, 1 for the other.</param>
    /// <param name="isBeforeGoal">Whether the cell behind the unit is the target.</param>
    public void ViewDamage(int label, int damage, UnitParams unit, UnitParams opponent, bool falls, bool isBeforeGoal)
    {
        var number = forecast[label];
        number.Show(damage);
        var height = IsRightBefore(unit, opponent) ? FeetHeight : isBeforeGoal || HidesAnother(unit) ? BeltHeight : ForecastHeight;
        number.Node.Position = Over(unit, height) - new Vector2(falls ? 22 : 0, 0);
        skulls[label].Node.Active = falls;
        // The nearer loss covers the other.
        if (forecast[1 - label].Node is { Active: true } other)
            (number.Node.Position.Y < other.Position.Y ? number.Node : other).MoveToFront();
    }

    // Units farther behind are out of its reach. An ambush must not show.
    bool HidesAnother(UnitParams unit) => GameManager.UnitsOnField()
        .Any(other => !other.IsHidden && IsRightBefore(unit, other) && Over(other, 0).Y < Over(unit, 1.5f * UsualCell).Y);

    bool IsRightBefore(UnitParams unit, UnitParams other)
    {
        var way = Over(other, 0) - Over(unit, 0);
        return way.Y > 0 && MathF.Abs(way.X) < Aside;
    }

    public void ReleaseDamage()
    {
        foreach (var number in forecast)
            number.Node.Active = false;
    }

    Vector2 Over(UnitParams unit, float height)
    {
        var foot = unit.Figure().Node.WorldPosition;
        return CameraUtil.Get3DTo2DPoint(foot) + new Vector2(0, height * CameraUtil.ScaleAt(foot) * BattleField.CellSize / UsualCell);
    }
}
