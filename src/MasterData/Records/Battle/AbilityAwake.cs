namespace staticdata;

/// <summary>A condition with its own chance and trigger.</summary>
public sealed class AbilityAwake : IStaticData
{
    public int ID;
    public AbilityAwake_awake? awake;
    public int per;
    public int trigger;
}

public sealed class AbilityAwake_awake
{
    public int id;
    public int[] value = [];
}
