namespace QaGameLib.BattleCore;

/// <summary>Rampage: the unit runs toward the far edge by itself, and dies if it would break through there.</summary>
sealed class Bousou : QaState
{
    protected override void OnTurnStart()
    {
        unit.actCnt = unit.atkCnt = 0;
        unit.MoveUntilStopped(unit.pos.Shift(GetMaxForwardOffset(), unit.owner));
    }

    Position GetMaxForwardOffset() =>
        unit.moveRange.Where(offset => offset.x == 0).OrderBy(offset => offset.y).FirstOrDefault();
}
