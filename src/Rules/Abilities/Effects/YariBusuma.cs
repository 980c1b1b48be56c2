namespace QaGameLib.BattleCore;

/// <summary>Raises or lowers the targets' attack permanently.</summary>
sealed class YariBusuma : EffectBase
{
    bool HasValidMode => Value(0) is 1 or 2;

    public override void Excute()
    {
        if (!HasValidMode)
            return;
        foreach (var unit in Targets())
        {
            Change(unit);
            Report(ToSnapshots([unit]));
        }
    }

    internal override void Simulate(ForecastUnit forecast)
    {
        if (HasValidMode)
            Change(forecast.Unit);
    }

    void Change(QaUnitParam unit) => unit.atk = Math.Max(0, unit.atk + Value(2));
}
