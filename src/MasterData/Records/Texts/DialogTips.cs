namespace staticdata;

/// <summary>A tip page shown in dialogs and tutorial windows.</summary>
public sealed class DialogTips : IStaticData
{
    public int ID;
    public string gra_id = ""; // empty = none
    public string message = "";
    public string title = "";
    public int version; // of the asset bundle
}
