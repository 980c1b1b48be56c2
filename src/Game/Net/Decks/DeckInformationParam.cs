using R3;

namespace Morvesk;

/// <summary>A deck as screens show it. It stays the same object while the deck changes.</summary>
public sealed class DeckInformationParam
{
    public DeckInformationParam(user_decks deck) => Update(deck);

    public ReactiveProperty<string> deckname { get; } = new("");
    public ReactiveProperty<int> sleeveid { get; } = new();
    public user_decks deckparam { get; private set; } = new();

    public int GetDeckID() => deckparam.deck_id;

    public void Update(user_decks deck)
    {
        deckparam = deck;
        deckname.Value = deck.deck_name;
        sleeveid.Value = deck.sleeve;
    }
}
