namespace QaGameLib.BattleCore;

/// <summary>
/// Lists the cards by side and zone. A list is made when somebody asks and kept until a card leaves or enters the zone. Old lists
/// are never touched, so whoever walks one sees the cards of that moment.
/// </summary>
sealed class ZoneViews(List<QaUnitParam> allCards)
{
    const int Sides = (int)Actor.NONE + 1;
    const int Zones = (int)UNIT_STATUS.SELECT + 1;

    readonly QaUnitParam[]?[] views = new QaUnitParam[Sides * Zones][];
    QaUnitParam[]? onField;

    public QaUnitParam[] Field => onField ??= [.. allCards.Where(static card => card.status == UNIT_STATUS.FIELD)];

    public QaUnitParam[] Of(Actor side, UNIT_STATUS status) => View(side, status) ??= List(side, status);

    /// <summary>The others of its zone keep their order: a deck is not sorted anew for each card that is drawn.</summary>
    public void Leave(QaUnitParam card)
    {
        ref var view = ref View(card.owner, card.status);
        if (view != null)
            view = Array.FindAll(view, other => other != card);
        if (card.status == UNIT_STATUS.FIELD)
            onField = null;
    }

    public void Enter(QaUnitParam card)
    {
        View(card.owner, card.status) = null;
        if (card.status == UNIT_STATUS.FIELD)
            onField = null;
    }

    ref QaUnitParam[]? View(Actor side, UNIT_STATUS status) => ref views[(int)side * Zones + (int)status];

    QaUnitParam[] List(Actor side, UNIT_STATUS status)
    {
        var cards = allCards.Where(card => card.owner == side && card.status == status);
        // The sort must be stable: cards with the same number keep their order.
        return status == UNIT_STATUS.DECK ? [.. cards.OrderBy(card => card.deckIndex)] : [.. cards];
    }
}
