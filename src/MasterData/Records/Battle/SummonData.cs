namespace staticdata;

/// <summary>Cards of which chance takes one.</summary>
public sealed class SummonData : IStaticData
{
    public int ID;
    public int[] card = []; // Card ids
}
