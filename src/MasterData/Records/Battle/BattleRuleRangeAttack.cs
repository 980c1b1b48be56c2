namespace staticdata;

/// <summary>Cells that a soldier type can shoot at, relative to the unit.</summary>
public sealed class BattleRuleRangeAttack : IStaticData
{
    public int ID;
    public BattleRuleRangeAttack_pos[] pos = [];
    public int[] posx = []; // with posy: the cells
    public int[] posy = [];
    public int type; // SoldierType id
}

public sealed class BattleRuleRangeAttack_pos : GridPoint;
