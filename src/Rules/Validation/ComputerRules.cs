namespace QaGameLib.BattleCore;

/// <summary>Checks the computer's weights, and that it can play its cards.</summary>
static class ComputerRules
{
    const int FreeBattle = 1, OwnHealthAtLeast = 1;

    public static void Check(ValidationContext data)
    {
        foreach (var pattern in data.SD.sd_AIPattern)
            CheckPattern(data, pattern);
        foreach (var deck in data.SD.sd_EnemyDeck)
        {
            data.ExpectRow(data.SD.sd_AIPattern.FirstOrDefault(pattern => pattern.ID == deck.pattern_id), deck, "AIPattern", deck.pattern_id);
            data.Expect(deck.type != FreeBattle || deck.difficulty is >= 1 and <= 3, deck, $"has difficulty {deck.difficulty}; it must be 1 to 3");
            foreach (var card in deck.deck.Concat(deck.adjutant_general_card_ids).Append(deck.general_card_id).Distinct().Select(data.Master.Card).OfType<Card>())
                CheckCard(data, deck, card);
        }
    }

    static void CheckPattern(ValidationContext data, AIPattern pattern)
    {
        data.Expect(pattern.ID is >= 1 and <= short.MaxValue, pattern, $"needs an ID from 1 to {short.MaxValue}");
        data.Expect(pattern.rule.LastOrDefault() is { type: OwnHealthAtLeast, value: <= 0 }, pattern,
            "needs a last rule that always holds: type 1 with value 0");
        foreach (var rule in pattern.rule)
        {
            data.Expect(rule.type is >= 1 and <= 6, pattern, $"has a rule of type {rule.type}; it must be 1 to 6");
            foreach (var type in SoldierKind.UnitTypes.Append(SoldierKind.Treasure))
                data.Expect(data.SD.sd_AIConfigHand.Any(row => row.group == rule.hand && row.attribute == type), pattern,
                    $"needs a row of AIConfigHand with group {rule.hand} and attribute {type}");
            foreach (var type in SoldierKind.UnitTypes.Append(SoldierKind.Leader))
                data.Expect(HasBoardWeights(rule.board, type), pattern, $"needs a row of AIConfigboard with group {rule.board} and attribute {type}");
            // For formations, the computer uses the leader's row in the group for the hand.
            data.Expect(HasBoardWeights(rule.hand, SoldierKind.Leader), pattern, $"needs a row of AIConfigboard with group {rule.hand} and attribute {SoldierKind.Leader}");
        }

        bool HasBoardWeights(int group, int type) => data.SD.sd_AIConfigboard.Any(row => row.group == group && row.attribute == type);
    }

    /// <summary>The computer can't choose cells or cards, and always chooses the first unit offered.</summary>
    static void CheckCard(ValidationContext data, EnemyDeck deck, Card card)
    {
        foreach (var link in card.ability.Select(data.Master.Ability).OfType<Ability>().SelectMany(ability => RecordChain.Of(data, ability)))
        {
            var rule = data.Master.Target(link.target_id)?.target ?? 0;
            data.Expect(!TargetRule.IsChosen(rule) || rule is TargetRule.ChosenEnemyUnit or TargetRule.ChosenOwnUnit, deck,
                $"holds card {card.ID} ({card.name}), whose ability {link.ID} asks for cells or for units of both sides; the computer cannot answer");
            data.Expect(!link.effects.Select(data.Master.Effect).Any(effect => effect?.effect == EffectRules.ChooseCards), deck,
                $"holds card {card.ID} ({card.name}), whose ability {link.ID} asks the player to choose cards; the computer cannot answer");
        }
    }
}
