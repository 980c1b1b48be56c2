namespace staticdata;

/// <summary>One step of the tutorial script.</summary>
public sealed class TutorialOperation : IStaticData
{
    public int ID;
    public int active_ui; // code for what the screen shows or hides from here on
    public int actor;
    public int dialog_id; // DialogTips id
    public int[] posx = []; // cells, with posy
    public int[] posy = [];
    public int tutorial_id; // TutorialBattle id
    public string type = "";
    public int uid; // buid of the unit
    public int what;
}
