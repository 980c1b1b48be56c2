namespace staticdata;

/// <summary>A named address.</summary>
public sealed class TableURL : IStaticData
{
    public int ID;
    public string url = "";
    public string url_eng = "";
    public string url_id = ""; // key of the address
}
