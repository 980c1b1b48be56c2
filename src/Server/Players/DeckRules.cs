using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>Checks decks before they are saved. An unfinished deck with fewer than 30 cards can be saved, but not played.</summary>
static class DeckRules
{
    public const int MaxTreasures = 4;

    const int MaxCards = 40;
    const int MaxNameLength = 24;

    /// <exception cref="Refusal">The deck breaks a rule, or contains something that the player does not own.</exception>
    public static void Check(user_decks deck, Player player, DATAPOOL data)
    {
        CheckName(deck.deck_name);
        if (data.FindCard(deck.general_card_id) is not { attribute: SoldierKind.Leader } leader || player.Cards.Count(leader.ID) == 0)
            throw new Refusal(ErrorCode.Deck, message: "The leader is not the player's.");
        CheckSleeve(deck.sleeve, player);

        var subLeaders = deck.adjutant_general_card_ids.Where(id => id != 0);
        if (deck.adjutant_general_card_ids.Length > 1 || subLeaders.Any(id => data.FindCard(id) is not { sub_general: not 0 }))
            throw new Refusal(ErrorCode.Deck, message: "This card is not a sub-leader.");

        if (deck.deck_card_ids.Length > MaxCards || deck.deck_card_ids.Count(id => data.FindCard(id)?.attribute == SoldierKind.Treasure) > MaxTreasures)
            throw new Refusal(ErrorCode.Deck, message: "There are too many cards.");
        foreach (var copies in deck.deck_card_ids.Concat(subLeaders).CountBy(id => id))
        {
            if (data.FindCard(copies.Key) is not { } card || card.attribute == SoldierKind.Leader || copies.Value > Math.Min(card.deck_limit, player.Cards.Count(card.ID)))
                throw new Refusal(ErrorCode.Deck, message: $"There are {copies.Value} copies of card {copies.Key}.");
        }
    }

    public static void CheckSleeve(int sleeve, Player player)
    {
        if (!player.Sleeves.Contains(sleeve))
            throw new Refusal(ErrorCode.Item);
    }

    public static void CheckName(string name)
    {
        if (string.IsNullOrWhiteSpace(name) || name.Length > MaxNameLength || name.Any(char.IsControl))
            throw new Refusal(ErrorCode.DeckName);
    }
}
