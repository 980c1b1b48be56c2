namespace Morvesk.Content.Texts.Dialogs;

/// <summary>A button of a dialog. Each method below creates one kind.</summary>
/// <param name="Action">The dialog's own action; empty if the game decides.</param>
readonly record struct Button(string Label, string Action)
{
    public static readonly Button None = new("", "");

    const string CloseAction = "close";

    public bool IsHarmless => Action == CloseAction;

    public string Sound => IsHarmless ? "close" : "accept";

    /// <summary>Closes the dialog and changes nothing.</summary>
    public static Button Close(string label = "OK") => new(label, CloseAction);

    /// <summary>Does what the game assigns to it.</summary>
    public static Button Act(string label) => new(label, "");

    /// <summary>Like <see cref="Act"/>, in red, for what cannot be undone.</summary>
    public static Button Destructive(string label) => Act("_" + label);

    public static Button ToTitle(string label = "To title") => new(label, "title");
}
