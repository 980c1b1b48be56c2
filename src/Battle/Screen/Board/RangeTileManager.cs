using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The lights on the cells. Each cell can have one per layer, and only the highest is visible.</summary>
sealed class RangeTileManager
{
    const int LayerCount = (int)TileLayerLevel.SelectUnit + 1;

    /// <summary>"cell-formation-leader" for <see cref="TileColor.COLOR_FORMATION_LEADER"/>.</summary>
    static readonly string[] Materials =
        [.. Enum.GetNames<TileColor>().Select(name => "cell-" + name["COLOR_".Length..].ToLowerInvariant().Replace('_', '-'))];

    /// <summary>Lights the cell of the player's selected unit. The usual colour is reserved for rows that the player holds.</summary>
    const string SelectedMaterial = "cell-chosen";

    readonly Light?[,,] tiles;
    readonly BoardCell[,] cells;

    public RangeTileManager(BoardCell[,] cells)
    {
        this.cells = cells;
        tiles = new Light?[cells.GetLength(0), cells.GetLength(1), LayerCount];
    }

    /// <summary>All pictures used for lights.</summary>
    public static IEnumerable<string> Pictures => [.. Materials, SelectedMaterial];

    public void SetBattleFieldColor(TileColor colour, Position cell, TileLayerLevel level)
    {
        if (cell.x < 0 || cell.y < 0 || cell.x >= tiles.GetLength(0) || cell.y >= tiles.GetLength(1))
            return;
        var tile = tiles[cell.x, cell.y, (int)level] ??= new(cells[cell.x, cell.y].Node);
        tile.Show(colour, colour == TileColor.COLOR_PLAYER && level != TileLayerLevel.Field ? SelectedMaterial : Materials[(int)colour]);
        var isCovered = false;
        for (var layer = LayerCount - 1; layer >= 0; layer--)
        {
            if (tiles[cell.x, cell.y, layer] is not { IsActive: true } lit)
                continue;
            lit.Image.Node.Active = !isCovered;
            isCovered = true;
        }
    }

    public void ClearField()
    {
        for (var layer = 0; layer < LayerCount; layer++)
            ClearField((TileLayerLevel)layer);
    }

    public void ClearField(TileLayerLevel level)
    {
        for (var x = 0; x < tiles.GetLength(0); x++)
        {
            for (var y = 0; y < tiles.GetLength(1); y++)
                tiles[x, y, (int)level]?.Image.Node.Active = false;
        }
    }

    /// <summary>The light of a cell, if it is lit.</summary>
    public Image? GetTileSprite(int x, int y, TileLayerLevel level) => tiles[x, y, (int)level] is { IsActive: true } tile ? tile.Image : null;

    public bool IsHighlighted(Position cell, TileLayerLevel level) => GetTileSprite(cell.x, cell.y, level) is not null;

    /// <summary>Created when the cell is first lit: most cells never are.</summary>
    sealed class Light(Node cell)
    {
        string shown = "";

        public Image Image { get; } = new(new Node("SelectTile", cell) { Size = new(BoardCell.GroundFraction) }) { TakesInput = false };

        public bool IsActive => Image.Node.Active;

        public void Show(TileColor colour, string material)
        {
            Image.Node.Active = true;
            // The normal colour keeps the current picture.
            if (material != shown && (colour != TileColor.COLOR_NORMAL || shown.Length == 0))
                Image.Show("", shown = material);
        }
    }
}
