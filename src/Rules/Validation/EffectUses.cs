namespace QaGameLib.BattleCore;

/// <summary>Checks effects on the cards that use them: what works on one can break another.</summary>
static class EffectUses
{
    public static void Check(ValidationContext data)
    {
        foreach (var ability in data.SD.sd_Ability)
        {
            // Abilities that no card uses yet are checked too.
            foreach (var card in data.SD.sd_Card.Where(card => HasAbility(data, card, ability)).DefaultIfEmpty())
                foreach (var link in RecordChain.Of(data, ability))
                    CheckEffects(data, new(link, link, ability, card));
            CheckCardChoice(data, ability);
        }
        foreach (var formation in data.SD.sd_Formation)
            foreach (var card in data.SD.sd_Card.Where(card => card.formation.Contains(formation.ID)).DefaultIfEmpty())
                foreach (var link in RecordChain.Of(data, formation))
                    CheckEffects(data, new(link, link, null, card));
    }

    static bool HasAbility(ValidationContext data, Card card, Ability ability) => card.ability.Any(id =>
        QaAbilityEffects.FollowChain(data.Master.Ability(id), row => row.ID, row => data.Master.Ability(row.renkan)).Contains(ability));

    static void CheckEffects(ValidationContext data, EffectUse use)
    {
        if (data.Master.Target(use.Effects.Target) is not { } rule)
            return;
        var link = use.Link;
        data.Expect(use.HasCell || !TargetRule.IsAroundUser(rule.target), link,
            $"looks for targets around {use.CardText}, which has no cell then");
        data.Expect(use.Ability == null || !TargetRule.IsOnFormation(rule.target), link, $"has target rule {rule.ID}, which only formations can use");
        foreach (var effect in use.Effects.Effects.Select(data.Master.Effect).OfType<AbilityEffect>())
            if (EffectRules.Find(effect) is { } requirements)
                CheckEffect(data, use, rule, effect, requirements.Needs);
    }

    static void CheckEffect(ValidationContext data, EffectUse use, AbilityTarget rule, AbilityEffect effect, EffectNeeds needs)
    {
        Expect(EffectNeeds.NoLeaderTarget, !CanHitLeader(data, use, rule),
            $"can hit a leader with target rule {rule.ID}, which would break the battle; use a rule or a soldier filter without leaders");
        Expect(EffectNeeds.Targets, !HasNoTargets(use, rule), $"finds no targets for {use.CardText} with target rule {rule.ID}");
        Expect(EffectNeeds.TargetsInDeckOrTrash, TargetRule.IsInDeckOrTrash(rule.target), $"needs targets in a deck or the trash, not those of target rule {rule.ID}");
        Expect(EffectNeeds.TargetsOnBoard, TargetRule.IsOnBoard(rule.target) && (rule.target != 1 || use.HasCell), $"needs targets on the board, not those of target rule {rule.ID}");
        Expect(EffectNeeds.UserCell, use.HasCell, $"is measured from {use.CardText}, which has no cell then");
        Expect(EffectNeeds.Pattern, rule.posID != 0, $"needs a pattern (posID) in target rule {rule.ID}");
        Expect(EffectNeeds.NoTriggerBeforeArrival, use.Ability?.trigger != (int)TriggerType.HUKUHEI, "could put a unit on the cell that its own card is about to take");
        Expect(EffectNeeds.NoAttackTrigger, use.Ability?.trigger != (int)TriggerType.ATTACK, "renews a unit's attacks whenever it attacks: its turn might never end");
        Expect(EffectNeeds.NonLeaderUser, use.Card?.attribute != SoldierKind.Leader, $"would take {use.CardText}, a leader, to the other side");
        switch (effect.effect)
        {
            case EffectRules.Summon when rule.posID != 0:
                ExpectAlways(use.HasCell, $"puts units around {use.CardText}, which has no cell then");
                break;
            case EffectRules.DuelWithHandCard:
                ExpectAlways(use.Card == null || !SoldierKind.IsTreasure(use.Card.attribute), $"makes {use.CardText}, a treasure, fight a duel");
                break;
            case EffectRules.Defect:
                ExpectAlways(use.Ability != null, "belongs to an ability, not to a formation");
                ExpectAlways(use.Effects.Effects.Length == 1, "changes the target rule of its link: no other effect can be part of that");
                break;
            case EffectRules.ChooseCards:
                ExpectAlways(use.Ability != null, "belongs to an ability, not to a formation");
                break;
            case EffectRules.PlaceGroundAroundChosenCell:
                ExpectAlways(use.Ability == null || TargetRule.IsAroundChosenCells(rule.target), "lays something on a chosen cell, but the player is not asked for one");
                break;
        }

        void Expect(EffectNeeds need, bool condition, string message) => ExpectAlways(!needs.HasFlag(need) || condition, message);

        void ExpectAlways(bool condition, string message) =>
            data.Expect(condition, use.Link, $"has effect {effect.ID} (kind {effect.effect}), which {message}");
    }

    static bool CanHitLeader(ValidationContext data, EffectUse use, AbilityTarget rule)
    {
        var canReach = TargetRule.CanReachLeader(rule.target) || rule.target == 1 && use.Card?.attribute == SoldierKind.Leader;
        return canReach && (rule.stype < 1 || data.Master.IsInSoldierFilter(rule.stype, SoldierKind.Leader));
    }

    // Treasures are never targets, not even of their own abilities.
    static bool HasNoTargets(EffectUse use, AbilityTarget rule) =>
        rule.target is 201 or 211 || rule.target == 1 && use.Card != null && SoldierKind.IsTreasure(use.Card.attribute);

    /// <summary>The player's answer completes the ability, so nothing else can be part of it.</summary>
    static void CheckCardChoice(ValidationContext data, Ability ability)
    {
        if (!ability.effects.Any(id => data.Master.Effect(id)?.effect == EffectRules.ChooseCards))
            return;
        data.Expect(ability.effects is [var effect] && effect == ability.ID, ability, "lets the player choose cards: it must have only one effect, with the same ID as its own");
        data.Expect(ability is { trigger: (int)TriggerType.CAME_ON, per: 10000, awake: null, seal: [], renkan: 0 } && ability.next == ability.ID, ability,
            "lets the player choose cards: it needs trigger 101, a chance of 10000, and no condition, seal, replacement or further link");
        foreach (var card in data.SD.sd_Card.Where(card => card.ability.Contains(ability.ID)))
            data.Expect(card.ability.Count(id => id != 0) == 1 && card.sub_general == 0, card,
                $"lets the player choose cards with its ability {ability.ID}: it must have no other ability and must not be a sub-leader");
    }

    /// <summary>One link of an ability or formation, with the card that uses it.</summary>
    sealed record EffectUse(IStaticData Link, IEffects Effects, Ability? Ability, Card? Card)
    {
        public bool HasCell => Ability?.trigger != (int)TriggerType.HUKUHEI && (Card == null || !SoldierKind.IsTreasure(Card.attribute));

        public string CardText => Card == null ? "its card" : $"card {Card.ID} ({Card.name})";
    }
}
