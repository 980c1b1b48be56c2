using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Knows which cell a finger means. Figures reach over the cells behind them, and players touch figures, not feet.</summary>
sealed class BoardFinger(Node node) : BattlePart(node)
{
    /// <summary>Of a figure, in cells.</summary>
    const float HalfWidth = 0.3f, Height = 1.15f;

    /// <summary>How much of the cell behind it a figure hides. The middle still is that cell, however high the hat.</summary>
    const float Hidden = 0.45f;

    /// <summary>
    /// The cell below the finger, or that of the figure. Its numbers belong to a figure too, unless what is chosen can go to the cell behind.
    /// </summary>
    public Position? Cell
    {
        get
        {
            var point = Stage.Pointer.Point;
            var cell = CellAt(point);
            return cell is { } place && IsTarget(place) ? cell : CellOfNumbers(point) ?? cell;
        }
    }

    /// <summary>
    /// Whether the element belongs to the board, or to the sky behind it, before which the heads of the last row stand, or to the veil over
    /// both.
    /// </summary>
    public bool Touches(Node element) => element.GetAbove<BoardCell>() is not null || element.Name is "Button_Bg" or "TargetUI_Mask";

    Position? CellAt(Vector2 point)
    {
        if (CameraUtil.GetGroundPoint(point) is not { } ground)
            return null;
        var below = CellOver(ground);
        var reach = BattleField.CellSize * (below is null ? 1 : Hidden);
        var before = CellOver(ground - new Vector3(0, 0, reach));
        if (before == below || before is not { } cell || !IsOnFigure(point, cell))
            return below;
        return below is { } behind && IsTarget(behind) && !IsTarget(cell) ? below : before;
    }

    bool IsTarget(Position cell) => BattleField.CheckMove(cell) || TargetUI.Offered.Contains(cell);

    /// <summary>Of two units whose numbers overlap, the nearer one covers the other.</summary>
    Position? CellOfNumbers(Vector2 point) => GameManager.game.data.board.boardData
        .Select(cell => GameManager.GetAllUnitsPos(cell.pos))
        .Where(unit => unit is { IsHidden: false } && unit.Look().Status.Covers(point))
        .MinBy(unit => unit!.Look().Status.AttackPoint.Y)?.GetCurrentPosition();

    Position? CellOver(Vector3 ground)
    {
        const float Half = BattleField.CellSize / 2;
        foreach (var board in GameManager.game.data.board.boardData)
        {
            var way = BattleField.GetBattleFiledPosition(board.pos) - ground;
            if (MathF.Abs(way.X) <= Half && MathF.Abs(way.Z) <= Half)
                return board.pos;
        }
        return null;
    }

    bool IsOnFigure(Vector2 point, Position cell)
    {
        if (GameManager.GetAllUnitsPos(cell) is not { IsHidden: false })
            return false;
        var feet = UnitSpawnController.PlaceOn(cell);
        var size = CameraUtil.ScaleAt(feet) * BattleField.CellSize;
        var way = point - CameraUtil.Get3DTo2DPoint(feet);
        return MathF.Abs(way.X) <= HalfWidth * size && way.Y <= Height * size;
    }
}
