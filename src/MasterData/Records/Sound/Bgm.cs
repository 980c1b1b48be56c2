namespace staticdata;

/// <summary>A music track.</summary>
public sealed class Bgm : IStaticData
{
    public int ID;
    public int cueid;
    public string cuesheet = "";
    public int type;
    public int version; // of the asset bundle
}
