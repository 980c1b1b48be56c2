namespace QaGameLib.BattleCore;

/// <summary>
/// Caches the list of cards for each side and zone. A list is created on demand and replaced when a card enters or leaves the zone. Existing lists
/// never change, so it is safe to loop over them.
/// </summary>
sealed class ZoneCache(List<QaUnitParam> allCards)
{
    const int SideCount = (int)Actor.NONE + 1;
    const int ZoneCount = (int)UNIT_STATUS.SELECT + 1;

    readonly QaUnitParam[]?[] views = new QaUnitParam[SideCount * ZoneCount][];
    QaUnitParam[]? onField;

    public QaUnitParam[] Field => onField ??= [.. allCards.Where(static card => card.status == UNIT_STATUS.FIELD)];

    public QaUnitParam[] Get(Actor side, UNIT_STATUS status) => GetViewRef(side, status) ??= CreateView(side, status);

    /// <summary>Keeps the order of the other cards, so that the deck is not sorted again after every draw.</summary>
    public void Remove(QaUnitParam card)
    {
        ref var view = ref GetViewRef(card.owner, card.status);
        if (view != null)
            view = Array.FindAll(view, other => other != card);
        if (card.status == UNIT_STATUS.FIELD)
            onField = null;
    }

    public void Add(QaUnitParam card)
    {
        GetViewRef(card.owner, card.status) = null;
        if (card.status == UNIT_STATUS.FIELD)
            onField = null;
    }

    ref QaUnitParam[]? GetViewRef(Actor side, UNIT_STATUS status) => ref views[(int)side * ZoneCount + (int)status];

    QaUnitParam[] CreateView(Actor side, UNIT_STATUS status)
    {
        var cards = allCards.Where(card => card.owner == side && card.status == status);
        // The sort must be stable: cards with the same number keep their order.
        return status == UNIT_STATUS.DECK ? [.. cards.OrderBy(card => card.deckIndex)] : [.. cards];
    }
}
