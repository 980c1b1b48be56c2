using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>The battle's screen with a scenario, once every unit is in its place and all that is written has happened.</summary>
sealed class ScenarioScreen : IDisposable
{
    /// <param name="text">Without the line "game".</param>
    /// <param name="prepare">Runs before the screen opens.</param>
    public ScenarioScreen(string text, Action<Stage>? prepare = null)
    {
        ScenarioBattle.Open(Stage, $"game\n{text}");
        prepare?.Invoke(Stage);
        Test.RunUntil(() => Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario), 60);
    }

    public TestStage Test { get; } = GameStage.Start();

    public Stage Stage => Test.Stage;

    public GameManager Manager => Stage.Get<GameManager>();

    /// <summary>The unit on a cell, which must not be empty. Column and row are counted from the far left corner.</summary>
    public UnitParams GetUnit(int x, int y) => Manager.GetAllUnitsPos(new Position(x, y))!;

    /// <summary>The first card of that name.</summary>
    public UnitParams GetCard(string name) => Manager.GetAllUnitParamID(Manager.game.data.allCards.Find(card => card.sdata.name == name))!;

    /// <summary>A point on the screen, this high above the feet of a figure as it is seen.</summary>
    public Vector2 GetPointAbove(UnitParams unit, float height)
    {
        var (camera, feet) = (Stage.Get<CameraUtil>(), unit.GetFigure().Node.WorldPosition);
        return camera.Get3DTo2DPoint(feet) + new Vector2(0, height * camera.GetScale(feet));
    }

    /// <summary>Two taps in the same place, as quick as a player's.</summary>
    public void DoubleTap(Vector2 point)
    {
        var pixels = Stage.Window.ToPixels(point);
        for (var tap = 0; tap < 2; tap++)
        {
            Test.Send(Input.Press(pixels));
            Test.Send(Input.Release(pixels));
            Test.RunSeconds(0.1);
        }
    }

    /// <summary>Lets either side do something.</summary>
    public void Post(OpBase operation)
    {
        Manager.game.PostOperation(operation);
        Stage.Get<BattleCommandManager>().Add(Manager.game.GetResult());
    }

    public void Dispose() => Test.Dispose();
}
