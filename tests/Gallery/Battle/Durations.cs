using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>How long the screen will take for what a battle waits for, in seconds.</summary>
static class Durations
{
    const float CellLength = BattleField.CellSize, Speed = UnitActionController.Speed, TurnSeconds = UnitActionController.TurnSeconds;

    public static float GetSeconds(string method, object?[] arguments) => method switch
    {
        "BoradStraightMove" => GetDistance(GetCells(arguments)) / Speed + (GetCells(arguments) is var path && path[0].x != path[^1].x ? TurnSeconds : 0),
        "BoradAttackMove" => arguments[1] is true ? GetDistance(GetCells(arguments)) / Speed
            : TurnSeconds + MathF.Max(0, GetDistance(GetCells(arguments)) - CellLength) / Speed,
        "UnitForwardRotate" => TurnSeconds,
        "MoveCursorPos" => GetCells(arguments).Length is > 1 and var steps ? TurnSeconds * steps : 0.95f,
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

    static Position[] GetCells(object?[] arguments) =>
        [.. arguments.OfType<IEnumerable<Position>>().SelectMany(cells => cells), .. arguments.OfType<Position>()];

    static float GetDistance(Position[] cells) =>
        CellLength * MathF.Sqrt(MathF.Pow(cells[0].x - cells[^1].x, 2) + MathF.Pow(cells[0].y - cells[^1].y, 2));
}
