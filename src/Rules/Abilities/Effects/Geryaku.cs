namespace QaGameLib.BattleCore;

/// <summary>Sets the targets' health to a number.</summary>
sealed class Geryaku : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        foreach (var unit in targets)
            unit.hp = Value(0);
        Report(ToValues(targets));
    }
}
