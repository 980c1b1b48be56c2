namespace QaGameLib.BattleCore;

/// <summary>A certain card is in a zone.</summary>
class ConditionUnit(QaGameManager manager, Ability_awake condition, QaUnitParam user) : IConditionChecker(manager, condition, user)
{
    const int OtherSide = 2;

    public override bool IsSatisfy()
    {
        var side = Value(2) == OtherSide ? other : own;
        QaUnitParam[] cards = Value(1) switch
        {
            1 => side.board,
            2 => side.hand,
            3 => side.trash,
            4 => side.deck,
            _ => [],
        };
        return Array.Exists(cards, card => IsMatch(card.sdata));
    }

    protected virtual bool IsMatch(Card card) => card.ID == Value(0);
}

/// <summary>A card of a group that counts as the same unit is in a zone.</summary>
sealed class ConditionSameUnit(QaGameManager manager, Ability_awake condition, QaUnitParam user) : ConditionUnit(manager, condition, user)
{
    protected override bool IsMatch(Card card) => card.same_unit == Value(0);
}
