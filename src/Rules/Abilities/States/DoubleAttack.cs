namespace QaGameLib.BattleCore;

/// <summary>The unit may attack twice more after its first move or attack in a turn.</summary>
sealed class DoubleAttack : QaState
{
    internal override StateUse UsedAt => StateUse.Action;
    internal override EffectNeeds Needs => EffectNeeds.NoAttack;

    protected override void Act(QaValue value) => unit.atkCnt = 2;
}
