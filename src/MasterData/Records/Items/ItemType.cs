namespace staticdata;

/// <summary>An item type.</summary>
public sealed class ItemType : IStaticData
{
    public int ID;
    public string desc = "";
    public string gra_id = "";
    public int version; // of the asset bundle
}
