namespace staticdata;

/// <summary>A profile title.</summary>
public sealed class ItemTitle : IStaticData
{
    public int ID;
    public string gra_id = "";
    public string icon = "";
    public string name = "";
    public string name_eng = "";
    public int version; // of the asset bundle
}
