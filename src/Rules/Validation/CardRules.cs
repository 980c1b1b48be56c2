namespace QaGameLib.BattleCore;

/// <summary>Checks the records of the cards themselves.</summary>
static class CardRules
{
    const int DeckSize = 30;

    public static void Check(ValidationContext data)
    {
        foreach (var card in data.SD.sd_Card)
            CheckCard(data, card);
        CheckTreasureLevels(data);
        foreach (var leader in data.SD.sd_Leader)
            data.Expect(leader.ID == leader.card_id, leader, $"needs the ID of its card, {leader.card_id}");
        foreach (var clan in data.SD.sd_Clan)
        {
            foreach (var id in clan.leaderid)
            {
                data.Expect(data.Master.Card(id)?.attribute == SoldierKind.Leader, clan, $"names {id} as a leader, which is not a leader card");
                CheckCardPool(data, clan, id);
            }
        }
    }

    static void CheckCard(ValidationContext data, Card card)
    {
        var isLeader = card.attribute == SoldierKind.Leader;
        data.Expect(isLeader || card.attribute == SoldierKind.Treasure || SoldierKind.UnitTypes.Contains(card.attribute), card,
            $"has attribute {card.attribute}; it must be 1, {string.Join(", ", SoldierKind.UnitTypes)} or {SoldierKind.Treasure}");
        data.Expect(card.rarity is >= 1 and <= 4, card, $"has rarity {card.rarity}; it must be 1 to 4");
        data.Expect(card.sub_general is 0 or 1, card, $"has sub_general {card.sub_general}; it must be 0 or 1");
        data.Expect(SoldierKind.IsTreasure(card.attribute) || card.hp >= 1, card, "has no health: it would die at once");
        data.Expect(card.atk >= 0 && card.cost >= 0, card, "has a negative attack or cost");
        if (card.belonging != 0)
            data.ExpectRow(data.SD.sd_Clan.FirstOrDefault(row => row.ID == card.belonging), card, "Clan", card.belonging);
        data.ExpectRow(data.SD.sd_CardMessage.FirstOrDefault(row => row.ID == card.line), card, "CardMessage", card.line);
        if (!SoldierKind.IsTreasure(card.attribute))
            foreach (var model in new[] { card.bushou_id, card.zouhyou_id })
                data.ExpectRow(data.SD.sd_Model.FirstOrDefault(row => row.ID == model), card, "Model", model);
        foreach (var id in card.ability.Where(id => id != 0))
            data.ExpectRow(data.Master.Ability(id), card, "Ability", id);
        foreach (var id in card.formation.Where(id => id != 0))
            data.ExpectRow(data.Master.Formation(id), card, "Formation", id);
        data.Expect(card.ability.Select(data.Master.Ability).Count(ability => ability != null && RecordChain.AsksForTargets(data, ability)) <= 1, card,
            "has two abilities that ask the player for targets; the screens can only ask for one");
    }

    // All levels of a treasure belong to the same group.
    static void CheckTreasureLevels(ValidationContext data)
    {
        foreach (var group in data.SD.sd_Card.Where(card => card.attribute == SoldierKind.Treasure && card.same_unit != 0).GroupBy(card => card.same_unit))
        {
            foreach (var card in group)
                data.Expect(card.houmotsu_lv is >= 1 and <= 3, card, $"has treasure level {card.houmotsu_lv}; it must be 1 to 3");
            data.Expect(group.DistinctBy(card => card.houmotsu_lv).Count() == group.Count(), group.First(),
                $"shares group {group.Key} with a treasure of the same level");
        }
    }

    /// <summary>Every leader must have enough cards for players to build a deck.</summary>
    static void CheckCardPool(ValidationContext data, Clan clan, int leader)
    {
        var usable = data.SD.sd_Card.Where(card => card.attribute != SoldierKind.Leader && !card.IsForeign(leader, data)).ToArray();
        data.Expect(usable.Sum(card => card.deck_limit) >= DeckSize, clan, $"offers its leader {leader} fewer than {DeckSize} cards");
        data.Expect(usable.Any(card => card.sub_general == 1), clan, $"offers its leader {leader} no sub-leader");
    }
}
