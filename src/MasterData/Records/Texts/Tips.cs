namespace staticdata;

/// <summary>A tip shown while downloading or loading.</summary>
public sealed class Tips : IStaticData
{
    public int ID;
    public string gra_id = "";
    public string message = "";
    public string name = "";
    public int resources;
    public int sort; // display order
    public int type; // 0 while downloading, 1 while loading
    public int version; // of the asset bundle
}
