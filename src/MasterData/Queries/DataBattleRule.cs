namespace Morvesk;

/// <summary>Where soldier types can move.</summary>
public sealed class DataBattleRuleMove(IStaticDataPool data)
{
    public BattleRuleMove[] GetBattleRuleMove() => data.SD.sd_BattleRuleMove;
    public BattleRuleMove[] GetBattleRuleMove(int type) => Array.FindAll(data.SD.sd_BattleRuleMove, row => row.type == type);
}

/// <summary>Where soldier types can shoot.</summary>
public sealed class DataBattleRuleRangeAttack(IStaticDataPool data)
{
    public BattleRuleRangeAttack[] GetBattleRuleRangeAttack() => data.SD.sd_BattleRuleRangeAttack;
    public BattleRuleRangeAttack[] GetBattleRuleRangeAttack(int type) => Array.FindAll(data.SD.sd_BattleRuleRangeAttack, row => row.type == type);
}
