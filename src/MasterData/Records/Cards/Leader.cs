namespace staticdata;

/// <summary>A leader who heads a deck or a campaign.</summary>
public sealed class Leader : IStaticData
{
    public int ID;
    public int card_id;
    public string deck_gra_id = ""; // deck picture
    public string deck_name = "";
    public string description = "";
    public int experience;
    public int leader_gra_id;
    public string name = "";
    public int mordan; // number of the kingdom
    public string scenario_description = "";
    public int version;
}
