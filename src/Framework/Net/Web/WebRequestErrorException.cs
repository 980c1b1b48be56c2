namespace Lib;

/// <summary>A web server did not answer, or not as it should.</summary>
/// <param name="answer">Null when no complete answer came, and for a damaged bundle.</param>
public sealed class WebRequestErrorException(string message, WebAnswer? answer = null, Exception? cause = null) : Failure(message, cause)
{
    public WebAnswer? Answer => answer;
}
