using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The cells: their colours, what they hold, and the marks on them.</summary>
public interface IBattleField
{
    void ClearField();

    void ClearField(TileLayerLevel layer);

    void SetTileColor(TileColor colour, Position cell, TileLayerLevel layer);

    /// <summary>Colours what the unit can reach.</summary>
    /// <param name="onlyview">The cells are not offered to the player.</param>
    /// <param name="enemy">Without marks on those whom it could strike.</param>
    /// <param name="pre">From the cell on which the figure still stands.</param>
    void UpdateRenderRange(UnitParams unit, TileLayerLevel layer, bool onlyview, bool enemy, bool pre);

    /// <summary>Takes the hit marks off all units.</summary>
    void ClearRangeMark();

    void ReleaseCursor();

    /// <summary>The rows that a side holds light up, one after another.</summary>
    Task FrontTile(Actor side, int row);

    /// <summary>Fire, water, fences: brings a cell up to date.</summary>
    Task SetTerrain(QaBoardObject cell);
}

/// <summary>Of several colours on a cell the one on the highest layer is seen.</summary>
public enum TileLayerLevel
{
    Field,
    ActionUnit,
    SelectUnit,
}
