namespace QaGameLib.BattleCore;

/// <summary>Ambush: invisible to the opponent. From its next turn on the unit can only attack, not move.</summary>
sealed class Hukuhei : QaState
{
    protected override void OnTurnStart()
    {
        unit.actCnt = 0;
        unit.atkCnt = 1;
    }
}
