namespace Morvesk;

/// <summary>Where the player is in the stories. Screens before, between and after their battles go on from here.</summary>
public sealed class SingleStatus
{
    /// <summary>SingleStage id of the stage that was chosen last.</summary>
    public int selectstory { get; set; }

    /// <summary>SingleScenario id of the story that is open.</summary>
    public int selectscenario { get; set; }
}

public static class SingleStatusOfStage
{
    extension(Stage stage)
    {
        public SingleStatus SingleStatus => stage.One(static _ => new SingleStatus());
    }
}
