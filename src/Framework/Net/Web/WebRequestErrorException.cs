namespace Lib;

/// <summary>A web server did not answer, or not with status 200.</summary>
/// <param name="answer">None when none came.</param>
public sealed class WebRequestErrorException(string message, WebAnswer? answer = null, Exception? cause = null) : Failure(message, cause)
{
    public WebAnswer? Answer => answer;
}
