namespace staticdata;

/// <summary>The dialog that an error code of the game server opens.</summary>
public sealed class ErrorListData : IStaticData
{
    public int ID;
    public string error_code = "";
    public string noticeid = ""; // key of the dialog
}
