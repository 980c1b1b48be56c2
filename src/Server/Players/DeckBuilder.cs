using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>Builds a deck from a player's cards: the best ones of the leader's clans, with enough cheap ones among them.</summary>
static class DeckBuilder
{
    /// <summary>The number of cards for each cost in a full deck; the last entry is for 6 and more.</summary>
    static readonly int[] curve = [2, 5, 7, 6, 4, 3, 3];

    public static user_decks Build(int leader, Player player, DATAPOOL data)
    {
        if (data.FindCard(leader) is not { attribute: SoldierKind.Leader } || player.Cards.Count(leader) == 0)
            throw new Refusal(ErrorCode.Deck);

        var best = GetCandidates(leader, player, data);
        var subLeader = best.Find(card => card.sub_general != 0);
        if (subLeader is not null)
            best.Remove(subLeader);

        List<Card> fitting = [], others = [];
        var slots = curve.ToArray();
        foreach (var card in best)
            (slots[Math.Min(card.cost, slots.Length - 1)]-- > 0 ? fitting : others).Add(card);

        return new user_decks
        {
            general_card_id = leader,
            adjutant_general_card_ids = [subLeader?.ID ?? 0],
            deck_card_ids = [.. fitting.Concat(others).Take(PlayableDeck.Size).OrderBy(card => card.cost).ThenBy(card => card.ID).Select(card => card.ID)],
        };
    }

    /// <summary>Every copy that may go into the deck, the best first.</summary>
    static List<Card> GetCandidates(int leader, Player player, DATAPOOL data)
    {
        var clans = data.sd_Clan.Where(clan => clan.leaderid.Contains(leader)).Select(clan => clan.ID).Append(0).ToHashSet();
        var copies =
            from owned in player.Cards.Owned
            let card = data.FindCard(owned.card_id)
            where card is not null && card.attribute != SoldierKind.Leader && clans.Contains(card.belonging)
            orderby card.ev descending, card.rarity descending, card.ID
            from copy in Enumerable.Repeat(card, Math.Min(owned.card_num, card.deck_limit))
            select copy;

        var treasures = 0;
        return [.. copies.Where(card => card.attribute != SoldierKind.Treasure || ++treasures <= DeckRules.MaxTreasures)];
    }
}
