using staticdata;

namespace Morvesk;

// Records for the deck editor.
public sealed partial class RPCDeck
{
    const int FirstSleeve = 1;

    public static user_decks? DefaultDeck2UserDeck(ConstructionDeck? defaultdeck) => defaultdeck is null ? null : new()
    {
        deck_id = defaultdeck.ID,
        deck_name = defaultdeck.deck_name,
        general_card_id = defaultdeck.general_card_id,
        adjutant_general_card_ids = [.. defaultdeck.adjutant_general_card_ids],
        deck_card_ids = [.. defaultdeck.deck_card_ids],
        sleeve = defaultdeck.sleeve,
    };

    public user_decks? GetUserDeck(int deckid) => DATA.user_decks?.FirstOrDefault(deck => deck.deck_id == deckid) is not { } found ? null : new()
    {
        deck_id = found.deck_id,
        deck_name = found.deck_name,
        general_card_id = found.general_card_id,
        adjutant_general_card_ids = [.. found.adjutant_general_card_ids],
        deck_card_ids = [.. found.deck_card_ids],
        sleeve = found.sleeve,
    };

    public user_decks? GetUserDefaultDeck(int deckid) => DefaultDeck2UserDeck(Array.Find(SD.sd_ConstructionDeck, row => row.ID == deckid));

    /// <summary>A copy that becomes a new deck when it is saved.</summary>
    public user_decks? GetCopyDeck(int deckid)
    {
        var copy = deckid < FirstUserDeckId ? GetUserDefaultDeck(deckid) : GetUserDeck(deckid);
        if (copy is not null)
            copy.deck_id = 0;
        return copy;
    }

    /// <summary>A copy that replaces the deck when it is saved.</summary>
    public user_decks? GetChangeDeck(int deckid) => GetUserDeck(deckid);

    /// <summary>An empty deck.</summary>
    public user_decks GetNewDeck(int leaderid) => new()
    {
        deck_name = Data.Card.GetLeader(leaderid)?.deck_name ?? Data.Card.GetCardData(leaderid)?.name ?? "",
        general_card_id = leaderid,
        adjutant_general_card_ids = [0],
        deck_card_ids = new int[PlayableDeck.Size],
        sleeve = FirstSleeve,
    };

    /// <summary>The deck that the server has made, from a code or by itself.</summary>
    /// <param name="deckname">Empty for the usual name of the leader's decks.</param>
    /// <param name="sleeveid">0 for the sleeve that came with it.</param>
    public user_decks? GetCreateDeck(int deckid, string deckname, int sleeveid) =>
        DATA.create_deck is not { } made || Data.Card.GetLeader(made.general_card_id) is not { } leader ? null : new()
        {
            deck_id = deckid,
            deck_name = deckname.Length > 0 ? deckname : leader.deck_name,
            general_card_id = made.general_card_id,
            adjutant_general_card_ids = [.. made.adjutant_general_card_ids],
            deck_card_ids = [.. made.deck_card_ids],
            sleeve = sleeveid != 0 ? sleeveid : made.sleeve,
        };

    public static user_decks CreateDeckCardList(int leaderid, int subid, IEnumerable<int> deckids) =>
        new() { general_card_id = leaderid, adjutant_general_card_ids = [subid], deck_card_ids = [.. deckids], sleeve = FirstSleeve };

    /// <summary>The cards of a deck that the shop offers.</summary>
    public static user_decks CreateDeckCardList(ConstructionDeck deckdata) =>
        CreateDeckCardList(0, deckdata.adjutant_general_card_ids.FirstOrDefault(), deckdata.deck_card_ids);

    public int GetCurrentLeaderID() => DATA.user_decks?.FirstOrDefault()?.general_card_id ?? 0;
}
