namespace staticdata;

/// <summary>A battlefield.</summary>
public sealed class Stage : IStaticData
{
    public int ID;
    public string asset_name = "";
    public int[] board54 = []; // GameBoardSize ids for board kind 3
    public int[] board75 = []; // for board kinds 2 and 4
    public int[] board76 = []; // for board kinds 1 and 5
    public int cpu_stage; // not 0: offered against the computer
    public string cutscene = "";
    public int free_stage;
    public int gra_id;
    public string name = "";
    public int rank_stage;
    public int room_stage; // not 0: offered in room battles
    public int[] soundname = []; // Se ids, heard when a battle begins
    public string[] tile = [];
    public string title_image = "";
    public int version;
    public int weather; // Weather id
}
