namespace QaGameLib.BattleCore;

/// <summary>The user has one of these states.</summary>
sealed class ConditionState(QaGameManager manager, Ability_awake condition, QaUnitParam user) : IConditionChecker(manager, condition, user)
{
    public override bool IsSatisfy() => manager.master.StateFilter(Value(0)).Any(user.states.Has);
}
