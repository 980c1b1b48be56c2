namespace staticdata;

/// <summary>A currency.</summary>
public sealed class ItemCost : IStaticData
{
    public int ID;
    public long end; // epoch seconds
    public string gra_id = "";
    public string name = "";
    public string name_eng = "";
    public int restriction;
    public long start; // epoch seconds
    public string text = "";
    public int type; // item type
    public int version; // of the asset bundle
}
