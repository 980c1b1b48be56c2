namespace Morvesk;

public static class MoviePlayerExtensions
{
    /// <summary>Initialises all players at once, and waits for the last one.</summary>
    public static Task InitializeAllAsync(this IEnumerable<BundleMoviePlayer> players) => All(players.Select(player => player.InitializeAsync()));
}
