using System.Numerics;
using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>
/// The game's own movie format: named figures moved by one <see cref="Motion"/>, 30 frames a second. Pictures hang on figures and are empty until
/// code fills them.
/// </summary>
/// <param name="Figures">Names of the figures, with their starting positions. y runs up.</param>
/// <param name="Pictures">Names of the pictures, with the figure on which each hangs.</param>
public sealed record Movie(Motion Motion, IReadOnlyDictionary<string, Vector2> Figures, IReadOnlyDictionary<string, string> Pictures) : IMovieData
{
    public const int FramesPerSecond = 30;

    /// <summary>Names of the frames from which it can be played.</summary>
    public IReadOnlyDictionary<string, int> Labels { get; init; } = new Dictionary<string, int> { ["_start"] = 0 };

    public (int Frame, string Name)[] Events { get; init; } = [];

    /// <summary>The scale at which its pictures are shown.</summary>
    public float PictureScale { get; init; } = 1;

    internal int TotalFrames => (int)MathF.Round(Motion.Length * FramesPerSecond);

    public IMovie Open(Node node) => new MovieClip(new MovieRun(new("screen_mc", node), this), node);
}

/// <summary>Plays an open movie. Its own node moves all figures.</summary>
sealed class MovieRun : Component
{
    const string Playing = "Playing";

    readonly Dictionary<string, Action> actions = [];
    readonly Dictionary<string, Image> pictures = [];
    readonly Animator animator;
    int previousFrame;

    public MovieRun(Node node, Movie movie) : base(node)
    {
        Movie = movie;
        foreach (var (name, position) in movie.Figures)
            _ = new Node(name, node) { Position = position };
        foreach (var (name, figure) in movie.Pictures)
            pictures[name] = new(new Node(name, node.Find(figure)!) { Pivot = new(0.5f, 0) }) { TakesInput = false };
        animator = new(node, new StateMachine().State("Standby").To(Playing, Fired(Playing)).State(Playing, movie.Motion)) { Speed = 0 };
    }

    public Movie Movie { get; }

    public int CurrentFrame => animator.GetState() is { Name: Playing } state ? (int)(Math.Min(state.Progress, 1) * Movie.TotalFrames + 0.01f) : 0;

    /// <param name="isPlaying">Whether the movie plays on from the frame.</param>
    public void Show(int frame, bool isPlaying)
    {
        animator.Speed = isPlaying ? 1 : 0;
        animator.Play(Playing, frame / (float)Movie.TotalFrames);
        previousFrame = frame - 1;
    }

    public void Stop() => animator.Speed = 0;

    public void On(string name, Action action) => actions[name] = action;

    public void Replace(string name, Sprite picture)
    {
        if (!pictures.TryGetValue(name, out var image))
            return;
        (image.Sprite, image.Node.Size) = (picture, picture.Size * Movie.PictureScale);
    }

    protected override void OnLateUpdate()
    {
        // The movie may be mirrored, but never its pictures.
        foreach (var picture in pictures.Values)
            picture.Node.Scale = new(Node.WorldTransform.M11 < 0 ? -1 : 1, 1, 1);
        if (animator.Speed == 0)
            return;
        var frame = CurrentFrame;
        foreach (var (eventFrame, name) in Movie.Events)
        {
            if (eventFrame > previousFrame && eventFrame <= frame && actions.TryGetValue(name, out var action))
                action();
        }
        previousFrame = frame;
    }
}

/// <summary>A figure of an open movie, or the whole movie.</summary>
sealed class MovieClip(MovieRun run, Node node) : IMovie
{
    public IEnumerable<string> Textures => run.Movie.Pictures.Keys;
    public int CurrentFrame => run.CurrentFrame;
    public int TotalFrames => run.Movie.TotalFrames;
    public Vector2 Position => node.Position * new Vector2(1, -1);
    public IMovie? Find(string name) => node.Find(name) is { } found ? new MovieClip(run, found) : null;
    public void Play(string label) => run.Show(run.Movie.Labels.GetValueOrDefault(label), isPlaying: true);
    public void Play(int frame) => run.Show(frame, isPlaying: true);
    public void ShowFrame(int frame) => run.Show(frame, isPlaying: false);
    public void Stop() => run.Stop();
    public void On(string eventlabel, Action action) => run.On(eventlabel, action);
    public void Replace(string texture, Sprite picture) => run.Replace(texture, picture);
}
