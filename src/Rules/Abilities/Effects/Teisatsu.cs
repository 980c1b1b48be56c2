namespace QaGameLib.BattleCore;

/// <summary>Removes one kind of state from the targets.</summary>
sealed class Teisatsu : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.EndStates(Value(0), record: true);
    }

    internal override void Simulate(ForecastUnit forecast) => forecast.Unit.EndStates(Value(0), record: false);

    /// <summary>The removed state, if there is only one of its kind. Nobody would read a list of all good or bad ones.</summary>
    public override IEnumerable<IStaticData> Dependency() =>
        Array.FindAll(master.ROOT.sd_AbilityContents, state => state.out_time.Contains(Value(0))) is [var only] ? [only] : [];
}
