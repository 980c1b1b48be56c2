namespace Morvesk;

/// <summary>Finds the game server, and waits for one that is still starting.</summary>
/// <exception cref="NoServer">No server was found, for a reason that has a notice of its own.</exception>
/// <exception cref="Failure">No server was found, and the player is told why. Calling again retries.</exception>
public delegate Task<FoundServer> FindServer();

/// <param name="noticeid">The notice that tells the player what to do.</param>
/// <param name="place">Where the trouble is, if the notice mentions it.</param>
public sealed class NoServer(string noticeid, string place = "") : Failure($"{noticeid} {place}")
{
    public string NoticeId => noticeid;

    public string Place => place;
}
