namespace Morvesk.Platform;

/// <summary>
/// Tags change size and colour in a text: <c>&lt;size=30&gt;3&lt;/size&gt;/5</c>, <c>&lt;color=#ffbb00&gt;new&lt;/color&gt;</c>, also nested
/// and with quotes. Anything else is ordinary text.
/// </summary>
public static class Markup
{
    /// <summary>A bracket with an invisible character after it, so that it can't begin a tag.</summary>
    const string EscapedBracket = "<\u2060";

    /// <summary>Makes a name that somebody typed safe for use in a text with tags.</summary>
    public static string Escape(string name) => name.Replace("<", EscapedBracket);
}
