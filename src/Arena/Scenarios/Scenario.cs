using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>A situation on the board and what is done in it, with the records that each step must make.</summary>
public sealed class Scenario
{
    readonly Situation situation;
    readonly List<Step> steps;

    /// <param name="text">How to write it stands in the folder's README.</param>
    /// <param name="game">The game's own data, for scenarios that are played with its cards.</param>
    /// <exception cref="FormatException">Names the line that cannot be read.</exception>
    public Scenario(string text, Func<DATAPOOL>? game = null)
    {
        var reader = new ScenarioReader(text, game);
        situation = new(reader.Definitions, reader.Places);
        steps = reader.Steps;
    }

    public QaGameManager Battle => situation.Battle;

    /// <summary>What has happened so far.</summary>
    public IReadOnlyList<QaTimeline> Records => situation.Records;

    /// <summary>What is done, for whoever plays it by himself. Each operation is made when it is asked for, as the battle stands then.</summary>
    public IEnumerable<OpBase> Orders => steps.Select(step => step.Order?.Invoke(situation)).OfType<OpBase>();

    /// <summary>The card on a cell, or the first of that name.</summary>
    public QaUnitParam Find(string word) => situation.Find(word);

    /// <summary>Plays it to its end. Answers what went otherwise than written, or nothing.</summary>
    public string? Run() => steps.Select(step => step.Run(situation)).FirstOrDefault(difference => difference != null);
}
