namespace Morvesk;

/// <summary>A screen or bar on its way to the player.</summary>
sealed class SceneLoad(string id, object? argument, SceneManager.SCENETYPE type)
{
    public string Id => id;

    public object? Argument => argument;

    public SceneManager.SCENETYPE Type => type;

    /// <summary>The screen that closes in the frame in which this one is shown, on the same level.</summary>
    public SceneManager.SceneHistory? Replaced { get; init; }

    /// <summary>The scene manager's routine that opens it.</summary>
    public Routine? Opening { get; set; }

    /// <summary>Null until it is built.</summary>
    public SceneBase? Screen { get; set; }

    /// <summary>Ends both the manager's work and the screen's load step.</summary>
    public void Stop()
    {
        Opening?.Stop();
        Screen.Alive()?.StopRoutines();
    }
}
