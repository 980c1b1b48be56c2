namespace QaGameLib.BattleCore;

/// <summary>Rally: removes confusion from the targets, so that they can call a formation again.</summary>
sealed class Jyogen : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        Report(ToValues(targets));
        foreach (var unit in targets)
        {
            unit.StateDelete(StateId.Kakuran, true);
            unit.formationCnt = 1;
        }
    }

    public override IEnumerable<IStaticData> Dependency() => States(StateId.Kakuran);
}
