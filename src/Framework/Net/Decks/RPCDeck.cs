namespace Morvesk;

/// <summary>The player's decks, and those that come with the game. Records that it hands out are copies, which may be changed.</summary>
public sealed partial class RPCDeck(Stage stage) : ServerCalls(stage)
{
    /// <summary>Lower ids belong to the decks that come with the game.</summary>
    internal const int FirstUserDeckId = 10000;

    List<DeckInformationParam> deckInfoParams = [];

    /// <summary>The deck that the player has changed or chosen last. Lists of decks open at its page.</summary>
    public int LastDeckId
    {
        get => field != 0 ? field : DATA.pc?.last_deck_id ?? 0;
        set;
    }

    /// <summary>Gets a code by which others can copy a deck.</summary>
    public Routine CreateDeckCodeAsync(int deckid) => Call("deck/createDeckCode", new OutputDeckCode { deck_id = deckid });

    /// <summary>The player's decks by id.</summary>
    public List<DeckInformationParam> GetDecksParam()
    {
        UpdateProperty();
        return deckInfoParams;
    }

    public DeckInformationParam? GetDeckParam(int deckid) =>
        deckid < FirstUserDeckId ? GetDefaultDeckParam(deckid) : GetDecksParam().Find(deck => deck.GetDeckID() == deckid);

    /// <summary>The decks that come with the game, by leader.</summary>
    public List<DeckInformationParam> GetDefaultDecksParam() =>
    [
        .. from row in SD.sd_ConstructionDeck
           where row.deck_default == 1
           orderby row.general_card_id
           select new DeckInformationParam(DefaultDeck2UserDeck(row)!, GetPlayableDeck),
    ];

    public DeckInformationParam? GetDefaultDeckParam(int deckid) => GetDefaultDecksParam().Find(deck => deck.GetDeckID() == deckid);

    /// <summary>Brings the views up to date. A view stays with its deck, so that its subscribers see the change.</summary>
    public void UpdateProperty()
    {
        if (DATA.user_decks is not { } decks)
            return;

        var views = deckInfoParams.ToDictionary(view => view.GetDeckID());
        deckInfoParams = [.. decks.OrderBy(deck => deck.deck_id).Select(UpdateOrCreateView)];

        DeckInformationParam UpdateOrCreateView(user_decks deck)
        {
            if (!views.TryGetValue(deck.deck_id, out var view))
                return new(deck, GetPlayableDeck);
            view.Update(deck);
            return view;
        }
    }

    /// <summary>How many decks, finished or not, would lose a card without these copies.</summary>
    public int CountDecksThatNeed(IEnumerable<DestroyCards> copies)
    {
        var spent = copies.ToLookup(card => card.card_id, card => card.card_num);
        return GetDecksParam().Count(deck => GetPlayableDeck(deck.deckparam, card => GetOwnedCount(card) - spent[card].Sum()) is var remaining
            && (remaining.Cards.Length < deck.GetIDS().Count || remaining.SubLeader != deck.GetSubleader()));
    }

    PlayableDeck GetPlayableDeck(user_decks deck) => GetPlayableDeck(deck, GetOwnedCount);

    PlayableDeck GetPlayableDeck(user_decks deck, Func<int, int> owned) => PlayableDeck.Of(deck, owned, Stage.Get<IStaticDataPool>());

    int GetOwnedCount(int cardid) => Stage.RPCCard.GetUserCard(cardid)?.card_num ?? 0;

    /// <summary>Merges in the decks that the last answer has changed.</summary>
    internal void OnUpdateDeck()
    {
        if (DATA.delete_deck_id is not 0 and var deleted)
        {
            DATA.user_decks = [.. (DATA.user_decks ?? []).Where(deck => deck.deck_id != deleted)];
            LocalStore.RemoveNew(NEWID.DECK, deleted);
            LocalStore.SaveNewParams(NEWID.DECK);
        }

        if (DATA.update_deck is { deck_id: not 0 } updated)
        {
            var decks = DATA.user_decks ?? [];
            var at = Array.FindIndex(decks, deck => deck.deck_id == updated.deck_id);
            DATA.user_decks = at < 0 ? [.. decks, updated] : [.. decks[..at], updated, .. decks[(at + 1)..]];
            if (Stage.CommonParams.setdeckname)
            {
                LocalStore.AddNew(NEWID.DECK, updated.deck_id);
                LocalStore.SaveNewParams(NEWID.DECK);
            }
            (Stage.CommonParams.setdeckname, LastDeckId) = (false, updated.deck_id);
        }
        (DATA.update_deck, DATA.delete_deck_id) = (null, 0);
    }
}
