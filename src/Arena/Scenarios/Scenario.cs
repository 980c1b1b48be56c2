using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>A position on the board and the steps played from it, with the records that each step must produce.</summary>
public sealed class Scenario
{
    readonly Situation situation;
    readonly List<Step> steps;

    /// <param name="text">In the format that the folder's README describes.</param>
    /// <param name="game">The game's own data, for scenarios that are played with its cards.</param>
    /// <exception cref="FormatException">Names the line that cannot be read.</exception>
    public Scenario(string text, Func<DATAPOOL>? game = null)
    {
        var reader = new ScenarioReader(text, game);
        situation = new(reader.Definitions, reader.Setup);
        steps = reader.Steps;
    }

    public QaGameManager Battle => situation.Battle;

    /// <summary>All records so far.</summary>
    public IReadOnlyList<QaTimeline> Records => situation.Records;

    /// <summary>The operations, for callers that play them. Each is created on demand, from the battle's state at that moment.</summary>
    public IEnumerable<OpBase> OperationsToPlay => steps.Select(step => step.Operation?.Invoke(situation)).OfType<OpBase>();

    /// <summary>Finds the card on a cell, or the first with that name.</summary>
    public QaUnitParam Find(string word) => situation.Find(word);

    /// <summary>Plays all steps. Returns the first difference from the expected result, or null.</summary>
    public string? Run() => steps.Select(step => step.Run(situation)).FirstOrDefault(difference => difference != null);
}
