namespace staticdata;

/// <summary>One shape of a formation, with its cells relative to the unit.</summary>
public sealed class FormationPos : IStaticData
{
    public int ID;
    public int fposID;
    public FormationPos_pos[] pos = [];
}

public sealed class FormationPos_pos : GridPoint;
