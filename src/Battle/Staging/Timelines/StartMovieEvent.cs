namespace Morvesk;

/// <summary>Starts movies from their beginning.</summary>
sealed class StartMovieEvent : TimelineItem
{
    public MoviePlayer? movieplayer { get; set; }
    public BundleMoviePlayer? custommovieplayer { get; set; }

    public override void Fire()
    {
        movieplayer?.PlayStart();
        custommovieplayer?.Play("_start");
    }
}
