namespace Morvesk;

/// <summary>What happens on the stage between two parts of the tutorial.</summary>
public sealed record TutorialAction(SceneTutorialBg.TYPE type)
{
    /// <summary>Id of the scene that is played there.</summary>
    public string value { get; init; } = "";

    /// <summary>Opens then, unless there is a step to complete.</summary>
    public string nextscene { get; init; } = "";

    /// <summary>Is over then; 0 for none.</summary>
    public int completestep { get; init; }
}
