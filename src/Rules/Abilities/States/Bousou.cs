namespace QaGameLib.BattleCore;

/// <summary>Rampage: the unit runs toward the far edge by itself, and dies if it would break through there.</summary>
sealed class Bousou : QaState
{
    protected override void AtTurnStart()
    {
        unit.actCnt = unit.atkCnt = 0;
        unit.MoveOn(unit.pos.Ahead(FarthestAhead(), unit.owner));
    }

    Position FarthestAhead() =>
        unit.moveRange.Where(offset => offset.x == 0).OrderBy(offset => offset.y).FirstOrDefault();
}
