namespace QaGameLib.BattleCore;

/// <summary>The number of cards of certain soldier types in a zone lies within bounds.</summary>
sealed class ConditionSoldier(QaGameManager manager, Ability_awake condition, QaUnitParam user) : IConditionChecker(manager, condition, user)
{
    // Filter 1 means "any soldier" here.
    const int FirstFilter = 2;

    public override bool IsSatisfy() => IsWithin(Cards().Count(IsMatch), 2, 3);

    IEnumerable<QaUnitParam> Cards() => Value(0) switch
    {
        6 => other.board,
        7 => own.board,
        12 => other.trash,
        13 => own.trash,
        18 => other.hand,
        19 => own.hand,
        _ => data.allCards,
    };

    bool IsMatch(QaUnitParam card) =>
        Value(1) < FirstFilter || manager.master.IsInSoldierFilter(Value(1), card.soldier.ID);
}
