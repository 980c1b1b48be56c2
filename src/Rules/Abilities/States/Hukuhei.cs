namespace QaGameLib.BattleCore;

/// <summary>Ambush: unseen by the other side. From its next turn on it can only strike.</summary>
sealed class Hukuhei : QaState
{
    protected override void AtTurnStart()
    {
        unit.actCnt = 0;
        unit.atkCnt = 1;
    }
}
