namespace QaGameLib.BattleCore;

/// <summary>The grid of a battle. Home is at the high rows for PLAYER and at the low rows for ENEMY.</summary>
public sealed class QaBoard
{
    public QaBoard(QaGameManager manager, int boardId)
    {
        var layouts = manager.data.stage.sdata.BoardData(boardId);
        if (layouts.Length == 0)
            throw new InvalidDataException($"Stage {manager.data.stage.sdata.ID} has no layout for board {boardId}.");
        var layout = manager.data.Shuffle(layouts)[0];
        sdata = manager.master.ROOT.sd_GameBoardSize.FirstOrDefault(row => row.ID == layout)
            ?? throw new InvalidDataException($"Stage {manager.data.stage.sdata.ID} names layout {layout}, which does not exist.");
        boardSize = new(sdata.size_x, sdata.size_y);
        var cells = sdata.size_x * sdata.size_y;
        if (sdata.obj.Length < cells || sdata.pp.Length < sdata.size_y)
            throw new InvalidDataException($"Layout {layout} has fewer cells or rows than its size says.");
        boardData = [.. sdata.obj.Take(cells).Select((id, index) =>
            new QaBoardObject(manager, id, index % sdata.size_x, index / sdata.size_x, index))];
    }

    public GameBoardSize sdata { get; }

    /// <summary>The cells, row by row from row 0.</summary>
    public QaBoardObject[] boardData { get; }

    /// <summary>Width and height.</summary>
    public Position boardSize { get; }

    public QaBoardObject? Index(Position cell) => Index(cell.x, cell.y);

    public QaBoardObject? Index(int x, int y) =>
        x < 0 || y < 0 || x >= boardSize.x || y >= boardSize.y ? null : boardData[x + y * boardSize.x];

    public bool IsMovePosition(Position cell, QaUnitParam unit) => IsMovePosition(cell, unit.owner);

    public bool IsMovePosition(Position cell, Actor side) => Index(cell)?.IsMove(side) == true;

    /// <summary>A pattern's cells around a cell, from the side's point of view, even off the board. Empty for a card that was never on it.</summary>
    public IEnumerable<Position> GetPatternCells(Position center, Position[]? pattern, Actor side) =>
        pattern == null || Index(center) == null ? [] : pattern.Select(offset => center.Shift(offset, side));

    /// <summary>The bonus points for a front line in this row. They increase toward the opponent's edge.</summary>
    public int BonusPP(Actor user, int row) => sdata.pp[user == Actor.PLAYER ? row : boardSize.y - 1 - row];

    public Sides<Position> LeaderPositions() => ForBothSides(new Position(sdata.leader.x, sdata.leader.y));

    public Sides<Position[]> SubLeaderPositions()
    {
        Position[] cells = [.. sdata.sub.Where(cell => cell.x != 0 && cell.y != 0).Select(cell => new Position(cell.x, cell.y))];
        return new(cells, [.. cells.Select(Mirror)]);
    }

    /// <summary>Every cell that the side may enter.</summary>
    public Position[] PutSpaces(Actor owner) => [.. boardData.Where(cell => cell.IsMove(owner)).Select(cell => cell.pos)];

    public void TurnStart()
    {
        foreach (var cell in boardData)
            cell.TurnStart();
    }

    public void TurnEnd()
    {
        foreach (var cell in boardData)
            cell.TurnEnd();
    }

    /// <summary>The cells strictly between two rows of <paramref name="from"/>'s column.</summary>
    public IEnumerable<QaBoardObject> BetweenBoard(Position from, Position to)
    {
        for (var y = Math.Min(from.y, to.y) + 1; y < Math.Max(from.y, to.y); y++)
            if (Index(from.x, y) is { } cell)
                yield return cell;
    }

    Sides<Position> ForBothSides(Position cell) => new(cell, Mirror(cell));

    Position Mirror(Position cell) => cell.Reverse(boardSize.x, boardSize.y);
}
