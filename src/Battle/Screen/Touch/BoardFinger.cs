using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Knows whom a finger means. Hats reach over the cell behind them, and players touch figures, not feet.</summary>
sealed class BoardFinger(Node node) : BattlePart(node)
{
    /// <summary>Of a figure, in cells.</summary>
    const float HalfWidth = 0.17f, Height = 0.8f;

    /// <summary>How much of the cell behind it a hat may hide. All else there is that cell, with the numbers on it.</summary>
    const float Hidden = 0.36f;

    Vector2 Point => Stage.Pointer.Point;

    /// <summary>Where the one stands whom a press takes: the one whose number or figure lies below the finger, else whoever's cell it is.</summary>
    public Position? Taken => Numbered ?? Meant(Figure ?? Ground);

    /// <summary>
    /// Where something that is held, or a card that asks for its target, is pointed. There a lit cell goes before a hat, but not before that of
    /// who is held: he is only put back.
    /// </summary>
    public Position? Target => Meant(Figure is { } figure && (IsHeld(figure) || !IsOffered(Ground)) ? figure : Ground);

    /// <summary>
    /// Whether the element belongs to the board, or to the sky behind it, before which the heads of the last row stand, or to the veil over
    /// both.
    /// </summary>
    public bool Touches(Node element) => element.GetAbove<BoardCell>() is not null || element.Name is "Button_Bg" or "TargetUI_Mask";

    /// <summary>The numbers lie before all figures, and reach a little over the cell before theirs.</summary>
    Position? Numbered => GameManager.UnitsOnField().FirstOrDefault(unit => !unit.IsHidden && unit.Look().Status.Covers(Point))?.qaUnit.pos;

    Position? Ground => CellBefore(0);

    Position? Figure => CellBefore(Ground is null ? 1 : Hidden) is { } cell && IsOnFigure(cell) ? cell : null;

    /// <summary>
    /// Where whoever is seen on a cell stands by now. What an own unit has left is free already, and can be had if nobody is asked for.
    /// </summary>
    Position? Meant(Position? cell)
    {
        if (cell is not { } place || On(place) is not { } unit)
            return cell;
        var asksForUnit = TargetUI is { TapActive: true, selectType: SelectType.Unit };
        return unit.Owner == BattleData.enemyActor || asksForUnit || !IsLit(place) ? unit.qaUnit.pos : place;
    }

    /// <summary>Who is seen on a cell, though he may have gone on; else who is on his way there.</summary>
    UnitParams? On(Position cell) => Seen(cell) ?? GameManager.GetAllUnitsPos(cell);

    UnitParams? Seen(Position cell) =>
        GameManager.UnitsOnField().FirstOrDefault(unit => unit is { IsShown: true, qaUnit.IsAlive: true }
            && Vector3.Distance(unit.Figure().Node.WorldPosition, UnitSpawnController.PlaceOn(cell)) < BattleField.CellSize / 2);

    /// <summary>Whether the cell can be had, or whoever is seen on it.</summary>
    bool IsOffered(Position? cell) => cell is { } place && Meant(place) is { } meant && IsLit(meant) && !IsSomebodyComing(place);

    /// <summary>
    /// Somebody comes whom nobody sees yet: an enemy, or one whom another card has called, and of whom only the engine knows. Where an own unit goes
    /// the player knows himself, and of an ambush he must not hear.
    /// </summary>
    bool IsSomebodyComing(Position cell) => Seen(cell) is null && (GameManager.GetAllUnitsPos(cell) is { } unit
        ? unit.Owner == BattleData.enemyActor && !unit.IsHidden
        : GameManager.game.data.FindCard(cell) is not null);

    bool IsLit(Position cell) => BattleField.CheckMove(cell) || TargetUI.Offered.Contains(cell);

    bool IsHeld(Position cell) => DraggingUnit.GetUnitParams is { } held && On(cell) == held;

    /// <param name="cells">So much nearer to the player than the finger.</param>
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
