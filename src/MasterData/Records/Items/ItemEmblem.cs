namespace staticdata;

/// <summary>A profile emblem.</summary>
public sealed class ItemEmblem : IStaticData
{
    public int ID;
    public string gra_id = "";
    public string name = "";
    public string name_eng = "";
    public int version; // of the asset bundle
}
