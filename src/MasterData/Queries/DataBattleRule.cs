namespace Morvesk;

/// <summary>The cells that each soldier type can move to.</summary>
public sealed class DataBattleRuleMove(IStaticDataPool data)
{
    public BattleRuleMove[] GetBattleRuleMove() => data.SD.sd_BattleRuleMove;
    public BattleRuleMove[] GetBattleRuleMove(int type) => Array.FindAll(data.SD.sd_BattleRuleMove, row => row.type == type);
}

/// <summary>The cells that each soldier type can shoot at.</summary>
public sealed class DataBattleRuleRangeAttack(IStaticDataPool data)
{
    public BattleRuleRangeAttack[] GetBattleRuleRangeAttack() => data.SD.sd_BattleRuleRangeAttack;
    public BattleRuleRangeAttack[] GetBattleRuleRangeAttack(int type) => Array.FindAll(data.SD.sd_BattleRuleRangeAttack, row => row.type == type);
}
