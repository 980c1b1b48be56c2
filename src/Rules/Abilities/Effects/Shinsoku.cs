namespace QaGameLib.BattleCore;

/// <summary>The targets may act again.</summary>
sealed class Shinsoku : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        foreach (var unit in targets)
        {
            if (unit.Hukuhei())
                unit.atkCnt = 1;
            else
                unit.actCnt = 1;
        }
        Report(ToValues(targets));
    }
}
