namespace QaGameLib.BattleCore;

/// <summary>Checks stages, their boards and the ground on the cells.</summary>
static class BoardRules
{
    const int Fence = 3;

    static readonly Dictionary<int, Position> SizeByKind = new()
    {
        [1] = new(5, 6), [2] = new(5, 5), [3] = new(5, 4), [4] = new(5, 5), [5] = new(5, 6),
    };

    public static void Check(ValidationContext data)
    {
        foreach (var ground in data.SD.sd_BoardObject)
        {
            data.Expect(ground.effect != Fence || ground.ride == 1, ground, "is a fence that nothing can break: its ride must be 1");
            data.Expect(ground.player is >= 0 and <= 2, ground, $"lets side {ground.player} in; it must be 0, 1, or 2 for both");
            if (ground.effect is 1 or 2)
                foreach (var row in data.SD.sd_FireTable)
                    data.Expect(ground.damage >= 0 && ground.damage < row.damage.Length, ground, $"takes its damage from column {ground.damage}, which FireTable {row.ID} does not have");
        }
        foreach (var layout in data.SD.sd_GameBoardSize)
            CheckLayout(data, layout);
        foreach (var stage in data.SD.sd_Stage)
            CheckStage(data, stage);
    }

    static void CheckLayout(ValidationContext data, GameBoardSize layout)
    {
        var size = new Position(layout.size_x, layout.size_y);
        data.Expect(size is { x: >= 1 and <= 10, y: >= 2 and <= 8 } && size.x % 2 == 1, layout, $"is {size.x} by {size.y}; the width must be odd, and 10 by 8 is the most");
        if (layout.obj.Length != size.x * size.y || layout.pp.Length != size.y)
        {
            data.Reject(layout, $"needs {size.x * size.y} cells (obj) and {size.y} rows (pp), but has {layout.obj.Length} and {layout.pp.Length}");
            return;
        }
        foreach (var id in layout.obj.Distinct())
            data.ExpectRow(data.Master.BoardObject(id), layout, "BoardObject", id);
        foreach (var cell in layout.sub)
            data.Expect(cell.x >= 1 && cell.y >= 1, layout, $"has a sub-leader's cell ({cell.x}, {cell.y}), which is left out: both numbers must be at least 1");
        Position[] startCells = [.. layout.sub.Select(cell => new Position(cell.x, cell.y)).Prepend(new(layout.leader.x, layout.leader.y))];
        Position[] all = [.. startCells, .. startCells.Select(cell => cell.Reverse(size.x, size.y))];
        data.Expect(all.Distinct().Count() == all.Length, layout, "puts two leaders or sub-leaders on one cell");
        foreach (var cell in all)
            data.Expect(IsInside(cell) && data.Master.BoardObject(layout.obj[cell.x + cell.y * size.x]) is null or { move: 1 }, layout,
                $"puts a leader or sub-leader on ({cell.x}, {cell.y}), where nobody can stand");

        bool IsInside(Position cell) => cell.x >= 0 && cell.y >= 0 && cell.x < size.x && cell.y < size.y;
    }

    static void CheckStage(ValidationContext data, Stage stage)
    {
        data.ExpectRow(data.SD.sd_Weather.FirstOrDefault(weather => weather.ID == stage.weather), stage, "Weather", stage.weather);
        data.Expect(stage.tile.Length >= 2, stage, "needs at least 2 tiles");
        data.Expect(SizeByKind.Keys.Any(kind => stage.BoardData(kind).Length > 0), stage, "has no board");
        foreach (var (kind, size) in SizeByKind)
        {
            foreach (var id in stage.BoardData(kind))
            {
                var layout = data.SD.sd_GameBoardSize.FirstOrDefault(row => row.ID == id);
                data.ExpectRow(layout, stage, "GameBoardSize", id);
                data.Expect(layout == null || layout.size_x == size.x && layout.size_y == size.y, stage,
                    $"offers layout {id} for boards of kind {kind}, which are {size.x} by {size.y}");
            }
        }
    }
}
