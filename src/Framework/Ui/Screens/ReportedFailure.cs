namespace Morvesk;

/// <summary>A failure that nobody has to tell the player: a dialog of its own has done so, or he need not know.</summary>
public class ReportedFailure(string message, Exception? cause = null) : Failure(message, cause)
{
    /// <summary>The server has answered no, so nothing has happened. Without an answer nobody knows.</summary>
    public bool IsRefusal => InnerException is null;
}
