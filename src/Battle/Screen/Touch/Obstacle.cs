using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Knows what keeps a unit or a card from a cell that does not light up for it.</summary>
static class Obstacle
{
    /// <returns>The id of the text that says it. Empty where nobody needs to be told.</returns>
    public static string Between(UnitParams unit, Position cell)
    {
        var (it, battle) = (unit.qaUnit, unit.qaUnit.manager.data);
        // Who runs into an ambush must not know it before.
        var other = battle.BoardCard(it.owner).Unit(cell.x, cell.y);
        if (it.status == UNIT_STATUS.HAND)
        {
            return !unit.CanBePlayed() || unit.IsSpell ? "" // the card itself says why
                : other is not null ? "CELL_TAKEN"
                : !battle.board.IsMovePosition(cell, it) ? "NO_GROUND"
                : "BEYOND_FRONT";
        }
        if (other == it)
            return "";
        if (!it.IsActiveAction())
            return "MUST_REST";
        if (other?.owner == it.owner)
            return "CELL_TAKEN";
        var ways = it.EnableRange().Where(way => way.Pos == cell).ToArray();
        return ways switch
        {
            [] => "OUT_OF_REACH",
            _ when ways.Any(static way => way.view == RANGE_VIEW.LOCK) => "TAUNTED",
            _ when other is null && !battle.board.IsMovePosition(cell, it) => "NO_GROUND",
            _ when ways.All(static way => way.type is RANGE_TYPE.MOVE_INDIRECT_ATTACK) => "NOWHERE_TO_SHOOT",
            _ when it.actCnt == 0 && (other is null || it.atkCnt == 0) => "CANNOT_MOVE",
            _ when other is null && it.soldier.IsLeader() && it.IsFarEdge(cell) => "NO_LEADERS",
            _ when ways.Any(static way => way.type is RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK) => "WAY_BLOCKED",
            _ => "OUT_OF_REACH",
        };
    }
}
