namespace QaGameLib.BattleCore;

/// <summary>Fury: the unit may act again after its first move or attack in a turn.</summary>
sealed class Hunjin : QaState
{
    internal override StateTiming ActivatesOn => StateTiming.Action;

    // A new state could be used again in the same turn.
    internal override bool TryReapply(int value) => true;

    protected override void Act(QaValue value) => unit.actCnt = 1;
}
