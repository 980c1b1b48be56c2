namespace staticdata;

/// <summary>Cards that one summoning brings.</summary>
public sealed class SummonData : IStaticData
{
    public int ID;
    public int[] card = []; // Card ids
}
