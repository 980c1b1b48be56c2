using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>How long the screen will take for what a battle waits for, in seconds.</summary>
static class Durations
{
    const float CellLength = BattleField.CellSize, Speed = UnitActionController.Speed, Turning = UnitActionController.TurnSeconds;

    public static float Of(string called, object?[] arguments) => called switch
    {
        "BoradStraightMove" => Length(Cells(arguments)) / Speed + (Cells(arguments) is var way && way[0].x != way[^1].x ? Turning : 0),
        "BoradAttackMove" => arguments[1] is true ? Length(Cells(arguments)) / Speed : Turning + MathF.Max(0, Length(Cells(arguments)) - CellLength) / Speed,
        "UnitForwardRotate" => Turning,
        "MoveCursorPos" => Cells(arguments).Length is > 1 and var steps ? Turning * steps : 0.95f,
        "FrontTile" => 1.25f,
        "ViewUI" => arguments[0] is true ? 0.35f : 0.5f,
        "PlayCutscene" or "PlayOpeningCutscene" => 1.5f,
        "AddUnit" or "RemoveUnit" or "DestroyCard" or "ReturnUnit" => 1,
        "UpdatePosition" or "Add1st" or "AddEnemy1st" or "SelectPosition" => 0.25f,
        "PlayAE" => 2,
        "Fold" => 0.5f,
        "ForceTurnEnd" => 0.68f,
        _ => 0,
    };

    static Position[] Cells(object?[] arguments) =>
        [.. arguments.OfType<IEnumerable<Position>>().SelectMany(cells => cells), .. arguments.OfType<Position>()];

    static float Length(Position[] cells) =>
        CellLength * MathF.Sqrt(MathF.Pow(cells[0].x - cells[^1].x, 2) + MathF.Pow(cells[0].y - cells[^1].y, 2));
}
