namespace Morvesk;

// How a row of the dialog table is read.
public sealed partial class DialogManager
{
    /// <summary>Texts and actions that are not given come from the row.</summary>
    DialogOpening CreateDialog(staticdata.DialogCommon row, string title, string message, Action? left, Action? center, Action? right)
    {
        var dialog = new DialogOpening(row.noticeid, title.Length > 0 ? title : row.title, message.Length > 0 ? message : row.message)
        {
            Labels = [row.button_left, row.button_center, row.button_right],
            Sound = row.se_open switch { "notice" => SE.Notice, "error" => SE.Denied, "open" => SE.OpenMenu, _ => 0 },
        };
        dialog.Actions["Button_L"] = new(left ?? FindAction(row.function_left) ?? Close, GetSound(row.se_left, "_close"), DialogChoice.Left);
        dialog.Actions["Button_C"] = new(center ?? FindAction(row.function_center) ?? Close, GetSound(row.se_center), DialogChoice.Center);
        dialog.Actions["Button_R"] = new(right ?? FindAction(row.function_right) ?? Close, GetSound(row.se_right), DialogChoice.Right);
        Add("Button_Close", row.closebutton);
        Add("Button_Bg", row.bgbutton);
        Add("Button_Back", row.backbutton);
        return dialog;

        void Add(string element, string function)
        {
            var (run, choice, isKnown) = function switch
            {
                "L" => (left, DialogChoice.Left, true),
                "C" => (center, DialogChoice.Center, true),
                "R" => (right, DialogChoice.Right, true),
                _ => (FindAction(function), DialogChoice.None, FindAction(function) is not null),
            };
            // A caller that waits for the choice gives no action. The cross and the background are silent then, the Back key is not.
            if (isKnown)
                dialog.Actions[element] = new(run, run is null && element != "Button_Back" ? 0 : GetSound(row.se_other), choice);
        }
    }

    Action? FindAction(string function) => function switch
    {
        "title" => SetSceneTitle,
        "close" => Close,
        _ => null,
    };

    /// <param name="acceptWord">The word for the second accept sound; the left button has a word of its own.</param>
    static int GetSound(string word, string acceptWord = "_accept") => word switch
    {
        "close" => SE.Cancel,
        "accept" => SE.Tap,
        _ when word == acceptWord => SE.Accept,
        _ => 0,
    };
}
