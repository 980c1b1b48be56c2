using System.Numerics;

namespace Morvesk;

/// <summary>Losses over the board: those that fall onto a struck unit, and those that a fight would bring.</summary>
sealed class DamageView : BattlePart, IDamageView
{
    /// <summary>Over the feet, where a cell is as wide as usual: a blow is seen at the belt, above the numbers, a forecast over the head.</summary>
    const float BeltHeight = 44, ForecastHeight = 116;

    /// <summary>So far from the feet, away from who struck, a loss hides neither of the two.</summary>
    const float Aside = 46;

    const float UsualCell = 119;

    readonly Node layer;
    readonly Stack<LossNumber> spare = [];
    readonly LossNumber[] forecast;
    readonly Image[] skulls;
    readonly UnitParams[] fighters = new UnitParams[2];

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

    public void CreateDamage(int amount, UnitParams unit) => Run(async () =>
    {
        var number = spare.Count > 0 ? spare.Pop() : new(layer);
        number.Node.Position = Over(unit, BeltHeight) + new Vector2(unit.Figure().Way.X > 0 ? -Aside : Aside, 0);
        await number.Fall(amount);
        spare.Push(number);
    });

    /// <summary>What a unit would lose, over its head.</summary>
    /// <param name="label">0 for the acting side, 1 for the other.</param>
    /// <param name="isBeforeGoal">The cell behind the unit is aimed at, so that the number lies on the unit itself.</param>
    public void ViewDamage(int label, int damage, UnitParams unit, bool falls, bool isBeforeGoal)
    {
        var number = forecast[label];
        number.Show(damage);
        number.Node.Position = Over(unit, isBeforeGoal ? BeltHeight : ForecastHeight) - new Vector2(falls ? 22 : 0, 0);
        skulls[label].Node.Active = falls;
        fighters[label] = unit;
        if (forecast[1 - label].Node.Active)
            Part();
    }

    /// <summary>
    /// The nearer loss lies above the other. Where its unit stands right before the other one, it lies on the unit itself, or the other would seem
    /// to lose it.
    /// </summary>
    void Part()
    {
        var near = forecast[0].Node.Position.Y < forecast[1].Node.Position.Y ? 0 : 1;
        var number = forecast[near].Node;
        number.MoveToFront();
        if (MathF.Abs(Over(fighters[0], 0).X - Over(fighters[1], 0).X) < Aside)
            number.Position = number.Position with { Y = Over(fighters[near], BeltHeight).Y };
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
