namespace staticdata;

/// <summary>One step of the tutorial script.</summary>
public sealed class TutorialOperation : IStaticData
{
    public int ID;
    public int active_ui; // element that stays active
    public int actor;
    public int dialog_id; // DialogTips id
    public int[] posx = []; // cells, with posy
    public int[] posy = [];
    public int tutorial_id; // step it belongs to
    public string type = "";
    public int uid; // buid of the unit
    public int what;
}
