namespace QaGameLib.BattleCore;

/// <summary>Gives the targets a state, with a certain probability.</summary>
sealed class Huyo : EffectBase
{
    public override void Excute()
    {
        var state = Value(0);
        var targets = Targets();
        if (StateId.IsArrowChange(state))
            targets = Array.FindAll(targets, unit => !unit.states.Has(state));
        if (targets.Length == 0)
            return;
        Report(Snapshots(targets));
        foreach (var unit in targets)
        {
            // Each target has its own random roll.
            if (data.Random10000() > Value(3))
                continue;
            Give(unit, state, Value(2), Value(1), Value(4));
        }
        Report(TL_Type.STATE_ADD, state, Snapshots(targets));
    }

    internal override void Foretell(Draft draft)
    {
        // A charmed unit is no longer an opponent, and changes of arrow damage are only given once.
        if (Value(3) >= ManageData.HighestRoll && Value(0) != StateId.Miryo && !StateId.IsArrowChange(Value(0)))
            draft.Unit.AddState(Value(0), Value(2), Value(1), Value(4));
    }

    internal override bool Holds => Value(3) >= ManageData.HighestRoll && StateId.Holds(Value(0));

    public override IEnumerable<IStaticData> Dependency() => States(Value(0));
}
