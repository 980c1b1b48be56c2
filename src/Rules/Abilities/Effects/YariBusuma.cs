namespace QaGameLib.BattleCore;

/// <summary>Raises or lowers the targets' attack for good.</summary>
sealed class YariBusuma : EffectBase
{
    public override void Excute()
    {
        if (Value(0) is not (1 or 2))
            return;
        foreach (var unit in Targets())
        {
            Report(Live([unit]));
            unit.atk = Math.Max(0, unit.atk + Value(2));
        }
    }
}
