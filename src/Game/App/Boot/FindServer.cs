namespace Morvesk;

/// <summary>Finds the game server, and waits for one that is still starting.</summary>
/// <exception cref="NoServerException">No server was found, for a reason that has a notice of its own.</exception>
/// <exception cref="Failure">No server was found, and the player is told why. Calling again retries.</exception>
public delegate Task<FoundServer> FindServer();

/// <param name="noticeid">The notice that tells the player what to do.</param>
/// <param name="damagedFile">Empty unless the notice mentions a file.</param>
public sealed class NoServerException(string noticeid, string damagedFile = "") : Failure($"{noticeid} {damagedFile}")
{
    public string NoticeId => noticeid;

    public string DamagedFile => damagedFile;
}
