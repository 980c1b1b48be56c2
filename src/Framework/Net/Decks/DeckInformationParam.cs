using R3;

namespace Morvesk;

/// <summary>A deck as screens show it. It stays the same object while the deck changes.</summary>
public sealed class DeckInformationParam
{
    readonly Func<user_decks, PlayableDeck> getPlayableDeck;

    PlayableDeck playableDeck = new([], 0, true);

    /// <param name="getPlayableDeck">Finds the cards of the deck that can really be played.</param>
    public DeckInformationParam(user_decks deck, Func<user_decks, PlayableDeck> getPlayableDeck)
    {
        this.getPlayableDeck = getPlayableDeck;
        Update(deck);
    }

    public ReactiveProperty<string> deckname { get; } = new("");
    public ReactiveProperty<int> sleeveid { get; } = new();
    public user_decks deckparam { get; private set; } = new();

    /// <summary>The cards that can really be played, one entry per copy.</summary>
    public IReadOnlyList<int> GetIDS() => playableDeck.Cards;

    /// <summary>0 without a subleader, or when no copy is left for it.</summary>
    public int GetSubleader() => playableDeck.SubLeader;

    /// <summary>Whether a deck of the player's own can go to battle. A preset always can, whatever this says.</summary>
    public bool IsComplete => playableDeck.IsComplete;

    public int GetDeckID() => deckparam.deck_id;

    /// <summary>Whether the deck comes with the game, for everybody to play.</summary>
    public bool IsPreset => GetDeckID() < RPCDeck.FirstUserDeckId;

    public void Update(user_decks deck)
    {
        deckparam = deck;
        playableDeck = getPlayableDeck(deck);
        deckname.Value = deck.deck_name;
        sleeveid.Value = deck.sleeve;
    }
}
