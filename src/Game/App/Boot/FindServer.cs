namespace Morvesk;

/// <summary>Finds the game server, and waits for one that is still starting.</summary>
/// <exception cref="NoServer">There is none, for a reason that has a notice of its own.</exception>
/// <exception cref="Failure">There is none, and the player is told why. Asked again, it looks again.</exception>
public delegate Task<FoundServer> FindServer();

/// <param name="noticeid">Tells the player what he can do.</param>
/// <param name="place">Where, if the notice says it.</param>
public sealed class NoServer(string noticeid, string place = "") : Failure($"{noticeid} {place}")
{
    public string NoticeId => noticeid;

    public string Place => place;
}
