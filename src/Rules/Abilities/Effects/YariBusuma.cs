namespace QaGameLib.BattleCore;

/// <summary>Raises or lowers the targets' attack permanently.</summary>
sealed class YariBusuma : EffectBase
{
    bool IsKnown => Value(0) is 1 or 2;

    public override void Excute()
    {
        if (!IsKnown)
            return;
        foreach (var unit in Targets())
        {
            Change(unit);
            Report(Snapshots([unit]));
        }
    }

    internal override void Foretell(Draft draft)
    {
        if (IsKnown)
            Change(draft.Unit);
    }

    void Change(QaUnitParam unit) => unit.atk = Math.Max(0, unit.atk + Value(2));
}
