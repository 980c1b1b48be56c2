namespace staticdata;

/// <summary>Texts, sounds and actions of a dialog.</summary>
public sealed class DialogCommon : IStaticData
{
    public int ID;
    public string backbutton = ""; // what the Back key does: a named action, or L, C or R for the action of that button
    public string bgbutton = ""; // what a tap outside the dialog does, like backbutton
    public string button_center = "";
    public string button_left = "";
    public string button_right = "";
    public string closebutton = ""; // what the close button does, like backbutton
    public string function_center = ""; // named action
    public string function_left = ""; // named action
    public string function_right = ""; // named action
    public string message = "";
    public string message_eng = "";
    public string noticeid = ""; // key of the dialog
    public string se_center = "";
    public string se_left = "";
    public string se_open = "";
    public string se_other = "";
    public string se_right = "";
    public string title = "";
    public string title_eng = "";
}
