namespace Morvesk;

/// <summary>A failure of which the player has already been told by a dialog of its own. Nobody needs to say it again.</summary>
public class ReportedFailure(string message, Exception? cause = null) : Failure(message, cause)
{
    /// <summary>The server has answered no, so nothing has happened. Without an answer nobody knows.</summary>
    public bool IsRefusal => InnerException is null;
}
