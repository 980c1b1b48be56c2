using QaGameLib.BattleCore;

namespace Morvesk;

static class BoardRoute
{
    /// <summary>The path between two cells, both included: first along the row, then along the column.</summary>
    public static List<Position> Create(Position from, Position to)
    {
        List<Position> route = [from];
        for (var cell = from; cell != to;)
        {
            cell = cell.x != to.x ? new(cell.x + Math.Sign(to.x - cell.x), cell.y) : new(cell.x, cell.y + Math.Sign(to.y - cell.y));
            route.Add(cell);
        }
        return route;
    }
}
