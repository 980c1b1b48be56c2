namespace Morvesk;

/// <summary>
/// A short show in front of the battle. It has numbered slots for texts, pictures, units and objects, which commands fill; unknown numbers
/// are ignored.
/// </summary>
abstract class Cutscene : GameComponent
{
    const float TimeToLeave = 0.2f;

    /// <summary>Seconds to wait for a picture. After that, the battle would seem to hang.</summary>
    const float Patience = 1.5f;

    readonly Group look;
    readonly List<Routine> pictures = [];
    Routine? show;
    Sequence? motion;
    Tween? leaving;

    protected Cutscene(Node shows) : base(new Node("Cutscene", shows) { Active = false }.Fill()) => look = new(Node);

    public Dictionary<int, Text> Texts { get; } = [];
    public Dictionary<int, Image> Images { get; } = [];
    public Dictionary<int, Cutin> Cutins { get; } = [];
    public Dictionary<int, Node> Objects { get; } = [];

    /// <summary>The switches and numbers of the scene, by name.</summary>
    public Dictionary<string, int> Parameters { get; } = [];

    public bool IsPlaying => show is { IsDone: false };

    /// <summary>Starts to load pictures that are needed soon.</summary>
    public virtual void Prepare()
    {
    }

    /// <summary>Starts the scene from the beginning, once the contents of its slots have loaded.</summary>
    public void Begin()
    {
        Stop();
        leaving?.Kill();
        Node.Show();
        look.Opacity = 0;
        show = Run(async () =>
        {
            await Within(Patience, Loaded());
            look.Opacity = 1;
            await (motion = Play());
        });
    }

    /// <summary>Stops the scene where it is.</summary>
    public void Stop()
    {
        show?.Stop();
        motion?.Kill();
    }

    /// <summary>Fades out, and is then ready for the next time.</summary>
    public virtual async Task Leave()
    {
        Stop();
        // The scene may have restarted meanwhile.
        if (!await (leaving = look.Fade(0, TimeToLeave)))
            return;
        Node.Hide();
        foreach (var cutin in Cutins.Values)
            cutin.Leave();
    }

    /// <summary>Makes the scene wait for a picture that is being loaded.</summary>
    public void WaitFor(Routine picture) => pictures.Add(picture);

    /// <summary>Ends when all requested pictures have loaded.</summary>
    public Task Loaded() => Run(async () =>
    {
        await Until(() => pictures.TrueForAll(static picture => picture.IsDone));
        pictures.Clear();
    });

    /// <summary>Resets all positions, and starts the animation.</summary>
    protected abstract Sequence Play();

    protected bool Is(string parameter) => Parameters.GetValueOrDefault(parameter) != 0;

    /// <summary>A veil that dims the board during the scene.</summary>
    protected Image Veil() =>
        new(Node.Place(WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y, "Veil")) { Tint = Colours.Lacquer, TakesInput = false };
}
