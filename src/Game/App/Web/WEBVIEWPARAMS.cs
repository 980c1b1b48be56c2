namespace Morvesk;

/// <summary>A page for the web view.</summary>
/// <param name="title">Stands over the page.</param>
/// <param name="url">What to load, or to what the links of <paramref name="html"/> are relative.</param>
/// <param name="html">The page itself, if it is here already.</param>
public sealed record WEBVIEWPARAMS(string title, string url, string html = "")
{
    /// <summary>Posted to the address instead of asking for it. What it holds reaches the server and nobody else.</summary>
    public Dictionary<string, string>? Form { get; init; }
}
