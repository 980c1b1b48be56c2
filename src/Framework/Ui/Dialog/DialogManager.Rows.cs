namespace Morvesk;

// How a row of the dialog table is read.
public sealed partial class DialogManager
{
    DialogOpening Read(staticdata.DialogCommon row, string title, string message, Action? left, Action? center, Action? right)
    {
        var opened = new DialogOpening(row.noticeid, title.Length > 0 ? title : row.title, message.Length > 0 ? message : row.message)
        {
            Labels = [row.button_left, row.button_center, row.button_right],
            Sound = row.se_open switch { "notice" => SE.Notice, "error" => SE.Refuse, "open" => SE.OpenMenu, _ => 0 },
        };
        opened.Actions["Button_L"] = new(left ?? Named(row.function_left) ?? Close, SoundOf(row.se_left, "_close"), DialogChoice.Left);
        opened.Actions["Button_C"] = new(center ?? Named(row.function_center) ?? Close, SoundOf(row.se_center), DialogChoice.Center);
        opened.Actions["Button_R"] = new(right ?? Named(row.function_right) ?? Close, SoundOf(row.se_right), DialogChoice.Right);
        Add("Button_Close", row.closebutton);
        Add("Button_Bg", row.bgbutton);
        Add("Button_Back", row.backbutton);
        return opened;

        void Add(string element, string function)
        {
            var (run, choice, isKnown) = function switch
            {
                "L" => (left, DialogChoice.Left, true),
                "C" => (center, DialogChoice.Center, true),
                "R" => (right, DialogChoice.Right, true),
                _ => (Named(function), DialogChoice.None, Named(function) is not null),
            };
            // A caller that waits for the choice gives no action. The cross and the background are silent then, the Back key is not.
            if (isKnown)
                opened.Actions[element] = new(run, run is null && element != "Button_Back" ? 0 : SoundOf(row.se_other), choice);
        }
    }

    Action? Named(string function) => function switch
    {
        "title" => SetSceneTitle,
        "close" => Close,
        _ => null,
    };

    /// <param name="second">The word for the second accept sound; the left button has a word of its own.</param>
    static int SoundOf(string word, string second = "_accept") => word switch
    {
        "close" => SE.Cancel,
        "accept" => SE.Tap,
        _ when word == second => SE.Accept,
        _ => 0,
    };
}
