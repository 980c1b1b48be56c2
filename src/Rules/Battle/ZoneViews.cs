namespace QaGameLib.BattleCore;

/// <summary>
/// Lists the cards by side and zone. A list is made when somebody asks and kept until a card changes its zone, side or
/// place in the deck. Old lists are never touched, so whoever walks one sees the cards of that moment.
/// </summary>
sealed class ZoneViews(List<QaUnitParam> allCards)
{
    const int Zones = (int)UNIT_STATUS.SELECT + 1;

    readonly QaUnitParam[]?[] views = new QaUnitParam[2 * Zones][];
    QaUnitParam[]? onField;
    bool isOutdated;

    public QaUnitParam[] Field
    {
        get
        {
            Refresh();
            return onField ??= [.. allCards.Where(card => card.status == UNIT_STATUS.FIELD)];
        }
    }

    public QaUnitParam[] Of(Actor side, UNIT_STATUS status)
    {
        Refresh();
        ref var view = ref views[(int)side * Zones + (int)status];
        return view ??= List(side, status);
    }

    public void Outdate() => isOutdated = true;

    void Refresh()
    {
        if (!isOutdated)
            return;
        isOutdated = false;
        onField = null;
        Array.Clear(views);
    }

    QaUnitParam[] List(Actor side, UNIT_STATUS status)
    {
        var cards = allCards.Where(card => card.owner == side && card.status == status);
        // The sort must be stable: cards with the same number keep their order.
        return status == UNIT_STATUS.DECK ? [.. cards.OrderBy(card => card.deckIndex)] : [.. cards];
    }
}
