using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The deck that is being built. The player's own record stays as it is until the deck is saved.</summary>
sealed class EditedDeck
{
    /// <summary>While it is being built.</summary>
    public const int MostCards = 40, MostTreasures = 4;

    readonly Stage stage;
    readonly user_decks record;
    int subLeader;

    /// <summary>Copies that the player doesn't own any more, or that his deck may not hold any more, are left out.</summary>
    public EditedDeck(Stage stage, user_decks record)
    {
        (this.stage, this.record) = (stage, record);
        foreach (var id in record.deck_card_ids.Where(id => id != 0))
            Add(id);
        Sort();
        var sub = record.adjutant_general_card_ids.FirstOrDefault();
        subLeader = stage.Data.Card.GetCardData(sub) is { sub_general: not 0 } && Most(sub) > UseCount(sub) ? sub : 0;
        IsChanged = record.deck_id == 0;
    }

    /// <summary>One entry for each kind, in the order of all card lists. Its number is that of the copies.</summary>
    public List<CardParam> Cards { get; } = [];

    public int Leader => record.general_card_id;

    /// <summary>0 for none.</summary>
    public int SubLeader
    {
        get => subLeader;
        set => (subLeader, IsChanged) = (value, true);
    }

    /// <summary>Whether there is something to lose.</summary>
    public bool IsChanged
    {
        get => field && (!IsNew || Cards.Count > 0 || subLeader != 0);
        set;
    }

    public string Name { get => record.deck_name; set => record.deck_name = value; }

    /// <summary>It has no place in the deck box yet.</summary>
    public bool IsNew => record.deck_id == 0;

    /// <summary>Without the sub-leader.</summary>
    public int Count => Cards.Sum(card => card.number.Value);

    public int Treasures => Cards.Where(card => card.carddata?.attribute == Soldier.Treasure).Sum(card => card.number.Value);

    public List<int> IDs => [.. Cards.SelectMany(card => Enumerable.Repeat(card.ID, card.number.Value))];

    /// <summary>Copies that are in use, as the sub-leader as well.</summary>
    public int UseCount(int cardid) => (Cards.Find(card => card.ID == cardid)?.number.Value ?? 0) + (cardid == subLeader ? 1 : 0);

    /// <summary>Puts a copy in, if there may be one more.</summary>
    public CardParam? Add(int cardid)
    {
        if (UseCount(cardid) >= Most(cardid))
            return null;
        IsChanged = true;
        if (Cards.Find(card => card.ID == cardid) is not { } entry)
        {
            Cards.Add(entry = new(stage, cardid));
            Sort();
        }
        entry.number.Value++;
        return entry;
    }

    /// <summary>Takes a copy out.</summary>
    /// <returns>What is left of the card.</returns>
    public CardParam? Remove(int cardid)
    {
        if (Cards.Find(card => card.ID == cardid) is not { } entry)
            return null;
        IsChanged = true;
        entry.number.Value--;
        if (entry.number.Value > 0)
            return entry;
        Cards.Remove(entry);
        return null;
    }

    public int IndexOf(int cardid) => Math.Max(0, Cards.FindIndex(card => card.ID == cardid));

    /// <summary>To be saved, or built anew by the server.</summary>
    public user_decks ToRecord() => new()
    {
        deck_id = record.deck_id, deck_name = record.deck_name, general_card_id = record.general_card_id, sleeve = record.sleeve,
        adjutant_general_card_ids = [subLeader], deck_card_ids = [.. IDs],
    };

    int Most(int cardid) => Math.Min(stage.Data.Card.GetCardData(cardid)?.deck_limit ?? 0, stage.RPCCard.GetUserCard(cardid)?.card_num ?? 0);

    void Sort() => Cards.Sort(FilterSettings.CompareCard);
}
