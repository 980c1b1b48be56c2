namespace Morvesk;

/// <summary>A page as the web view shows it: lines and pictures in a column.</summary>
/// <param name="Address">What its links are relative to.</param>
sealed record WebPage(Uri Address, IReadOnlyList<WebPage.Part> Parts)
{
    public abstract record Part;

    /// <param name="Level">1 and 2 for headings, 0 for all else.</param>
    /// <param name="Markup">Marked up for a <see cref="Text"/>, not as HTML.</param>
    /// <param name="Link">Where a tap leads; empty for nowhere.</param>
    public sealed record Line(int Level, string Markup, string Link) : Part;

    public sealed record Picture(string Source) : Part;

    /// <summary>A text field for the player to fill in.</summary>
    public sealed record Field(Form Form, string Name, string Value, int Limit) : Part;

    /// <summary>The button that sends the form.</summary>
    public sealed record Submit(Form Form, string Label) : Part;

    /// <param name="Hidden">Hidden fields that are sent along.</param>
    public sealed record Form(string Action, Dictionary<string, string> Hidden);
}
