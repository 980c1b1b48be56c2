using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Finds out why a unit or a card cannot go to a cell.</summary>
static class Obstacle
{
    /// <returns>The id of the text that explains it; empty if no explanation is needed.</returns>
    public static string Between(UnitParams unit, Position cell)
    {
        var (it, battle) = (unit.qaUnit, unit.qaUnit.manager.data);
        // Includes only units that this side knows: no ambush.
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
