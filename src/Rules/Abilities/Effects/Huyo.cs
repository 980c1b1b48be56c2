namespace QaGameLib.BattleCore;

/// <summary>Gives the targets a state, with a certain probability.</summary>
sealed class Huyo : EffectBase
{
    public override void Excute()
    {
        var state = Value(0);
        var targets = Targets();
        if (StateId.IsArrowDamageChange(state))
            targets = Array.FindAll(targets, unit => !unit.states.Has(state));
        if (targets.Length == 0)
            return;
        Report(ToSnapshots(targets));
        foreach (var unit in targets)
        {
            // Each target has its own random roll.
            if (data.Random10000() > Value(3))
                continue;
            GiveState(unit, state, Value(2), Value(1), Value(4));
        }
        Report(TL_Type.STATE_ADD, state, ToSnapshots(targets));
    }

    internal override void Simulate(ForecastUnit forecast)
    {
        // A charmed unit is no longer an opponent, and changes of arrow damage are only given once.
        if (Value(3) >= ManageData.MaxRoll && Value(0) != StateId.Miryo && !StateId.IsArrowDamageChange(Value(0)))
            forecast.Unit.AddState(Value(0), Value(2), Value(1), Value(4));
    }

    internal override bool PreventsAction => Value(3) >= ManageData.MaxRoll && StateId.PreventsAction(Value(0));

    public override IEnumerable<IStaticData> Dependency() => States(Value(0));
}
