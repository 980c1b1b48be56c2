namespace Morvesk.Server;

static class BattleDeck
{
    /// <summary>The deck with which the player who calls goes to battle.</summary>
    /// <param name="isPreset">Everyone may fight with the decks of the master data that are offered for it.</param>
    public static user_decks Find(Call call, int id, bool isPreset)
    {
        var deck = isPreset ? Preset(call.Data, id) : call.Player.Decks[id];
        if (!isPreset && !PlayableDeck.Of(deck, call.Player.Cards.Count).IsComplete)
            throw new Refusal(ErrorCode.Deck, message: "The deck is not complete.");
        call.Player.Decks.LastUsed = id;
        return deck;
    }

    static user_decks Preset(DATAPOOL data, int id) =>
        Array.Find(data.sd_ConstructionDeck, deck => deck.ID == id && deck.deck_default == 1)?.ToUserDeck() ?? throw new Refusal(ErrorCode.Deck);
}
