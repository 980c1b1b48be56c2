using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Finds the unit or cell that a finger means. Hats reach over the cell behind them, and players touch figures, not feet.</summary>
sealed class BoardFinger(Node node) : BattlePart(node)
{
    /// <summary>Size of a figure, in cells.</summary>
    const float HalfWidth = 0.17f, Height = 0.8f;

    /// <summary>How much of the cell behind it a hat may cover. Touches on the rest mean that cell, with its numbers.</summary>
    const float Hidden = 0.36f;

    Vector2 Point => Stage.Pointer.Point;

    /// <summary>The cell of the unit that a press selects: the one whose numbers or figure it touches, else the one on the touched cell.</summary>
    public Position? Taken => Numbered ?? Meant(Figure ?? Ground);

    /// <summary>
    /// The cell at which the player points while dragging something, or choosing a target. Here a lit cell has priority over a hat, but not over
    /// the hat of the dragged unit, which is then only put back.
    /// </summary>
    public Position? Target => Meant(Figure is { } figure && (IsHeld(figure) || !IsOffered(Ground)) ? figure : Ground);

    /// <summary>
    /// Whether the element belongs to the board, to the sky behind it, which the heads of the last row cover, or to the veil over
    /// both.
    /// </summary>
    public bool Touches(Node element) => element.GetAbove<BoardCell>() is not null || element.Name is "Button_Bg" or "TargetUI_Mask";

    /// <summary>The cell of the touched numbers, which are in front of all figures and overlap the next cell.</summary>
    Position? Numbered => GameManager.UnitsOnField().FirstOrDefault(unit => !unit.IsHidden && unit.Look().Status.Covers(Point))?.qaUnit.pos;

    Position? Ground => CellBefore(0);

    Position? Figure => CellBefore(Ground is null ? 1 : Hidden) is { } cell && IsOnFigure(cell) ? cell : null;

    /// <summary>
    /// The current cell of the unit seen on a cell. A cell that the player's unit has left is free, and can be chosen itself if no unit is asked for.
    /// </summary>
    Position? Meant(Position? cell)
    {
        if (cell is not { } place || On(place) is not { } unit)
            return cell;
        var asksForUnit = TargetUI is { TapActive: true, selectType: SelectType.Unit };
        return unit.Owner == BattleData.enemyActor || asksForUnit || !IsLit(place) ? unit.qaUnit.pos : place;
    }

    /// <summary>The unit visible on a cell, even if it has moved on; otherwise the one on its way there.</summary>
    UnitParams? On(Position cell) => Seen(cell) ?? GameManager.GetAllUnitsPos(cell);

    UnitParams? Seen(Position cell) =>
        GameManager.UnitsOnField().FirstOrDefault(unit => unit is { IsShown: true, qaUnit.IsAlive: true }
            && Vector3.Distance(unit.Figure().Node.WorldPosition, UnitSpawnController.PlaceOn(cell)) < BattleField.CellSize / 2);

    /// <summary>Whether the cell can be chosen, or the unit visible on it.</summary>
    bool IsOffered(Position? cell) => cell is { } place && Meant(place) is { } meant && IsLit(meant) && !IsSomebodyComing(place);

    /// <summary>
    /// Whether an unseen unit is coming: an enemy, or one called by another card, known only to the engine. Not the player's own units,
    /// since players know where those go, and no ambush, which must stay secret.
    /// </summary>
    bool IsSomebodyComing(Position cell) => Seen(cell) is null && (GameManager.GetAllUnitsPos(cell) is { } unit
        ? unit.Owner == BattleData.enemyActor && !unit.IsHidden
        : GameManager.game.data.FindCard(cell) is not null);

    bool IsLit(Position cell) => BattleField.CheckMove(cell) || TargetUI.Offered.Contains(cell);

    bool IsHeld(Position cell) => DraggingUnit.GetUnitParams is { } held && On(cell) == held;

    /// <param name="cells">How many cells nearer to the player than the finger.</param>
    Position? CellBefore(float cells)
    {
        const float Half = BattleField.CellSize / 2;
        if (CameraUtil.GetGroundPoint(Point) is not { } ground)
            return null;
        ground.Z -= cells * BattleField.CellSize;
        foreach (var board in GameManager.game.data.board.boardData)
        {
            var way = BattleField.GetBattleFiledPosition(board.pos) - ground;
            if (MathF.Abs(way.X) <= Half && MathF.Abs(way.Z) <= Half)
                return board.pos;
        }
        return null;
    }

    bool IsOnFigure(Position cell)
    {
        if (Seen(cell) is not { IsHidden: false })
            return false;
        var feet = UnitSpawnController.PlaceOn(cell);
        var size = CameraUtil.ScaleAt(feet) * BattleField.CellSize;
        var way = Point - CameraUtil.Get3DTo2DPoint(feet);
        return MathF.Abs(way.X) <= HalfWidth * size && way.Y <= Height * size;
    }
}
