namespace Morvesk;

public sealed partial class RPCs
{
    /// <summary>Saves a deck. The id 0 makes a new one.</summary>
    public Routine DeckUpdateAsync(user_decks paramdeck) => Call("deck/deckUpdate", new DeckUpdate
    {
        deck_id = paramdeck.deck_id,
        deck_name = paramdeck.deck_name,
        general_card_id = paramdeck.general_card_id,
        adjutant_general_card_ids = paramdeck.adjutant_general_card_ids,
        deck_card_ids = paramdeck.deck_card_ids,
        sleeve = paramdeck.sleeve,
    }, RPCDeck.OnUpdateDeck);

    public Routine DeckNameUpdateAsync(int deckid, string newname) =>
        Call("deck/deckNameUpdate", new DeckNameUpdate { deck_id = deckid, deck_name = newname }, RPCDeck.OnUpdateDeck);

    public Routine DeckSleeveUpdateAsync(int deckid, int sleeveid) =>
        Call("deck/setUserDeckSleeve", new DeckSleeveUpdate { deck_id = deckid, sleeve = sleeveid }, RPCDeck.OnUpdateDeck);

    public Routine DeckDeleteAsync(user_decks paramdeck) =>
        Call("deck/deckDelete", new DeckDelete { deck_id = paramdeck.deck_id }, RPCDeck.OnUpdateDeck);

    /// <summary>Creates a deck, which <see cref="RPCDeck.GetCreateDeck"/> then returns.</summary>
    public Routine CreateDeckFromDeckCode(string deckcode) => Call("deck/createCodeDeck", new DeckCode { deck_code = deckcode });

    /// <inheritdoc cref="CreateDeckFromDeckCode"/>
    public Routine CreateAutoDeck(int leaderid) => Call("deck/autoDeckCreate", new AutoDeck { general_card_id = leaderid });
}
