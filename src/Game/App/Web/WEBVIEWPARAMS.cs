namespace Morvesk;

/// <summary>A page for the web view.</summary>
/// <param name="title">Shown above the page.</param>
/// <param name="url">What to load, or what the links of <paramref name="html"/> are relative to.</param>
/// <param name="html">The page itself, if it is here already.</param>
public sealed record WEBVIEWPARAMS(string title, string url, string html = "")
{
    /// <summary>Form fields to post to the address, instead of just fetching it. Only the server sees them.</summary>
    public Dictionary<string, string>? Form { get; init; }
}
