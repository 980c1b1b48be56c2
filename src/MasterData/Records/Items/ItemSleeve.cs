namespace staticdata;

/// <summary>The back of the cards.</summary>
public sealed class ItemSleeve : IStaticData
{
    public int ID;
    public string gra_id = "";
    public string name = "";
    public int version; // of the asset bundle
}
