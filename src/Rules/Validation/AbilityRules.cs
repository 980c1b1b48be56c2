namespace QaGameLib.BattleCore;

/// <summary>Checks everything about abilities except their effects.</summary>
static class AbilityRules
{
    const int MaxChance = 10000;

    // The events that trigger abilities of cards.
    static readonly TriggerType[] Triggers = [.. Enum.GetValues<TriggerType>().Except([TriggerType.ALL, TriggerType.GAME_START, TriggerType.CREATE])];

    public static void Check(ValidationContext data)
    {
        var laterLinks = data.SD.sd_Ability.Where(ability => ability.next != ability.ID).Select(ability => ability.next).ToHashSet();
        laterLinks.ExceptWith(data.SD.sd_Card.SelectMany(card => card.ability));
        laterLinks.ExceptWith(data.SD.sd_Ability.Select(ability => ability.renkan));
        foreach (var ability in data.SD.sd_Ability)
        {
            CheckLink(data, ability);
            if (!laterLinks.Contains(ability.ID))
                CheckFirstLink(data, ability);
            CheckReplacement(data, ability);
            var chain = RecordChain.Of(data, ability);
            RecordChain.CheckLastLinkNamesItself(data, chain, link => link.ID, link => link.next);
            CheckChoice(data, chain);
            foreach (var link in chain.Skip(1).Where(link => laterLinks.Contains(link.ID)))
                data.Expect(link is { awake: null, seal: [], is_awake: 0 }, link,
                    $"has a condition, seals or an awakening that are never looked at: only those of the first link, {ability.ID}, count");
        }
    }

    static void CheckLink(ValidationContext data, Ability ability)
    {
        data.ExpectRow(data.SD.sd_AbilityList.FirstOrDefault(row => row.ID == ability.detail_id), ability, "AbilityList", ability.detail_id);
        data.ExpectRow(data.Master.Target(ability.target_id), ability, "AbilityTarget", ability.target_id);
        data.Expect(ability.effects.Length > 0, ability, "has no effects");
        foreach (var id in ability.effects)
            data.ExpectRow(data.Master.Effect(id), ability, "AbilityEffect", id);
        foreach (var id in ability.seal)
            data.ExpectRow(data.Master.State(id), ability, "AbilityContents", id);
    }

    static void CheckFirstLink(ValidationContext data, Ability ability)
    {
        data.Expect(Triggers.Contains((TriggerType)ability.trigger), ability, $"has trigger {ability.trigger}, which never sets off an ability");
        data.Expect(ability.per is >= 1 and <= MaxChance, ability, $"has a chance of {ability.per}; it must be 1 to {MaxChance}, which means always");
        if (ability.awake is { } awake)
            ConditionRules.Check(data, ability, awake);
    }

    static void CheckReplacement(ValidationContext data, Ability ability)
    {
        if (ability.renkan == 0)
            return;
        var replacement = data.Master.Ability(ability.renkan);
        data.ExpectRow(replacement, ability, "Ability", ability.renkan);
        data.Expect(replacement == null || replacement.trigger == ability.trigger, ability,
            $"is replaced by {ability.renkan}, which has a different trigger and so would never fire in its place");
        var renkanChain = QaAbilityEffects.FollowChain(ability, row => row.ID, row => data.Master.Ability(row.renkan)).ToArray();
        data.Expect(data.Master.Ability(renkanChain[^1].renkan) == null, ability, "is replaced (renkan) in a circle");
    }

    /// <summary>Only the first link can ask for targets, and only when the card is played.</summary>
    static void CheckChoice(ValidationContext data, Ability[] chain)
    {
        if (!RecordChain.AsksForTargets(data, chain[0]) || data.Master.Target(chain[0].target_id) is not { } targetRule)
            return;
        data.Expect(TargetRule.IsChosen(targetRule.target), chain[0], "asks for targets in a later link; only the first link can ask");
        data.Expect(targetRule.opt_num >= 1, chain[0], $"asks for targets, but its AbilityTarget {targetRule.ID} allows none (opt_num)");
        data.Expect(chain[0].trigger == (int)TriggerType.CAME_ON, chain[0],
            $"asks for targets, which the player can only name for trigger {(int)TriggerType.CAME_ON}");
    }
}
