namespace QaGameLib.BattleCore;

/// <summary>The unit that triggered the ability has one of these soldier types.</summary>
sealed class ConditionTriggerUnit(QaGameManager manager, Ability_awake condition, QaUnitParam user) : IConditionChecker(manager, condition, user)
{
    public override bool IsSatisfy() =>
        triggerUnit != null && manager.master.IsInSoldierFilter(Value(0), triggerUnit.soldier.ID);
}
