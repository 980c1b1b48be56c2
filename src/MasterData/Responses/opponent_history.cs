namespace Morvesk;

/// <summary>A past opponent.</summary>
public sealed class opponent_history : IDataPool
{
    public string uid = "";
    public string name = "";
    public int emblem;
    public int title;
    public int rank; // RankTable id
    public int type; // kind of battle
    public int time; // epoch seconds
}
