namespace QaGameLib.BattleCore;

/// <summary>Petrified: the unit can't act, strike or use abilities.</summary>
sealed class Sekizyo : QaState
{
    protected override void Begin(int value) => unit.actCnt = unit.atkCnt = unit.indirectAtkCnt = 0;
}
