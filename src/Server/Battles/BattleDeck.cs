namespace Morvesk.Server;

static class BattleDeck
{
    /// <summary>The deck that the calling player takes into battle: one of their own, or a preset. It becomes the one last used.</summary>
    /// <exception cref="Refusal">There is no such preset, or their own deck is incomplete.</exception>
    public static user_decks Choose(Call call, int id)
    {
        var deck = id < PlayerDecks.FirstId ? GetPreset(call.Data, id) : ToPlayable(call, call.Player.Decks[id]);
        call.Player.Decks.LastUsed = id;
        return deck;
    }

    static user_decks GetPreset(DATAPOOL data, int id) =>
        Array.Find(data.sd_ConstructionDeck, deck => deck.ID == id && deck.deck_default == 1)?.ToUserDeck() ?? throw new Refusal(ErrorCode.Deck);

    /// <summary>Drops the cards that the player can no longer play. That may even make an oversized deck valid.</summary>
    static user_decks ToPlayable(Call call, user_decks deck)
    {
        var playable = PlayableDeck.Of(deck, call.Player.Cards.Count, new MasterData(call.Data));
        if (!playable.IsComplete)
            throw new Refusal(ErrorCode.Deck, message: "The deck is not complete.");
        return new() { general_card_id = deck.general_card_id, adjutant_general_card_ids = [playable.SubLeader], deck_card_ids = playable.Cards, sleeve = deck.sleeve };
    }
}
