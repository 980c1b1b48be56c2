namespace QaGameLib.BattleCore;

/// <summary>
/// Shows the top cards of the deck to the player on turn, who keeps some of them. The choice stays open, whatever else
/// he does, until he answers or ends his turn.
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
        Report(TL_Type.SELECT_CARD, effect.ID, Live(selectCards));
        data.openChoice = this;
    }

    /// <summary>Keeps the chosen cards. False when the answer is meant for another ability or names other cards.</summary>
    internal bool Answer(AbilityTargets choice)
    {
        var isOurs = abiBase is QaAbility ability && ability.sd.ID == choice.id;
        if (!isOurs || !choice.us.All(uid => selectCards.Any(card => card.uid == uid)))
            return false;
        Keep(card => choice.us.Contains((short)card.uid));
        return true;
    }

    internal void TakeAll() => Keep(_ => true);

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
