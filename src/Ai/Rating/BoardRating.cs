namespace QaGameAI;

/// <summary>Rates each cell of the board for a side.</summary>
public static class BoardRating
{
    /// <param name="map">An earlier rating that is no longer needed and can be overwritten.</param>
    public static cellmap buildBoardRate(QaPlayer my, QaPlayer other, cellmap? map = null)
    {
        var board = my.manager.data.board;
        map ??= new(board.boardSize);
        map.Clear();
        foreach (var unit in my.board)
            RateOwnUnit(map, unit);
        var lastRow = my.actor == Actor.PLAYER ? 1 : map.size_y - 2;
        for (var x = 0; x < map.size_x; x++)
            map.setFlag(new(x, lastRow), cellattr.BEFORE_BOUNCE);
        var hasTaunt = Array.Exists(my.board, static unit => unit.Chohatsu());
        foreach (var unit in other.board)
            RateEnemy(map, unit, hasTaunt);
        foreach (var cell in board.boardData)
            if (cell.IsKakei())
                map.setFlag(cell.pos, cellattr.E_CHANCE);
        RateEnemyFront(map, other);
        return map;
    }

    static void RateOwnUnit(cellmap map, QaUnitParam unit)
    {
        if (unit.role != UNIT_ROLE.LEADER)
        {
            map.setFlag(unit.pos, cellattr.MY_OTHER);
            return;
        }
        map.setFlag(unit.pos, cellattr.MY_BOSS);
        map.setFlag(GetCellAhead(unit, 1), cellattr.MY_BOSS_FR);
        map.setFlag(GetCellAhead(unit, 1, 1), cellattr.MY_BOSS_FR_LR);
        map.setFlag(GetCellAhead(unit, 1, -1), cellattr.MY_BOSS_FR_LR);
        map.setFlag(GetCellAhead(unit, 0, 1), cellattr.MY_BOSS_SIDE);
        map.setFlag(GetCellAhead(unit, 0, -1), cellattr.MY_BOSS_SIDE);
    }

    static void RateEnemy(cellmap map, QaUnitParam unit, bool hasTaunt)
    {
        if (map.get(unit.pos) is not { } cell)
            return;
        var isLeader = unit.role == UNIT_ROLE.LEADER;
        var isSpears = unit.soldier.ID == SoldierKind.Spears;
        cell.enemy = unit;
        cell.flag.Add(unit.HaveSense() ? cellattr.E_1ST_FR
            : isSpears ? cellattr.E_KOUHEI
            : isLeader ? cellattr.E_BOSS
            : cellattr.E_OTHER);
        if (isLeader)
            RateEnemyLeader(map, unit);
        map.setFlag(GetCellAhead(unit, 2), cellattr.E_FR_2);
        RateEnemyRange(map, unit, hasTaunt);
        if (unit.HaveSense() || isSpears)
            RateColumnAhead(map, unit, cellattr.E_1ST_FAR_FR);
    }

    static void RateEnemyLeader(cellmap map, QaUnitParam leader)
    {
        map.e_boss = leader;
        for (var y = 0; y < map.size_y; y++)
            for (var x = 0; x < map.size_x; x++)
                map.get(x, y)!.e_boss_distance = Math.Abs(x - leader.pos.x) + Math.Abs(y - leader.pos.y);
        map.setFlag(GetCellAhead(leader, 1), cellattr.E_BOSS_FR);
        map.setFlag(GetCellAhead(leader, 1, 1), cellattr.E_BOSS_FR_LR);
        map.setFlag(GetCellAhead(leader, 1, -1), cellattr.E_BOSS_FR_LR);
        for (var rows = 1; rows <= 3; rows++)
            map.setFlag(GetCellAhead(leader, rows), cellattr.E_BOSS_FR_3);
        RateColumnAhead(map, leader, cellattr.E_BOSS_FR_FAR);
    }

    /// <summary>An enemy endangers all cells in its range, whatever stands in its way now; only a taunt keeps it from them.</summary>
    static void RateEnemyRange(cellmap map, QaUnitParam unit, bool hasTaunt)
    {
        if (hasTaunt)
        {
            foreach (ref readonly var entry in unit.EnableRange().AsSpan())
                if (entry.view != RANGE_VIEW.LOCK)
                    map.setFlag(entry.Pos, cellattr.E_CHANCE);
            return;
        }
        // The same cells, without working out what the enemy could do there.
        foreach (var cell in unit.MoveRange())
            map.setFlag(cell, cellattr.E_CHANCE);
        foreach (var cell in unit.IndirectAtkRange())
            map.setFlag(cell, cellattr.E_CHANCE);
        foreach (var (cell, _) in unit.MoveIndirectAtkRange())
            map.setFlag(cell, cellattr.E_CHANCE);
    }

    static void RateColumnAhead(cellmap map, QaUnitParam unit, cellattr attribute)
    {
        for (var rows = 1; map.get(GetCellAhead(unit, rows)) is { } cell; rows++)
            cell.flag.Add(attribute);
    }

    /// <summary>Marks the cells in front of the enemies that have come nearest.</summary>
    static void RateEnemyFront(cellmap map, QaPlayer other)
    {
        var units = other.board;
        if (units.Length == 0)
            return;
        var front = units[0].pos.y;
        foreach (var unit in units)
            front = other.actor == Actor.PLAYER ? Math.Min(front, unit.pos.y) : Math.Max(front, unit.pos.y);
        foreach (var unit in units)
            if (unit.pos.y == front)
                map.setFlag(GetCellAhead(unit, 1), cellattr.E_FR_L_BEFORE);
    }

    static Position GetCellAhead(QaUnitParam unit, int rows, int columns = 0) => unit.pos.Shift(new(columns, -rows), unit.owner);
}
