using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Finds the place where a unit's panel covers the least of what the player looks at or could touch now.</summary>
sealed class UnitStatusPlacement(Node node) : BattlePart(node)
{
    /// <summary>The panel's upper edge while the opening hand is dealt.</summary>
    const float OpeningTop = 434;

    bool isDuringOpening;

    /// <summary>Whether the opening that it was chosen for has ended.</summary>
    public bool IsLeftoverFromOpening => isDuringOpening && InitializeDraw.CheckFinish();

    public Vector2 Find(UnitParams unit, Vector2 size)
    {
        if (isDuringOpening = !InitializeDraw.CheckFinish())
            return new(0, OpeningTop - size.Y / 2);
        var placement = new PanelPlacement();
        foreach (var cell in GameManager.game.data.board.boardData.Select(cell => cell.pos))
        {
            if (BattleField.GetTileBase.IsHighlighted(cell, TileLayerLevel.SelectUnit))
                placement.Avoid(BattleField.GetField(cell)!.Node.Bounds, 3);
        }
        foreach (var other in GameManager.GetUnitsOnField().Where(other => !other.IsHiddenEnemy))
            placement.Avoid(GetFigureBounds(other.GetCurrentPosition()), other == unit ? 30 : FieldUnitCursor.IsStandHighlighted(other) ? 4 : 1);
        var near = unit.GetUnitStatus() == UNIT_STATUS.FIELD ? BattleField.GetField(unit.GetCurrentPosition())!.Node.Bounds.Center : new Vector2(0, 262);
        return placement.Find(size, near);
    }

    /// <summary>Whether the point is on a target of the selected unit.</summary>
    public bool HasTargetAt(Vector2 point) => BattleField.Targets.Any(cell =>
        BattleField.GetField(cell)!.Node.Contains(point) || GameManager.GetAllUnitsPos(cell) is { IsHiddenEnemy: false } && GetFigureBounds(cell).Contains(point));

    /// <summary>The cell with its numbers, and the figure's head, which reaches over the far edge.</summary>
    Rect GetFigureBounds(Position cell)
    {
        var ground = BattleField.GetField(cell)!.Node.Bounds;
        return Rect.Between(ground.Min, ground.Max + new Vector2(0, 0.35f * ground.Height));
    }
}
