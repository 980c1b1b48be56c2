using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Finds the unit or cell that a finger means. Hats reach over the cell behind them, and players touch figures, not feet.</summary>
sealed class BoardFinger(Node node) : BattlePart(node)
{
    /// <summary>Size of a figure, in cells.</summary>
    const float HalfWidth = 0.17f, Height = 0.8f;

    /// <summary>How much of the cell behind it a hat may cover. Touches on the rest mean that cell, with its numbers.</summary>
    const float MaxOverlap = 0.36f;

    Vector2 Point => Stage.Pointer.Point;

    /// <summary>The cell of the unit that a press selects: the one whose numbers or figure it touches, else the one on the touched cell.</summary>
    public Position? TouchedCell => NumbersCell ?? GetIntendedCell(FigureCell ?? GroundCell);

    /// <summary>
    /// The cell at which the player points while dragging something, or choosing a target. Here a lit cell has priority over a hat, but not over
    /// the hat of the dragged unit, which is then only put back.
    /// </summary>
    public Position? Target => GetIntendedCell(FigureCell is { } figure && (IsDragged(figure) || !IsSelectable(GroundCell)) ? figure : GroundCell);

    /// <summary>
    /// Whether the element belongs to the board, to the sky behind it, which the heads of the last row cover, or to the veil over
    /// both.
    /// </summary>
    public bool IsBoardElement(Node element) => element.GetInParents<BoardCell>() is not null || element.Name is "Button_Bg" or "TargetUI_Mask";

    /// <summary>The cell of the touched numbers, which are in front of all figures and overlap the next cell.</summary>
    Position? NumbersCell => GameManager.GetUnitsOnField().FirstOrDefault(unit => !unit.IsHiddenEnemy && unit.GetView().Status.Contains(Point))?.qaUnit.pos;

    Position? GroundCell => FindCellInFront(0);

    Position? FigureCell => FindCellInFront(GroundCell is null ? 1 : MaxOverlap) is { } cell && IsOnFigure(cell) ? cell : null;

    /// <summary>
    /// The current cell of the unit seen on a cell. A cell that the player's unit has left is free, and can be chosen itself if no unit is asked for.
    /// </summary>
    Position? GetIntendedCell(Position? cell)
    {
        if (cell is not { } position || FindUnit(position) is not { } unit)
            return cell;
        var asksForUnit = TargetUI is { TapActive: true, selectType: SelectType.Unit };
        return unit.Owner == BattleData.enemyActor || asksForUnit || !IsTarget(position) ? unit.qaUnit.pos : position;
    }

    /// <summary>The unit visible on a cell, even if it has moved on; otherwise the one on its way there.</summary>
    UnitParams? FindUnit(Position cell) => FindVisibleUnit(cell) ?? GameManager.GetAllUnitsPos(cell);

    UnitParams? FindVisibleUnit(Position cell) =>
        GameManager.GetUnitsOnField().FirstOrDefault(unit => unit is { IsModelVisible: true, qaUnit.IsAliveOnBoard: true }
            && Vector3.Distance(unit.GetFigure().Node.WorldPosition, UnitSpawnController.GetFeetPosition(cell)) < BattleField.CellSize / 2);

    /// <summary>Whether the cell can be chosen, or the unit visible on it.</summary>
    bool IsSelectable(Position? cell) => cell is { } position && GetIntendedCell(position) is { } intended && IsTarget(intended) && !HasIncomingUnit(position);

    /// <summary>
    /// Whether an unseen unit is coming: an enemy, or one called by another card, known only to the engine. Not the player's own units,
    /// since players know where those go, and no ambush, which must stay secret.
    /// </summary>
    bool HasIncomingUnit(Position cell) => FindVisibleUnit(cell) is null && (GameManager.GetAllUnitsPos(cell) is { } unit
        ? unit.Owner == BattleData.enemyActor && !unit.IsHiddenEnemy
        : GameManager.game.data.FindCard(cell) is not null);

    bool IsTarget(Position cell) => BattleField.CheckMove(cell) || TargetUI.Candidates.Contains(cell);

    bool IsDragged(Position cell) => DraggingUnit.GetUnitParams is { } held && FindUnit(cell) == held;

    /// <param name="cells">How many cells nearer to the player than the finger.</param>
    Position? FindCellInFront(float cells)
    {
        const float Half = BattleField.CellSize / 2;
        if (CameraUtil.FindGroundPoint(Point) is not { } ground)
            return null;
        ground.Z -= cells * BattleField.CellSize;
        foreach (var cell in GameManager.game.data.board.boardData)
        {
            var offset = BattleField.GetBattleFiledPosition(cell.pos) - ground;
            if (MathF.Abs(offset.X) <= Half && MathF.Abs(offset.Z) <= Half)
                return cell.pos;
        }
        return null;
    }

    bool IsOnFigure(Position cell)
    {
        if (FindVisibleUnit(cell) is not { IsHiddenEnemy: false })
            return false;
        var feet = UnitSpawnController.GetFeetPosition(cell);
        var size = CameraUtil.GetScale(feet) * BattleField.CellSize;
        var offset = Point - CameraUtil.Get3DTo2DPoint(feet);
        return MathF.Abs(offset.X) <= HalfWidth * size && offset.Y <= Height * size;
    }
}
