using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A grid of squares that shows where a unit can move and shoot. Up is forward.</summary>
sealed class ReachGrid : Component
{
    const int RANGE_WIDTH = 5, RANGE_HEIGHT = 5;
    const float TILE_SIZE = 14;

    /// <summary>The unit's own square. Units reach farther ahead than back.</summary>
    static readonly Position BASE_RANGE_POS = new(2, 3);

    static readonly Color Bare = Colours.Umber with { A = 0.16f }, Move = Color.Hex(0x3FA58A), Shot = Colours.Vermilion, Own = Colours.Gold;

    readonly Image[,] tiles = new Image[RANGE_WIDTH, RANGE_HEIGHT];

    public ReachGrid(Node parent) : base(parent.Box(RANGE_WIDTH * TILE_SIZE, RANGE_HEIGHT * TILE_SIZE, "Reach"))
    {
        for (var x = 0; x < RANGE_WIDTH; x++)
            for (var y = 0; y < RANGE_HEIGHT; y++)
                tiles[x, y] = new(new("Tile", Node) { Size = new(TILE_SIZE - 2), Position = new((x - 2) * TILE_SIZE, (2 - y) * TILE_SIZE) }) { TakesInput = false };
    }

    public void Show(QaUnitParam unit)
    {
        foreach (var tile in tiles)
            tile.Tint = Bare;
        List<Position> origins = [BASE_RANGE_POS];
        foreach (var cell in unit.moveRange.Where(offset => offset != default).Select(offset => BASE_RANGE_POS + offset))
        {
            Paint(cell, Move);
            if (unit.sdata.attribute == SoldierKind.MountedArchers)
                origins.Add(cell);
        }
        foreach (var offset in unit.indirectAtkRange.Where(offset => offset != default))
            foreach (var origin in origins)
                Paint(origin + offset, Shot);
        Paint(BASE_RANGE_POS, Own);
    }

    void Paint(Position cell, Color colour)
    {
        if (cell.x is >= 0 and < RANGE_WIDTH && cell.y is >= 0 and < RANGE_HEIGHT)
            tiles[cell.x, cell.y].Tint = colour;
    }
}
