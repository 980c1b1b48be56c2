using Morvesk.Arena.Scenarios;
using Morvesk.Gallery;

namespace Morvesk.Tests;

/// <summary>The situations of the gallery. What is shown of them must end, and nothing may go wrong behind it.</summary>
public class SituationTests
{
    public static TheoryData<string> All =>
        [.. Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Situations")).Select(file => Path.GetFileNameWithoutExtension(file)!).Order()];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_situation_plays_to_its_end(string name)
    {
        using var test = GameStage.Start();
        var text = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Situations", $"{name}.txt"));
        var scenario = new Scenario(text, () => test.Stage.SD);
        foreach (var operation in scenario.OperationsToPlay)
            Assert.True(scenario.Battle.PostOperation(operation), $"The rules refuse {operation}."); // it would only be missing on the screen
        ScenarioBattle.Open(test.Stage, text);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario), 120);
    }
}
