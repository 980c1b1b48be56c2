namespace Morvesk;

/// <summary>Shows the frames of a movie in step with the timeline.</summary>
sealed class PlayMovieAction : TimelineItem
{
    int totalframes;

    public required MoviePlayer movieplayer { get; init; }

    public int startframe { get; init; }

    public override void Fire()
    {
        totalframes = movieplayer.GetTotalFrames();
        Duration = totalframes < 0 ? 0 : (totalframes - startframe) / (float)Movie.FramesPerSecond;
    }

    public override void Update(float time) => movieplayer.SetFrame(startframe + (int)(time / Duration * (totalframes - startframe)));
}
