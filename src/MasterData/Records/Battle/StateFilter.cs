namespace staticdata;

/// <summary>A set of states.</summary>
public sealed class StateFilter : IStaticData
{
    public int ID;
    public int[] st = []; // AbilityContents ids
}
