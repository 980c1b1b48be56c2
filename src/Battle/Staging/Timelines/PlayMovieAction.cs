namespace Morvesk;

/// <summary>Shows the frames of a movie in step with the timeline.</summary>
sealed class PlayMovieAction : TimelineItem
{
    int totalFrames;

    public required MoviePlayer movieplayer { get; init; }

    public int startframe { get; init; }

    public override void Fire()
    {
        totalFrames = movieplayer.GetTotalFrames();
        Duration = totalFrames < 0 ? 0 : (totalFrames - startframe) / (float)Movie.FramesPerSecond;
    }

    public override void Update(float time) => movieplayer.SetFrame(startframe + (int)(time / Duration * (totalFrames - startframe)));
}
