namespace Morvesk.Server;

/// <summary>The server will not do what it was asked. Of the call nothing remains.</summary>
/// <param name="code">An <see cref="ErrorCode"/>.</param>
/// <param name="title">For the screens that show the server's own words.</param>
/// <param name="message">Like the title.</param>
sealed class Refusal(string code, string title = "", string message = "") : Exception($"{code} {message}")
{
    public string Code => code;
    public string Title => title;
    public string Text => message;
}
