namespace Morvesk;

/// <summary>
/// A short show in front of the battle. It has numbered slots for texts, pictures, units and objects, which commands fill; unknown numbers
/// are ignored.
/// </summary>
abstract class Cutscene : GameComponent
{
    const float FadeSeconds = 0.2f;

    /// <summary>Seconds to wait for a picture. After that, the battle would seem to hang.</summary>
    const float LoadTimeout = 1.5f;

    readonly Group group;
    readonly List<Routine> pictures = [];
    Routine? show;
    Sequence? motion;
    Tween? fadeOut;

    protected Cutscene(Node parent) : base(new Node("Cutscene", parent) { Active = false }.Fill()) =>
        group = new(Node) { CatchesPointer = false }; // touches are meant for the board behind it

    public Dictionary<int, Text> Texts { get; } = [];
    public Dictionary<int, Image> Images { get; } = [];
    public Dictionary<int, Cutin> Cutins { get; } = [];
    public Dictionary<int, Node> Objects { get; } = [];

    /// <summary>The switches and numbers of the scene, by name.</summary>
    public Dictionary<string, int> Parameters { get; } = [];

    public bool IsPlaying => show is { IsDone: false };

    /// <summary>Starts to load pictures that are needed soon.</summary>
    public virtual void Preload()
    {
    }

    /// <summary>Starts the scene from the beginning, once the contents of its slots have loaded.</summary>
    public void Begin()
    {
        Stop();
        fadeOut?.Kill();
        Node.Show();
        group.Opacity = 0;
        show = Run(async () =>
        {
            await Within(LoadTimeout, WaitForPictures());
            group.Opacity = 1;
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
    public virtual async Task FadeOut()
    {
        Stop();
        // The scene may have restarted meanwhile.
        if (!await (fadeOut = group.Fade(0, FadeSeconds)))
            return;
        Node.Hide();
        foreach (var cutin in Cutins.Values)
            cutin.Clear();
    }

    /// <summary>Makes the scene wait for a picture that is being loaded.</summary>
    public void DelayStartUntil(Routine picture) => pictures.Add(picture);

    public Task WaitForPictures() => Run(async () =>
    {
        await Until(() => pictures.TrueForAll(static picture => picture.IsDone));
        pictures.Clear();
    });

    /// <summary>Resets all positions, and starts the animation.</summary>
    protected abstract Sequence Play();

    protected bool IsSet(string parameter) => Parameters.GetValueOrDefault(parameter) != 0;

    /// <summary>A veil that dims the board during the scene.</summary>
    protected Image CreateBoardVeil() =>
        new(Node.Box(WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y, "Veil")) { Tint = Colours.Lacquer };
}
