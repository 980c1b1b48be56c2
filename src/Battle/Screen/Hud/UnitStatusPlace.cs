using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Finds the place where a unit's panel covers the least of what the player looks at or could touch now.</summary>
sealed class UnitStatusPlace(Node node) : BattlePart(node)
{
    /// <summary>The panel's upper edge while the opening hand is dealt.</summary>
    const float OpeningTop = 434;

    bool isOverOpening;

    /// <summary>Whether the opening that it was chosen for has ended.</summary>
    public bool IsOutdated => isOverOpening && InitializeDraw.CheckFinish();

    public Vector2 Find(UnitParams unit, Vector2 size)
    {
        if (isOverOpening = !InitializeDraw.CheckFinish())
            return new(0, OpeningTop - size.Y / 2);
        var place = new PanelPlace();
        foreach (var cell in GameManager.game.data.board.boardData.Select(cell => cell.pos))
        {
            if (BattleField.GetTileBase.IsLit(cell, TileLayerLevel.SelectUnit))
                place.Spare(BattleField.GetField(cell)!.Node.Bounds, 3);
        }
        foreach (var other in GameManager.UnitsOnField().Where(other => !other.IsHidden))
            place.Spare(FigureOn(other.GetCurrentPosition()), other == unit ? 30 : FieldUnitCursor.IsLit(other) ? 4 : 1);
        var near = unit.GetUnitStatus() == UNIT_STATUS.FIELD ? BattleField.GetField(unit.GetCurrentPosition())!.Node.Bounds.Center : new Vector2(0, 262);
        return place.Find(size, near);
    }

    /// <summary>Whether the point is on a target of the selected unit.</summary>
    public bool IsTarget(Vector2 point) => BattleField.Targets.Any(cell =>
        BattleField.GetField(cell)!.Node.Contains(point) || GameManager.GetAllUnitsPos(cell) is { IsHidden: false } && FigureOn(cell).Contains(point));

    /// <summary>The cell with its numbers, and the figure's head, which reaches over the far edge.</summary>
    Rect FigureOn(Position cell)
    {
        var ground = BattleField.GetField(cell)!.Node.Bounds;
        return Rect.Between(ground.Min, ground.Max + new Vector2(0, 0.35f * ground.Height));
    }
}
