namespace staticdata;

/// <summary>A faction of the cards.</summary>
public sealed class Clan : IStaticData
{
    public int ID;
    public int[] leaderid = []; // Card ids of the leaders
    public string name = "";
}
