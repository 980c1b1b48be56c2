namespace Morvesk.Server;

static class BattleDeck
{
    /// <summary>The deck with which the player who calls goes to battle: one of his own, or one that the master data offer to everyone.</summary>
    public static user_decks Find(Call call, int id)
    {
        var isPreset = id < DeckShelf.FirstId;
        var deck = isPreset ? Preset(call.Data, id) : call.Player.Decks[id];
        if (!isPreset && !PlayableDeck.Of(deck, call.Player.Cards.Count, new MasterData(call.Data)).IsComplete)
            throw new Refusal(ErrorCode.Deck, message: "The deck is not complete.");
        call.Player.Decks.LastUsed = id;
        return deck;
    }

    static user_decks Preset(DATAPOOL data, int id) =>
        Array.Find(data.sd_ConstructionDeck, deck => deck.ID == id && deck.deck_default == 1)?.ToUserDeck() ?? throw new Refusal(ErrorCode.Deck);
}
