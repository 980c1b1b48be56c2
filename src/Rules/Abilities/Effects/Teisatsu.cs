namespace QaGameLib.BattleCore;

/// <summary>Ends a kind of states on the targets.</summary>
sealed class Teisatsu : EffectBase
{
    public override void Excute()
    {
        foreach (var unit in Targets())
            unit.EndStates(Value(0), record: true);
    }

    internal override void Foretell(Draft draft) => draft.Unit.EndStates(Value(0), record: false);

    /// <summary>A state that is the only one of its kind. Nobody would read a list of all that are good or bad.</summary>
    public override IEnumerable<IStaticData> Dependency() =>
        Array.FindAll(master.ROOT.sd_AbilityContents, state => state.out_time.Contains(Value(0))) is [var only] ? [only] : [];
}
