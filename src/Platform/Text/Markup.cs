namespace Morvesk.Platform;

/// <summary>
/// Texts may change size and colour inside: <c>&lt;size=30&gt;3&lt;/size&gt;/5</c>, <c>&lt;color=#ffbb00&gt;new&lt;/color&gt;</c>, also nested
/// and with quotes. Whatever is no such tag is ordinary text.
/// </summary>
public static class Markup
{
    /// <summary>Drawn as nothing, and no tag begins with it.</summary>
    const string Guard = "<\u2060";

    /// <summary>Makes a name that somebody typed safe inside a marked-up text.</summary>
    public static string Escape(string name) => name.Replace("<", Guard);
}
