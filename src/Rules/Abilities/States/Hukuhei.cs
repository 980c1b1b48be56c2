namespace QaGameLib.BattleCore;

/// <summary>Ambush: unseen by the other side until it fights, is hurt or takes part in a formation. It lies in wait, and can only strike.</summary>
sealed class Hukuhei : QaState
{
    protected override void AtTurnStart()
    {
        unit.actCnt = 0;
        unit.atkCnt = 1;
    }
}
