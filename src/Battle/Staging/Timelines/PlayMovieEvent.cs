namespace Morvesk;

/// <summary>Plays a movie from its first frame.</summary>
sealed class PlayMovieEvent : TimelineItem
{
    public MoviePlayer? movieplayer { get; set; }

    public override void Fire() => movieplayer?.Play();
}
