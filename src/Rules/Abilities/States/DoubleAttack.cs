namespace QaGameLib.BattleCore;

/// <summary>Attacks twice.</summary>
sealed class DoubleAttack : QaState
{
    internal override StateUse UsedAt => StateUse.Action;
    internal override EffectNeeds Needs => EffectNeeds.NoAttack;

    protected override void Act(QaValue value) => unit.atkCnt = 2;
}
