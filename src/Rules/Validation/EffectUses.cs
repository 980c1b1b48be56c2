namespace QaGameLib.BattleCore;

/// <summary>Effects where they are used: what is harmless on one card breaks another.</summary>
static class EffectUses
{
    public static void Check(Examination data)
    {
        foreach (var ability in data.SD.sd_Ability)
        {
            // An ability that no card has yet is looked at as well.
            foreach (var card in data.SD.sd_Card.Where(card => Has(data, card, ability)).DefaultIfEmpty())
                foreach (var link in Links.Of(data, ability))
                    CheckEffects(data, new(link, link, ability, card));
            CheckCardChoice(data, ability);
        }
        foreach (var formation in data.SD.sd_Formation)
            foreach (var card in data.SD.sd_Card.Where(card => card.formation.Contains(formation.ID)).DefaultIfEmpty())
                foreach (var link in Links.Of(data, formation))
                    CheckEffects(data, new(link, link, null, card));
    }

    static bool Has(Examination data, Card card, Ability ability) => card.ability.Any(id =>
        QaAbilityEffects.Chain(data.Master.Ability(id), row => row.ID, row => data.Master.Ability(row.renkan)).Contains(ability));

    static void CheckEffects(Examination data, Use use)
    {
        if (data.Master.Target(use.Effects.Target) is not { } rule)
            return;
        var link = use.Link;
        data.Expect(use.HasCell || !TargetRule.IsAroundUser(rule.target), link,
            $"looks for targets around its card{use.OnCard}, which stands on no cell then");
        data.Expect(use.Ability == null || !TargetRule.IsOnFormation(rule.target), link, $"has the target rule {rule.ID}, which only formations can use");
        foreach (var effect in use.Effects.Effects.Select(data.Master.Effect).OfType<AbilityEffect>())
            if (EffectRules.Find(effect) is { } kind)
                CheckEffect(data, use, rule, effect, kind.Needs);
    }

    static void CheckEffect(Examination data, Use use, AbilityTarget rule, AbilityEffect effect, EffectNeeds needs)
    {
        Expect(EffectNeeds.NoLeader, !CanHitLeader(data, use, rule),
            $"can hit a leader by the target rule {rule.ID}, which would break the battle; take a rule or a soldier filter without leaders");
        Expect(EffectNeeds.Targets, !FindsNobody(use, rule), $"finds no targets by the rule {rule.ID}{use.OnCard}");
        Expect(EffectNeeds.DeckOrTrash, TargetRule.IsInDeckOrTrash(rule.target), $"may only take cards from a deck or the trash, not by the target rule {rule.ID}");
        Expect(EffectNeeds.OnBoard, TargetRule.IsOnBoard(rule.target) && (rule.target != 1 || use.HasCell), $"needs targets on the board, not those of the target rule {rule.ID}");
        Expect(EffectNeeds.Cell, use.HasCell, $"is measured from its card{use.OnCard}, which stands on no cell then");
        Expect(EffectNeeds.Pattern, rule.posID != 0, $"needs a pattern (posID) in the target rule {rule.ID}");
        Expect(EffectNeeds.Room, use.Ability?.trigger != (int)TriggerType.HUKUHEI, "could put a unit on the cell that its own card is about to take");
        Expect(EffectNeeds.NoAttack, use.Ability?.trigger != (int)TriggerType.ATTACK, "renews a unit's attacks whenever it attacks: its turn might never end");
        Expect(EffectNeeds.Defector, use.Card?.attribute != Soldier.Leader, $"would take the leader{use.OnCard} to the other side");
        switch (effect.effect)
        {
            case EffectRules.Summon when rule.posID != 0:
                ExpectAlways(use.HasCell, $"puts units around its card{use.OnCard}, which stands on no cell then");
                break;
            case EffectRules.Duel:
                ExpectAlways(use.Card == null || !Soldier.IsTreasure(use.Card.attribute), $"lets a treasure fight a duel{use.OnCard}");
                break;
            case EffectRules.Defect:
                ExpectAlways(use.Ability != null, "belongs to an ability, not to a formation");
                ExpectAlways(use.Effects.Effects.Length == 1, "changes the target rule of its link: no other effect can be part of that");
                break;
            case EffectRules.ChooseCards:
                ExpectAlways(use.Ability != null, "belongs to an ability, not to a formation");
                break;
            case EffectRules.LayAtChoice:
                ExpectAlways(use.Ability == null || TargetRule.IsOnChosenCells(rule.target), "lays something at a chosen cell, but the player is not asked for one");
                break;
        }

        void Expect(EffectNeeds need, bool holds, string otherwise) => ExpectAlways(!needs.HasFlag(need) || holds, otherwise);

        void ExpectAlways(bool holds, string otherwise) =>
            data.Expect(holds, use.Link, $"has the effect {effect.ID} (kind {effect.effect}), which {otherwise}");
    }

    static bool CanHitLeader(Examination data, Use use, AbilityTarget rule)
    {
        var reaches = TargetRule.CanReachLeader(rule.target) || rule.target == 1 && use.Card?.attribute == Soldier.Leader;
        return reaches && (rule.stype < 1 || data.Master.IsInSoldierFilter(rule.stype, Soldier.Leader));
    }

    // Treasures are never selected, not even by themselves.
    static bool FindsNobody(Use use, AbilityTarget rule) =>
        rule.target is 201 or 211 || rule.target == 1 && use.Card != null && Soldier.IsTreasure(use.Card.attribute);

    /// <summary>The answer of the player ends the choice, and nothing else may happen around it.</summary>
    static void CheckCardChoice(Examination data, Ability ability)
    {
        if (!ability.effects.Any(id => data.Master.Effect(id)?.effect == EffectRules.ChooseCards))
            return;
        data.Expect(ability.effects is [var effect] && effect == ability.ID, ability, "lets the player choose cards: it must have this one effect, with the same ID as its own");
        data.Expect(ability is { trigger: (int)TriggerType.CAME_ON, per: 10000, awake: null, seal: [], renkan: 0 } && ability.next == ability.ID, ability,
            "lets the player choose cards: it needs the trigger 101 and the chance 10000, and no condition, seal, replacement or further link");
        foreach (var card in data.SD.sd_Card.Where(card => card.ability.Contains(ability.ID)))
            data.Expect(card.ability.Count(id => id != 0) == 1 && card.sub_general == 0, card,
                $"lets the player choose cards by its ability {ability.ID}: it must have no other ability and be no sub-leader");
    }

    /// <summary>One link of an ability or a formation, and the card that has it.</summary>
    sealed record Use(IStaticData Link, IEffects Effects, Ability? Ability, Card? Card)
    {
        public bool HasCell => Ability?.trigger != (int)TriggerType.HUKUHEI && (Card == null || !Soldier.IsTreasure(Card.attribute));

        public string OnCard => Card == null ? "" : $" on the card {Card.ID} ({Card.name})";
    }
}
