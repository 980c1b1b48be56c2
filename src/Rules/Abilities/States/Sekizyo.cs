namespace QaGameLib.BattleCore;

/// <summary>Turned to stone: no action, no strike, no ability.</summary>
sealed class Sekizyo : QaState
{
    protected override void Begin(int value) => unit.actCnt = unit.atkCnt = unit.indirectAtkCnt = 0;
}
