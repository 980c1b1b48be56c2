namespace QaGameAI;

/// <summary>The board as the deciding side sees it.</summary>
public sealed class cellmap(Position size)
{
    readonly cellspec[] cells = CreateCells(size.x * size.y);

    public int size_x { get; } = size.x;
    public int size_y { get; } = size.y;

    /// <summary>The leader of the enemy.</summary>
    public QaUnitParam? e_boss { get; set; }

    /// <summary>Null for a cell outside the board.</summary>
    public cellspec? get(int x, int y) => x < 0 || y < 0 || x >= size_x || y >= size_y ? null : cells[x + y * size_x];

    public cellspec? get(Position cell) => get(cell.x, cell.y);

    public void setFlag(Position cell, cellattr attribute) => get(cell)?.flag.Add(attribute);

    static cellspec[] CreateCells(int count)
    {
        var cells = new cellspec[count];
        for (var i = 0; i < count; i++)
            cells[i] = new();
        return cells;
    }

    /// <summary>Empties the map for the next rating of the same board.</summary>
    internal void Clear()
    {
        e_boss = null;
        foreach (var cell in cells)
            cell.Clear();
    }

    /// <summary>One cell of the map.</summary>
    public sealed class cellspec
    {
        const int DefaultCapacity = 8;

        /// <summary>The enemy that stands here, in ambush or not.</summary>
        public QaUnitParam? enemy { get; set; }

        /// <summary>Steps along rows and columns to the enemy's leader.</summary>
        public int e_boss_distance { get; set; }

        public List<cellattr> flag { get; } = new(DefaultCapacity);

        public override string ToString() => $"[{string.Join(",", flag)}]";

        internal void Clear()
        {
            enemy = null;
            e_boss_distance = 0;
            flag.Clear();
        }
    }
}
