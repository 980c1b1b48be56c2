using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Where the panel of a unit stands: where it hides least of what the player looks at or could touch now.</summary>
sealed class UnitStatusPlace(Node node) : BattlePart(node)
{
    /// <summary>While the opening hand is dealt, it hangs over the far rows.</summary>
    const float OpeningTop = 434;

    bool isOverOpening;

    /// <summary>The opening has ended, for which it was chosen.</summary>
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

    /// <summary>Whether a target of the chosen unit lies there.</summary>
    public bool IsTarget(Vector2 point) => BattleField.Targets.Any(cell =>
        BattleField.GetField(cell)!.Node.Contains(point) || GameManager.GetAllUnitsPos(cell) is { IsHidden: false } && FigureOn(cell).Contains(point));

    /// <summary>A figure stands in its cell with its numbers; its head reaches over the far edge.</summary>
    Rect FigureOn(Position cell)
    {
        var ground = BattleField.GetField(cell)!.Node.Bounds;
        return Rect.Between(ground.Min, ground.Max + new Vector2(0, 0.35f * ground.Height));
    }
}
