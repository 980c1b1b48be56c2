namespace Morvesk;

/// <summary>All master-data queries of the screens, in one place.</summary>
/// <param name="data">Read at every call, so results are always up to date.</param>
/// <param name="answers">The pool into which the answers of the game server are merged.</param>
public sealed class DataQueries(IStaticDataPool data, Func<DATAPOOL> answers)
{
    public DataTableText TableText { get; } = new(data);
    public DataGameText GameText { get; } = new(data);
    public DataDialogCommon DialogCommon { get; } = new(data);

    public DataCard Card { get; } = new(data);
    public DataAbility Ability { get; } = new(data);
    public DataAbilityPosition AbilityPosition { get; } = new(data);
    public DataBattleRuleMove BattleRuleMove { get; } = new(data);
    public DataBattleRuleRangeAttack BattleRuleRangeAttack { get; } = new(data);
    public DataFormation Formation { get; } = new(data);
    public DataFormationPosition FormationPosition { get; } = new(data);
    public DataModel Model { get; } = new(data);

    public DataItem Item { get; } = new(data);
    public DataShop Shop { get; } = new(data, answers);
    public DataProfile Profile { get; } = new(data, answers);
    public DataMission Mission { get; } = new(data);
    public DataLoginBonus LoginBonus { get; } = new(data);

    public DataStory Story { get; } = new(data, answers);
    public DataSound Sound { get; } = new(data);
    public DataTips Tips { get; } = new(data);
}
