namespace QaGameLib.BattleCore;

/// <summary>Fury: acts again after each move or attack.</summary>
sealed class Hunjin : QaState
{
    internal override StateUse UsedAt => StateUse.Action;

    // A new one could be used again in the same turn.
    internal override bool Absorb(int value) => true;

    protected override void Act(QaValue value) => unit.actCnt = 1;
}
