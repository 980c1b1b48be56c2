using System.Runtime.CompilerServices;

namespace QaGameAI;

/// <summary>The board as the side that decides sees it.</summary>
public sealed class cellmap
{
    static readonly ConditionalWeakTable<QaBoard, cellmap> Maps = [];

    readonly cellspec[] cells;

    cellmap(Position size)
    {
        size_x = size.x;
        size_y = size.y;
        cells = new cellspec[size_x * size_y];
        for (var i = 0; i < cells.Length; i++)
            cells[i] = new();
    }

    public int size_x { get; }
    public int size_y { get; }

    /// <summary>The leader of the enemy.</summary>
    public QaUnitParam? e_boss { get; set; }

    /// <summary>An empty map. A battle has only one: the next decision overwrites it.</summary>
    public static cellmap Blank(QaBoard board)
    {
        var map = Maps.GetValue(board, static board => new(board.boardSize));
        map.e_boss = null;
        foreach (var cell in map.cells)
            cell.Clear();
        return map;
    }

    /// <summary>None for a cell that lies outside the board.</summary>
    public cellspec? get(int x, int y) => x < 0 || y < 0 || x >= size_x || y >= size_y ? null : cells[x + y * size_x];

    public cellspec? get(Position cell) => get(cell.x, cell.y);

    public void setFlag(Position cell, cellattr attribute) => get(cell)?.flag.Add(attribute);

    /// <summary>One cell of the map.</summary>
    public sealed class cellspec
    {
        const int Unknown = 9999;

        /// <summary>The enemy that stands here, in ambush or not.</summary>
        public QaUnitParam? enemy { get; set; }

        /// <summary>Steps along rows and columns to the enemy's leader.</summary>
        public int e_boss_distance { get; set; } = Unknown;

        public List<cellattr> flag { get; } = [];

        public override string ToString() => $"[{string.Join(",", flag)}]";

        internal void Clear()
        {
            enemy = null;
            e_boss_distance = Unknown;
            flag.Clear();
        }
    }
}
