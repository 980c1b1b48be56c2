namespace Morvesk.Server;

/// <summary>The server refuses a call. Everything that the call changed is rolled back.</summary>
/// <param name="code">An <see cref="ErrorCode"/>.</param>
/// <param name="title">For screens that show the server's own text.</param>
/// <param name="message">Like the title.</param>
sealed class Refusal(string code, string title = "", string message = "") : Exception($"{code} {message}")
{
    public string Code => code;
    public string Title => title;
    public string Text => message;
}
