using staticdata;

namespace Morvesk.Content.Story.Battles;

/// <summary>Finds room for the cards that stand on a board before the battle begins. The player's leader is at the bottom.</summary>
sealed class Board
{
    readonly HashSet<Cell> taken;
    readonly Cell leader;

    public Board(DATAPOOL data, Stage stage, BoardKind size)
    {
        // The engine picks one of the layouts at random, so only cells that are open in all of them are safe.
        var layouts = data.sd_GameBoardSize.Where(layout => size.GetLayoutIds(stage).Contains(layout.ID)).ToArray();
        (Width, Height) = (layouts[0].size_x, layouts[0].size_y);
        leader = new(layouts[0].leader.x, layouts[0].leader.y);
        var impassable = data.sd_BoardObject.Where(ground => ground.move == 0).Select(ground => ground.ID).ToHashSet();
        taken =
        [
            .. layouts.SelectMany(layout => layout.obj.Index()).Where(cell => impassable.Contains(cell.Item)).Select(cell => new Cell(cell.Index % Width, cell.Index / Width)),
            .. layouts.SelectMany(layout => layout.sub.Select(cell => new Cell(cell.x, cell.y)).Append(leader)).SelectMany(cell => new[] { cell, Rotate(cell) }),
        ];
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>The same cell as seen from the opposite side.</summary>
    public Cell Rotate(Cell cell) => new(Width - 1 - cell.X, Height - 1 - cell.Y);

    /// <returns>Whether a card can stand there.</returns>
    public bool Take(Cell cell) => cell.X >= 0 && cell.Y >= 0 && cell.X < Width && cell.Y < Height && taken.Add(cell);

    /// <summary>The next cell beside a leader, or in the rows in front of it.</summary>
    public Cell? TakeNearLeader(bool isPlayer)
    {
        var candidates = from y in Enumerable.Range(0, Height).Reverse()
                   from x in Enumerable.Range(0, Width).OrderBy(x => Math.Abs(x - leader.X))
                   select isPlayer ? new Cell(x, y) : Rotate(new(x, y));
        foreach (var cell in candidates)
            if (Take(cell))
                return cell;
        return null;
    }
}
