using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The deck in the editor. The player's own record doesn't change until the deck is saved.</summary>
sealed class EditedDeck
{
    /// <summary>Limits in the editor.</summary>
    public const int MaxCards = 40, MaxTreasures = 4;

    readonly Stage stage;
    readonly user_decks record;
    int subLeader;

    /// <summary>Leaves out copies that the player no longer owns or the deck may no longer contain.</summary>
    public EditedDeck(Stage stage, user_decks record)
    {
        (this.stage, this.record) = (stage, record);
        foreach (var id in record.deck_card_ids.Where(id => id != 0))
            Add(id);
        Sort();
        var sub = record.adjutant_general_card_ids.FirstOrDefault();
        subLeader = stage.Data.Card.GetCardData(sub) is { sub_general: not 0 } && GetMaxCopies(sub) > UseCount(sub) ? sub : 0;
        IsChanged = record.deck_id == 0;
    }

    /// <summary>One entry per card, with its number of copies, in the order of all card lists.</summary>
    public List<CardParam> DistinctCards { get; } = [];

    public int Leader => record.general_card_id;

    /// <summary>0 for none.</summary>
    public int SubLeader
    {
        get => subLeader;
        set => (subLeader, IsChanged) = (value, true);
    }

    /// <summary>Whether leaving the editor would lose changes.</summary>
    public bool IsChanged
    {
        get => field && (!IsNew || DistinctCards.Count > 0 || subLeader != 0);
        set;
    }

    public string Name { get => record.deck_name; set => record.deck_name = value; }

    /// <summary>Whether the deck has never been saved.</summary>
    public bool IsNew => record.deck_id == 0;

    /// <summary>Excludes the sub-leader.</summary>
    public int Count => DistinctCards.Sum(card => card.number.Value);

    public int TreasureCount => DistinctCards.Where(card => card.carddata?.attribute == SoldierKind.Treasure).Sum(card => card.number.Value);

    public List<int> IDs => [.. DistinctCards.SelectMany(card => Enumerable.Repeat(card.ID, card.number.Value))];

    /// <summary>Copies that are in use, including the sub-leader.</summary>
    public int UseCount(int cardid) => (DistinctCards.Find(card => card.ID == cardid)?.number.Value ?? 0) + (cardid == subLeader ? 1 : 0);

    /// <summary>Adds a copy, unless that would be too many.</summary>
    public CardParam? Add(int cardid)
    {
        if (UseCount(cardid) >= GetMaxCopies(cardid))
            return null;
        IsChanged = true;
        if (DistinctCards.Find(card => card.ID == cardid) is not { } entry)
        {
            DistinctCards.Add(entry = new(stage, cardid));
            Sort();
        }
        entry.number.Value++;
        return entry;
    }

    /// <returns>The remaining copies, or null.</returns>
    public CardParam? RemoveCopy(int cardid)
    {
        if (DistinctCards.Find(card => card.ID == cardid) is not { } entry)
            return null;
        IsChanged = true;
        entry.number.Value--;
        if (entry.number.Value > 0)
            return entry;
        DistinctCards.Remove(entry);
        return null;
    }

    public int IndexOf(int cardid) => DistinctCards.FindIndex(card => card.ID == cardid);

    /// <summary>A new record with the edited cards, ready to be saved.</summary>
    public user_decks ToRecord() => new()
    {
        deck_id = record.deck_id, deck_name = record.deck_name, general_card_id = record.general_card_id, sleeve = record.sleeve,
        adjutant_general_card_ids = [subLeader], deck_card_ids = [.. IDs],
    };

    int GetMaxCopies(int cardid) => Math.Min(stage.Data.Card.GetCardData(cardid)?.deck_limit ?? 0, stage.RPCCard.GetUserCard(cardid)?.card_num ?? 0);

    void Sort() => DistinctCards.Sort(FilterSettings.CompareCard);
}
