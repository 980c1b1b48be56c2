namespace QaGameLib.BattleCore;

/// <summary>Changes attack, raises health, or both, for a limited time.</summary>
sealed class Kobu : EffectBase
{
    const int Uses = 99;

    int Attack => Value(0);
    int Health => Value(1);
    int AttackState => Attack > 0 ? StateId.AttackUp : StateId.AttackDown;

    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        foreach (var unit in targets)
            AddStates(unit);
        QaValue[] values = [.. ToSnapshots(targets)];
        Report(values);
        if (Attack != 0)
            Report(TL_Type.STATE_ADD, AttackState, values);
        if (Health != 0)
            Report(TL_Type.STATE_ADD, StateId.HealthUp, values);
    }

    internal override void Simulate(ForecastUnit forecast) => AddStates(forecast.Unit);

    public override IEnumerable<IStaticData> Dependency() =>
        States(Attack != 0 ? AttackState : 0, Health != 0 ? StateId.HealthUp : 0);

    void AddStates(QaUnitParam unit)
    {
        if (Attack != 0)
            unit.AddState(AttackState, Value(2), Uses, Attack);
        if (Health != 0)
            unit.AddState(StateId.HealthUp, Value(2), Uses, Health);
    }
}
