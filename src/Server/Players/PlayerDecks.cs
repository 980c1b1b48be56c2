namespace Morvesk.Server;

sealed class PlayerDecks
{
    /// <summary>Lower ids belong to the decks of the master data.</summary>
    public const int FirstId = 10000;

    public List<user_decks> Decks = [];
    public int LastUsed; // the start page shows its cards
    public int NextId = FirstId + 1; // ids are never reused

    public user_decks this[int id] => Decks.Find(deck => deck.deck_id == id) ?? throw new Refusal(ErrorCode.Deck);

    public void Add(user_decks deck)
    {
        deck.deck_id = NextId++;
        Decks.Add(deck);
        if (LastUsed == 0)
            LastUsed = deck.deck_id;
    }

    public void Replace(user_decks deck) => Decks[Decks.IndexOf(this[deck.deck_id])] = deck;

    public void Remove(int id)
    {
        Decks.Remove(this[id]);
        if (LastUsed == id)
            LastUsed = Decks.FirstOrDefault()?.deck_id ?? 0;
    }
}
