using System.Net;
using System.Text;
using System.Text.RegularExpressions;

namespace Morvesk;

/// <summary>Reads HTML as far as the game's own pages use it: headings, text, lists, links, pictures and forms. It skips everything else.</summary>
sealed partial class WebPageReader
{
    const string Bullet = "・";

    readonly List<WebPage.Part> parts = [];
    readonly StringBuilder line = new();
    int level;

    /// <summary>The link around the current words.</summary>
    string target = "";

    /// <summary>The link of the current line. A line can have only one.</summary>
    string link = "";

    string skippedTag = "";
    WebPage.Form form = new("", []);

    WebPageReader() { }

    public static WebPage Read(Uri address, string html)
    {
        var reader = new WebPageReader();
        foreach (Match token in Tokens().Matches(html))
        {
            if (token.Groups["tag"] is { Success: true, Value: var tag })
                reader.HandleTag(tag.ToLowerInvariant(), isEnd: token.Groups["end"].Length > 0, token.Groups["rest"].Value);
            else if (token.Groups["text"].Success)
                reader.AppendText(token.Value);
        }
        reader.EndLine();
        return new(address, reader.parts);
    }

    void HandleTag(string tag, bool isEnd, string attributes)
    {
        if (skippedTag.Length > 0)
        {
            if (isEnd && tag == skippedTag)
                skippedTag = "";
            return;
        }
        switch (tag)
        {
            case "title" or "script" or "style" when !isEnd:
                skippedTag = tag;
                break;
            case "h1" or "h2" or "h3":
                EndLine();
                level = isEnd ? 0 : tag == "h1" ? 1 : 2;
                break;
            case "p" or "div" or "ul" or "ol" or "br" or "tr":
                EndLine();
                break;
            case "li":
                EndLine();
                line.Clear().Append(isEnd ? "" : Bullet);
                break;
            case "td" or "th" when isEnd:
                line.Append(' ');
                break;
            case "a":
                target = isEnd ? "" : Value(attributes, "href");
                break;
            case "img":
                EndLine();
                parts.Add(new WebPage.Picture(Value(attributes, "src")));
                break;
            case "form" when !isEnd:
                form = new(Value(attributes, "action"), []);
                break;
            case "input":
                Add(Value(attributes, "type"), Value(attributes, "name"), Value(attributes, "value"), Value(attributes, "maxlength"));
                break;
        }
    }

    void Add(string type, string name, string value, string limit)
    {
        EndLine();
        switch (type)
        {
            case "hidden":
                form.Hidden[name] = value;
                break;
            case "submit":
                parts.Add(new WebPage.Submit(form, value));
                break;
            default:
                parts.Add(new WebPage.Field(form, name, value, int.TryParse(limit, out var maxLength) ? maxLength : int.MaxValue));
                break;
        }
    }

    void AppendText(string text)
    {
        if (skippedTag.Length > 0)
            return;
        var markup = Spaces().Replace(text, " ");
        markup = Markup.Escape(WebUtility.HtmlDecode(line.Length == 0 ? markup.TrimStart() : markup));
        if (target.Length > 0 && !string.IsNullOrWhiteSpace(markup))
        {
            if (link.Length > 0 && link != target)
                EndLine();
            link = target;
            markup = $"<color=#c8321f>{markup}</color>";
        }
        line.Append(markup);
    }

    void EndLine()
    {
        var text = line.ToString().Trim();
        // A bullet waits for the paragraph of its entry.
        if (text == Bullet)
            return;
        if (text.Length > 0)
            parts.Add(new WebPage.Line(level, text, link));
        line.Clear();
        link = "";
    }

    /// <summary>The value of an attribute; empty if it is missing.</summary>
    static string Value(string attributes, string name) =>
        Attributes().Matches(attributes).FirstOrDefault(match => match.Groups["name"].Value.Equals(name, StringComparison.OrdinalIgnoreCase)) is { } found
            ? WebUtility.HtmlDecode(found.Groups["value"].Value.Trim('"', '\''))
            : "";

    [GeneratedRegex("""<!--.*?-->|<![^>]*>|<(?<end>/?)(?<tag>(?>[a-zA-Z][a-zA-Z0-9]*))(?<rest>(?:[^<>"']|"[^"]*"|'[^']*')*)>|(?<text>[^<]+|<)""", RegexOptions.Singleline)]
    private static partial Regex Tokens();

    [GeneratedRegex("""(?<name>[a-zA-Z-]+)\s*=\s*(?<value>"[^"]*"|'[^']*'|[^\s"'>]+)""")]
    private static partial Regex Attributes();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Spaces();
}
