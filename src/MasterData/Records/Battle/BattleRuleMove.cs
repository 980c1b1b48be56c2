namespace staticdata;

/// <summary>Cells that a soldier type can move to, relative to the unit.</summary>
public sealed class BattleRuleMove : IStaticData
{
    public int ID;
    public BattleRuleMove_pos[] pos = [];
    public int type; // SoldierType id
}

public sealed class BattleRuleMove_pos : GridPoint;
