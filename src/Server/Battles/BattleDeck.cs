namespace Morvesk.Server;

static class BattleDeck
{
    /// <summary>The deck with which the player who calls goes to battle: one of his own, or one that the master data offer to everyone.</summary>
    public static user_decks Find(Call call, int id)
    {
        var deck = id < DeckShelf.FirstId ? Preset(call.Data, id) : Playable(call, call.Player.Decks[id]);
        call.Player.Decks.LastUsed = id;
        return deck;
    }

    static user_decks Preset(DATAPOOL data, int id) =>
        Array.Find(data.sd_ConstructionDeck, deck => deck.ID == id && deck.deck_default == 1)?.ToUserDeck() ?? throw new Refusal(ErrorCode.Deck);

    /// <summary>Without the cards that the player cannot play any more: a deck with too many may be full without them.</summary>
    static user_decks Playable(Call call, user_decks deck)
    {
        var playable = PlayableDeck.Of(deck, call.Player.Cards.Count, new MasterData(call.Data));
        if (!playable.IsComplete)
            throw new Refusal(ErrorCode.Deck, message: "The deck is not complete.");
        return new() { general_card_id = deck.general_card_id, adjutant_general_card_ids = [playable.SubLeader], deck_card_ids = playable.Cards, sleeve = deck.sleeve };
    }
}
