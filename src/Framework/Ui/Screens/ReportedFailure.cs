namespace Morvesk;

/// <summary>A failure that needs no further report: the player has seen a dialog for it, or need not know.</summary>
public class ReportedFailure(string message, Exception? cause = null) : Failure(message, cause)
{
    /// <summary>Whether the server has refused, so that nothing has happened. Without an answer nobody knows.</summary>
    public bool IsRefusal => InnerException is null;
}
