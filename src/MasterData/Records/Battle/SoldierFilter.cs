namespace staticdata;

/// <summary>A set of soldier types.</summary>
public sealed class SoldierFilter : IStaticData
{
    public int ID;
    public int[] sol = []; // SoldierType ids
}
