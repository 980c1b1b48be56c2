namespace Morvesk;

/// <summary>Another player whom the player follows.</summary>
public sealed class follow_list : IDataPool
{
    public string uid = "";
    public string name = "";
    public int emblem;
    public int title;
    public int rank; // RankTable id
    public int last_update_time; // epoch seconds
}
