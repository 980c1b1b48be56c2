using staticdata;

namespace Morvesk.Content.Texts.Dialogs;

/// <summary>
/// Creates dialogs from a title, a message, and one to three buttons from left to right. The Back key does what the
/// first harmless button does, or else what the first button does.
/// </summary>
static class DialogForms
{
    /// <summary>Tells the player something.</summary>
    public static DialogCommon Notice(string id, string title, string message, params Button[] buttons) => Create("notice", id, title, message, buttons);

    public static DialogCommon Question(string id, string title, string message, params Button[] buttons) =>
        buttons.Length > 1 ? Create("open", id, title, message, buttons) : throw new ArgumentException($"The question {id} leaves no choice.");

    /// <summary>Says that something went wrong.</summary>
    public static DialogCommon Failure(string id, string title, string message, params Button[] buttons) => Create("error", id, title, message, buttons);

    static DialogCommon Create(string sound, string id, string title, string message, Button[] buttons)
    {
        var (left, centre, right) = buttons switch
        {
            [var only] => (Button.None, only, Button.None),
            [var first, var last] => (first, Button.None, last),
            [var first, var second, var last] => (first, second, last),
            _ => throw new ArgumentException($"The dialog {id} has {buttons.Length} buttons."),
        };
        var back = buttons.OrderBy(button => !button.IsHarmless).First();
        return new()
        {
            noticeid = id, title = title, title_eng = title, message = message, message_eng = message, se_open = sound, se_other = "close",
            button_left = left.Label, function_left = left.Action, se_left = left.Sound,
            button_center = centre.Label, function_center = centre.Action, se_center = centre.Sound,
            button_right = right.Label, function_right = right.Action, se_right = right.Sound,
            // A letter stands for what the game assigns to that button.
            backbutton = back.Action.Length > 0 ? back.Action : buttons.Length == 1 ? "C" : "L",
        };
    }
}
