namespace staticdata;

/// <summary>A sound effect.</summary>
public sealed class Se : IStaticData
{
    public int ID;
    public int cueid;
    public string cuesheet = "";
    public int type; // 1 menu, 2 battle
    public int version; // of the asset bundle
}
