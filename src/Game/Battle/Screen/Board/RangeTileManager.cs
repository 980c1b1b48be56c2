using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The lights on the cells. Each cell has one on each layer, and only the highest that is lit is seen.</summary>
sealed class RangeTileManager
{
    const int Layers = (int)TileLayerLevel.SelectUnit + 1;

    readonly Image?[,,] tiles;
    readonly BoardCell[,] cells;

    public RangeTileManager(BoardCell[,] cells)
    {
        this.cells = cells;
        tiles = new Image?[cells.GetLength(0), cells.GetLength(1), Layers];
    }

    public void SetBattleFieldColor(TileColor colour, Position cell, TileLayerLevel level)
    {
        if (cell.x < 0 || cell.y < 0 || cell.x >= tiles.GetLength(0) || cell.y >= tiles.GetLength(1))
            return;
        var tile = tiles[cell.x, cell.y, (int)level] ??= Make(cells[cell.x, cell.y]);
        if (colour != TileColor.COLOR_NORMAL)
            tile.Show("", PictureOf(colour));
        tile.Node.Active = true;
        var isCovered = false;
        for (var layer = Layers - 1; layer >= 0; layer--)
        {
            if (tiles[cell.x, cell.y, layer] is not { Node.Active: true } lit)
                continue;
            lit.Node.Active = !isCovered;
            isCovered = true;
        }
    }

    public void ClearField()
    {
        for (var layer = 0; layer < Layers; layer++)
            ClearField((TileLayerLevel)layer);
    }

    public void ClearField(TileLayerLevel level)
    {
        for (var x = 0; x < tiles.GetLength(0); x++)
        {
            for (var y = 0; y < tiles.GetLength(1); y++)
                tiles[x, y, (int)level]?.Node.Active = false;
        }
    }

    /// <summary>The light of a cell while it is lit.</summary>
    public Image? GetTileSprite(int x, int y, TileLayerLevel level) => tiles[x, y, (int)level] is { Node.Active: true } tile ? tile : null;

    public bool IsLit(Position cell, TileLayerLevel level) => GetTileSprite(cell.x, cell.y, level) is not null;

    /// <summary>Made when it is first lit: most cells never are.</summary>
    static Image Make(BoardCell cell) => new(new Node("SelectTile", cell.Node) { Size = new(0.95f) }) { TakesInput = false };

    static string PictureOf(TileColor colour) => colour switch
    {
        TileColor.COLOR_MOVE => "cell-move",
        TileColor.COLOR_ATTACK or TileColor.COLOR_ENEMY => "cell-attack",
        TileColor.COLOR_FORMATION or TileColor.COLOR_FORMATION_SUB or TileColor.COLOR_FRONT => "cell-formation",
        _ => "cell-chosen",
    };
}
