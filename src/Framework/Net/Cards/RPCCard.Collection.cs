using QaGameLib.BattleCore;

namespace Morvesk;

// The list of owned cards that all card screens share, so that a change on one shows on the others.
public sealed partial class RPCCard
{

    List<CardParam> cardList = [];

    // The data from which the list was made. A login begins with new answers, perhaps another player's, and new master data may come at any time.
    (DATAPOOL? Answers, DATAPOOL? Master) source;

    bool IsListCurrent => source == (DATA, SD);

    /// <summary>Built from the server's answers on first use; later answers are merged in.</summary>
    List<CardParam> Cards
    {
        get
        {
            if (IsListCurrent)
                return cardList;
            if (DATA.user_cards is not { } records)
                return [];

            var owned = records.ToLookup(record => record.card_id);
            cardList = [.. SD.sd_Card.Where(card => owned.Contains(card.ID)).Select(card => new CardParam(Stage, owned[card.ID].First()))];
            source = (DATA, SD);
            return cardList;
        }
    }

    public List<CardParam> GetCardListAll() => [.. Cards];

    public List<CardParam> GetCardList() => Cards.FindAll(card => card.carddata!.attribute != SoldierKind.Leader);

    /// <summary>Cards that can be given up for points.</summary>
    public List<CardParam> GetCardListDestroy() =>
        Cards.FindAll(card => card.carddata is { attribute: not (SoldierKind.Leader or SoldierKind.Treasure), pack: not 0 });

    public List<CardParam> GetCardListMix() => Cards.FindAll(card => card.carddata!.attribute == SoldierKind.Treasure);

    public int GetListNum() => Cards.Count;

    /// <summary>Every card that the card book shows, owned or not.</summary>
    public List<CardParam> GetBookList() =>
        [.. SD.sd_Card.Where(card => card.illust_id != 0).Select(card => new CardParam(Stage, card.ID) { number = { Value = 1 } })];

    /// <summary>Null for the id 0; an entry without copies for a card that the player does not own.</summary>
    public CardParam? GetCardParam(int cardallid) =>
        cardallid == 0 ? null : Cards.Find(card => card.ID == cardallid) ?? new CardParam(Stage, cardallid);

    public user_cards? GetUserCard(int cardallid) => DATA.user_cards?.FirstOrDefault(record => record.card_id == cardallid);

    /// <summary>The cards that can be used up to raise a treasure.</summary>
    /// <param name="baseid">The treasure. Of its own copies one must remain.</param>
    /// <param name="sameid">The group to which it belongs.</param>
    public List<CardParam> GetHoumotsuList(int baseid, int sameid, int maxlevel) => Cards.FindAll(card =>
        card.carddata!.same_unit == sameid && card.carddata.houmotsu_lv <= maxlevel && card.number.Value > (card.ID == baseid ? 1 : 0));

    /// <summary>Id of the card that a treasure becomes when it is raised; 0 at the highest level.</summary>
    public int GetMixCardID(int baseid) => Data.Card.GetCardData(baseid) is not { } card ? 0 :
        Array.Find(SD.sd_Card, other => other.same_unit == card.same_unit && other.houmotsu_lv == card.houmotsu_lv + 1)?.ID ?? 0;

    public int GetSellPrice(int rarity) => Data.Card.GetRarityData(rarity)?.sell_price ?? 0;

    public card_surplus_sell[] GetDestroyPoint() => DATA.card_surplus_sell ?? [];

    /// <summary>Whether the player has unprotected copies beyond what a deck can hold.</summary>
    public bool CheckTotalDestroyPoint() => Cards.Exists(card => card.bookmark.Value == 0
        && card.carddata is { attribute: not (SoldierKind.Leader or SoldierKind.Treasure) } data && card.number.Value > data.deck_limit);

    /// <summary>Merges in the cards that the last answer has changed.</summary>
    internal void OnUpdateCard()
    {
        if (DATA.update_user_card is not { } changed)
            return;
        DATA.update_user_card = null;

        // The list must exist before the merge: otherwise it would already contain the new cards, and none would get its mark.
        var known = Cards.ToDictionary(card => card.ID);
        if (DATA.user_cards is { } owned)
        {
            var latest = changed.GroupBy(record => record.card_id).ToDictionary(records => records.Key, records => records.Last());
            DATA.user_cards = [.. owned.Select(record => latest.Remove(record.card_id, out var newer) ? newer : record), .. latest.Values];
        }

        var newIds = new HashSet<int>();
        foreach (var record in changed)
        {
            if (known.TryGetValue(record.card_id, out var card))
            {
                // To a player who had it before, another copy is nothing new.
                if (record.card_num > card.number.Value && !newIds.Contains(record.card_id))
                {
                    LocalStore.RemoveNew(NEWID.CARD, record.card_id);
                    card.isnew.Value = false;
                }
                card.bookmark.Value = record.protection;
                card.number.Value = record.card_num;
            }
            else if (IsListCurrent && Data.Card.GetCardData(record.card_id) is not null)
            {
                LocalStore.AddNew(NEWID.CARD, record.card_id);
                known[record.card_id] = card = new(Stage, record);
                cardList.Add(card);
                newIds.Add(record.card_id);
            }
        }
        LocalStore.SaveNewParams(NEWID.CARD);
    }
}
