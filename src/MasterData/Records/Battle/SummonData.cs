namespace staticdata;

/// <summary>Cards from which one is picked at random.</summary>
public sealed class SummonData : IStaticData
{
    public int ID;
    public int[] card = []; // Card ids
}
