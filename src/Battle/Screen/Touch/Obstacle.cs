using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Finds out why a unit or a card cannot go to a cell.</summary>
static class Obstacle
{
    /// <returns>The id of the text that explains it; empty if no explanation is needed.</returns>
    public static string GetReasonId(UnitParams unit, Position cell)
    {
        var (qaUnit, battle) = (unit.qaUnit, unit.qaUnit.manager.data);
        // Includes only units that this side knows: no ambush.
        var other = battle.BoardCard(qaUnit.owner).Unit(cell.x, cell.y);
        if (qaUnit.status == UNIT_STATUS.HAND)
        {
            return !unit.CanBePlayed() || unit.IsSpell ? "" // the card itself says why
                : other is not null ? "CELL_TAKEN"
                : !battle.board.IsMovePosition(cell, qaUnit) ? "NO_GROUND"
                : "BEYOND_FRONT";
        }
        if (other == qaUnit)
            return "";
        if (!qaUnit.IsActiveAction())
            return "MUST_REST";
        if (other?.owner == qaUnit.owner)
            return "CELL_TAKEN";
        var actions = qaUnit.EnableRange().Where(action => action.Pos == cell).ToArray();
        return actions switch
        {
            [] => "OUT_OF_REACH",
            _ when actions.Any(static action => action.view == RANGE_VIEW.LOCK) => "TAUNTED",
            _ when other is null && !battle.board.IsMovePosition(cell, qaUnit) => "NO_GROUND",
            _ when actions.All(static action => action.type is RANGE_TYPE.MOVE_INDIRECT_ATTACK) => "NOWHERE_TO_SHOOT",
            _ when qaUnit.actCnt == 0 && (other is null || qaUnit.atkCnt == 0) => "CANNOT_MOVE",
            _ when other is null && qaUnit.soldier.IsLeader() && qaUnit.IsFarEdge(cell) => "NO_LEADERS",
            _ when actions.Any(static action => action.type is RANGE_TYPE.MOVE or RANGE_TYPE.ATTACK) => "WAY_BLOCKED",
            _ => "OUT_OF_REACH",
        };
    }
}
