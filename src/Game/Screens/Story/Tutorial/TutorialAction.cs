namespace Morvesk;

/// <summary>What to show on the stage between two parts of the tutorial.</summary>
public sealed record TutorialAction(SceneTutorialBg.TYPE type)
{
    /// <summary>The id of the scene to play.</summary>
    public string value { get; init; } = "";

    /// <summary>The next screen, unless there is a step to complete.</summary>
    public string nextscene { get; init; } = "";

    /// <summary>Completed afterwards; 0 for none.</summary>
    public int completestep { get; init; }
}
