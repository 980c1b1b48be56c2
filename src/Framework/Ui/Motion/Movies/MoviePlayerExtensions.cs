namespace Morvesk;

public static class MoviePlayerExtensions
{
    /// <summary>All at once. It ends with the last one.</summary>
    public static Task InitializeAllAsync(this IEnumerable<BundleMoviePlayer> players) => All(players.Select(player => player.InitializeAsync()));
}
