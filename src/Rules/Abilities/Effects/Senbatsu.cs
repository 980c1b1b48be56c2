namespace QaGameLib.BattleCore;

/// <summary>
/// Shows the top cards of the deck to the player whose turn it is, who may keep some. The choice stays open until they answer or end the turn,
/// whatever else they do.
/// </summary>
public sealed class Senbatsu : EffectBase
{
    QaUnitParam[] selectCards = [];

    public override void Excute()
    {
        var deck = data.currentPlayer.deck;
        if (deck.Length < Value(0) || data.openChoice != null)
            return;
        selectCards = deck[..Value(0)];
        foreach (var card in selectCards)
            card.status = UNIT_STATUS.SELECT;
        Report(TL_Type.SELECT_CARD, effect.ID, ToValues(selectCards));
        data.openChoice = this;
    }

    /// <summary>Keeps the chosen cards. Returns false if the answer is for another ability or contains other cards.</summary>
    internal bool Answer(AbilityTargets choice)
    {
        var isSameAbility = abiBase is QaAbility ability && ability.sd.ID == choice.id;
        if (!isSameAbility || !choice.us.All(uid => selectCards.Any(card => card.uid == uid)))
            return false;
        Keep(card => choice.us.Contains((short)card.uid));
        return true;
    }

    internal void KeepAll() => Keep(_ => true);

    void Keep(Predicate<QaUnitParam> isChosen)
    {
        foreach (var card in selectCards)
        {
            if (isChosen(card))
                card.ReturnHand();
            else
                card.ReturnTrash();
        }
        selectCards = [];
        data.openChoice = null;
    }
}
