namespace QaGameLib.BattleCore;

/// <summary>Gives the targets a state, by chance.</summary>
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
            // Everybody rolls, whatever the others got.
            if (data.Random10000() > Value(3))
                continue;
            Give(unit, state, Value(2), Value(1), Value(4));
        }
        Report(TL_Type.STATE_ADD, state, Snapshots(targets));
    }

    internal override void Foretell(Draft draft)
    {
        // Whoever changes sides is no opponent any more, and a wind is given once.
        if (Value(3) >= ManageData.HighestRoll && Value(0) != StateId.Miryo && !StateId.IsArrowChange(Value(0)))
            draft.Unit.AddState(Value(0), Value(2), Value(1), Value(4));
    }

    internal override bool Holds => Value(3) >= ManageData.HighestRoll && StateId.Holds(Value(0));

    public override IEnumerable<IStaticData> Dependency() => States(Value(0));
}
