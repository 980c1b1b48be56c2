namespace Morvesk.Content.Texts.Dialogs;

/// <summary>A button of a dialog, made by the word for what it does.</summary>
/// <param name="Action">What the dialog does by itself; empty when the game decides.</param>
readonly record struct Button(string Label, string Action)
{
    public static readonly Button None = new("", "");

    const string Closing = "close";

    public bool IsHarmless => Action == Closing;

    public string Sound => IsHarmless ? "close" : "accept";

    /// <summary>Closes the dialog and changes nothing.</summary>
    public static Button Close(string label = "OK") => new(label, Closing);

    /// <summary>Does what the game gives it to do.</summary>
    public static Button Act(string label) => new(label, "");

    /// <summary>Like <see cref="Act"/>, in red, for what cannot be undone.</summary>
    public static Button Final(string label) => Act("_" + label);

    public static Button ToTitle(string label = "To title") => new(label, "title");
}
