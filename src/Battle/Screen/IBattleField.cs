using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The cells of the board: their colours, terrain and marks.</summary>
public interface IBattleField
{
    void ClearField();

    void ClearField(TileLayerLevel layer);

    void SetTileColor(TileColor colour, Position cell, TileLayerLevel layer);

    /// <summary>Colours the cells within a unit's reach.</summary>
    /// <param name="onlyview">Whether the cells are only shown, not offered to the player.</param>
    /// <param name="enemy">Whether to leave out marks on units that it could attack.</param>
    /// <param name="pre">Whether to start where the figure still stands.</param>
    void UpdateRenderRange(UnitParams unit, TileLayerLevel layer, bool onlyview, bool enemy, bool pre);

    /// <summary>Removes the hit marks from all units.</summary>
    void ClearRangeMark();

    void ReleaseCursor();

    /// <summary>Lights the rows that a side holds, one after another.</summary>
    Task FrontTile(Actor side, int row);

    /// <summary>Updates the terrain on a cell: fire, water, fences.</summary>
    Task SetTerrain(QaBoardObject cell);
}

/// <summary>The layers of cell colours. Only the highest colour on a cell is visible.</summary>
public enum TileLayerLevel
{
    Field,
    ActionUnit,
    SelectUnit,
}
