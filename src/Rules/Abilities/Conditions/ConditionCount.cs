namespace QaGameLib.BattleCore;

/// <summary>A count for the side lies within bounds: cards played, deaths or other events this turn, or points left.</summary>
sealed class ConditionCount(QaGameManager manager, Ability_awake condition, QaUnitParam user) : IConditionChecker(manager, condition, user)
{
    public override bool IsSatisfy() => IsWithin(Count(), 1, 2);

    int Count() => Value(0) switch
    {
        1 => own.useCard,
        2 => own.returns,
        3 => own.dead,
        4 => own.pp,
        5 => own.useFormation,
        _ => 0,
    };
}
