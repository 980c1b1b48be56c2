namespace staticdata;

/// <summary>A pattern of cells.</summary>
public sealed class AbilityPos : IStaticData
{
    public int ID;
    public AbilityPos_pos[] pos = [];
}

public sealed class AbilityPos_pos : GridPoint;
