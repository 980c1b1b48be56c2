namespace Morvesk;

/// <summary>A page as the web view shows it: one line or picture below the other.</summary>
/// <param name="Address">To which its links are relative.</param>
sealed record WebPage(Uri Address, IReadOnlyList<WebPage.Part> Parts)
{
    public abstract record Part;

    /// <param name="Level">1 and 2 for headings, 0 for all else.</param>
    /// <param name="Words">Marked up for a text.</param>
    /// <param name="Link">Where a tap leads; empty for nowhere.</param>
    public sealed record Line(int Level, string Words, string Link) : Part;

    public sealed record Picture(string Source) : Part;

    /// <summary>Something for the player to write.</summary>
    public sealed record Field(Form Form, string Name, string Value, int Limit) : Part;

    /// <summary>Sends the form.</summary>
    public sealed record Submit(Form Form, string Label) : Part;

    /// <param name="Hidden">What the page sends along unseen.</param>
    public sealed record Form(string Action, Dictionary<string, string> Hidden);
}
