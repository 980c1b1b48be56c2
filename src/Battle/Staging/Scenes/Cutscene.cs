namespace Morvesk;

/// <summary>
/// A short show before the battle. It has places for texts, pictures, units and things, which commands fill by number; a number that it
/// does not have is passed over.
/// </summary>
abstract class Cutscene : GameComponent
{
    const float TimeToLeave = 0.2f;

    /// <summary>Who waits longer for a picture would see that the battle stands still.</summary>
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

    /// <summary>Switches and numbers that it knows, by name.</summary>
    public Dictionary<string, int> Parameters { get; } = [];

    public bool IsPlaying => show is { IsDone: false };

    /// <summary>Brings what it will need; it will be played soon.</summary>
    public virtual void Prepare()
    {
    }

    /// <summary>Begins it anew. What was put into its places is seen from the start.</summary>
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

    /// <summary>Ends it where it stands.</summary>
    public void Stop()
    {
        show?.Stop();
        motion?.Kill();
    }

    /// <summary>It fades, and is ready for the next time.</summary>
    public virtual async Task Leave()
    {
        Stop();
        // It may have begun anew meanwhile.
        if (!await (leaving = look.Fade(0, TimeToLeave)))
            return;
        Node.Hide();
        foreach (var cutin in Cutins.Values)
            cutin.Leave();
    }

    /// <summary>Lets the show wait for a picture that was asked for.</summary>
    public void WaitFor(Routine picture) => pictures.Add(picture);

    /// <summary>Ends when all that was asked for is there.</summary>
    public Task Loaded() => Run(async () =>
    {
        await Until(() => pictures.TrueForAll(static picture => picture.IsDone));
        pictures.Clear();
    });

    /// <summary>Puts everything to where it starts, and makes it move.</summary>
    protected abstract Sequence Play();

    protected bool Is(string parameter) => Parameters.GetValueOrDefault(parameter) != 0;

    /// <summary>Dims the board while the show plays before it.</summary>
    protected Image Veil() =>
        new(Node.Place(WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y, "Veil")) { Tint = Colours.Lacquer, TakesInput = false };
}
