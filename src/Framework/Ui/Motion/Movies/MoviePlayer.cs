namespace Morvesk;

/// <summary>Plays a movie that ships with the game, or shows any frame of it.</summary>
/// <param name="path">Such as "formation-2".</param>
public sealed class MoviePlayer(Node node, string path) : MovieView(node)
{
    const string StartLabel = "_start";

    public void Play() => movie?.Play(0);

    public void PlayStart() => movie?.Play(StartLabel);

    /// <summary>Plays from a label, and ends with the last frame.</summary>
    /// <param name="label">Empty for the first frame.</param>
    public async Task PlayLabelToEnd(string label)
    {
        if (label.Length > 0)
            movie?.Play(label);
        else
            Play();
        await Until(() => HasEnded);
    }

    /// <summary>Plays the whole movie, and shows it only while it plays.</summary>
    public async Task PlayStartToEnd()
    {
        SetMovieActive(movie is not null);
        await PlayLabelToEnd(StartLabel);
        SetMovieActive(false);
    }

    public void SetFrame(int frame) => movie?.ShowFrame(frame);

    /// <summary>−1 without a movie.</summary>
    public int GetTotalFrames() => movie?.TotalFrames ?? -1;

    public void SetMovieActive(bool active) => Node.Active = active;

    bool HasEnded => movie is null || movie.CurrentFrame >= movie.TotalFrames;

    protected override void OnStart() => Run(async () =>
    {
        await Open("", path);
        Stop();
    });

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (HasEnded)
            Stop();
    }
}
