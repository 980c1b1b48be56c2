namespace QaGameLib.BattleCore;

/// <summary>The unit may shoot again after its first move or attack in a turn.</summary>
sealed class Volley : Amount
{
    internal override StateUse UsedAt => StateUse.Action;
    internal override EffectNeeds Needs => EffectNeeds.NoAttack;
    internal override Wanted Value => Wanted.Positive with { What = "a number of shots above 0" };

    protected override void Act(QaValue value) => unit.indirectAtkCnt = variable;
}
