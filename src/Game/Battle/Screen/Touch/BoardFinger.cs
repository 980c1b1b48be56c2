using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Knows which cell a finger means. Figures reach over the cells behind them, and players touch figures, not feet.</summary>
sealed class BoardFinger(Node node) : BattlePart(node)
{
    /// <summary>Of a figure, in cells.</summary>
    const float HalfWidth = 0.17f, Height = 0.95f;

    /// <summary>How much of the cell behind it a hat may hide. All else there is that cell, with the numbers on it.</summary>
    const float Hidden = 0.36f;

    /// <summary>The cell below the finger, or that of the figure.</summary>
    public Position? Cell => CellAt(Stage.Pointer.Point);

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
