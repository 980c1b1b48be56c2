using staticdata;

namespace Morvesk.Content.Data.Writing;

/// <summary>
/// Converts the abilities of cards and formations to records. An ability is numbered after its card (card × 100 + place), an effect
/// after its ability (× 10 + place), so a new card changes the numbers of no other.
/// </summary>
sealed class AbilityConverter
{
    const int ChangeSides = 9, FeignSurrender = 31, ChooseCards = 44;

    // Id offsets, within a card's own range, for what an effect turns into.
    const int NextEffectOffset = 5, NextAbilityOffset = 50;

    readonly List<Ability> abilities = [];
    readonly List<AbilityEffect> effects = [];
    readonly List<AbilityList> glossary = [];
    readonly List<SummonData> choices = [];
    readonly Dictionary<int, Target> targets = [];

    public void Fill(DATAPOOL pool)
    {
        pool.sd_Ability = [.. abilities];
        pool.sd_AbilityEffect = [.. effects];
        pool.sd_AbilityList = [.. glossary];
        pool.sd_SummonData = [.. choices];
        // The first target is for the weather: it selects every card of the battle.
        pool.sd_AbilityTarget = [new() { ID = -1 }, .. targets.Values.Select(ToRecord)];
    }

    /// <summary>Returns the ids of the card's abilities.</summary>
    public int[] AddAbilities(CardDraft card)
    {
        var next = card.Id * 100 + 1;
        return [.. card.Abilities.Select(ability => AddAbility(ability, card, ref next))];
    }

    /// <summary>
    /// One record for each step, the first under ten times the formation's number. Their texts, targets and effects come with <see cref="Fill"/>.
    /// </summary>
    public IEnumerable<Formation> ConvertFormation(FormationDraft formation)
    {
        var first = formation.Number * 10;
        var text = Wording.Describe(formation.Steps);
        glossary.Add(new() { ID = first, name = formation.Name, description = text });
        for (var i = 0; i < formation.Steps.Length; i++)
            yield return new()
            {
                ID = first + i, next = first + Math.Min(i + 1, formation.Steps.Length - 1), fposID = first, detail_id = first,
                target_id = AddTarget(formation.Steps[i].Target), effects = AddEffects(formation.Steps[i].Effects, first + i),
                name = formation.Name, name_eng = formation.Name, title_eng = formation.Name, text = text, text_eng = text,
                icon = $"formation-{first}", cutscene = $"formation-{formation.Number}", fpos_c = [.. formation.Banners.Select(sign => "banner-" + sign)], ver = 1,
            };
    }

    int AddAbility(AbilityDraft ability, CardDraft card, ref int next)
    {
        var first = next;
        var text = Wording.Describe(ability, card);
        Step[] steps = ability.When.IsOneTime ? [.. ability.Steps, Words.Give(Words.AbilitySpent)] : ability.Steps;
        next += steps.Length;
        glossary.Add(new() { ID = first, name = ability.Name ?? ability.Steps[0].Effects[0].Look.ToString(),
            description = $"{ability.When.Name}: {text}" });
        for (var i = 0; i < steps.Length; i++)
        {
            var record = new Ability
            {
                ID = first + i, next = Math.Min(first + i + 1, next - 1), trigger = ability.When.Trigger, per = 10000, detail_id = first,
                name = ability.When.Name,
                target_id = AddTarget(steps[i].Target), effects = AddEffects(steps[i].Effects, first + i),
            };
            abilities.Add(record);
            if (i == 0)
                SetConditions(record, ability,
                    card.Troop == SoldierKind.Treasure ? [] : ability.When.IsOneTime ? [Words.Silenced, Words.AbilitySpent] : [Words.Silenced], text);
        }
        if (ability.ComboReplacement != null)
            abilities.Find(record => record.ID == first)!.renkan = AddAbility(ability.ComboReplacement, card, ref next);
        return first;
    }

    // Conditions are checked only on the first link of an ability.
    static void SetConditions(Ability record, AbilityDraft ability, State[] blockingStates, string text)
    {
        record.text = text;
        record.ui_visible = 1;
        record.per = ability.When.Percent * 100;
        record.seal = [.. blockingStates.Select(state => state.Number)];
        record.is_awake = ability.Name is null ? 0 : 1;
        if (ability.When.Condition is { } condition)
            record.awake = new() { id = condition.Kind, value = condition.Values };
    }

    int AddTarget(Target target)
    {
        targets[target.Number] = target;
        return target.Number;
    }

    int[] AddEffects(Effect[] effects, int owner) => [.. effects.Select((effect, index) => AddEffect(effect, owner, owner * 10 + index))];

    int AddEffect(Effect effect, int owner, int id)
    {
        // The player's choice is sent back under the ability's own number.
        if (effect.Kind == ChooseCards)
            id = owner;
        Add(id, effect, effect switch
        {
            { RandomPool.Length: > 0 } => AddChoice(effect, id),
            { Kind: ChangeSides } => AddSideChange(effect, id),
            { Kind: FeignSurrender } => AddFeignedSurrender(effect, owner, id),
            _ => effect.Values,
        });
        return id;
    }

    int[] AddChoice(Effect effect, int id)
    {
        choices.Add(new() { ID = id, card = [.. effect.RandomPool.Select(card => card.Id)] });
        return [id];
    }

    // A card that has changed sides stays there: its effect turns into one that does nothing.
    int[] AddSideChange(Effect effect, int id)
    {
        const int toHand = 2, nowhere = 0;
        Add(id + NextEffectOffset, effect, nowhere, id + NextEffectOffset);
        return [toHand, id + NextEffectOffset];
    }

    // The card goes to the other hand first and, when played from there, back to its old side on the board.
    int[] AddFeignedSurrender(Effect effect, int owner, int id)
    {
        const int toHand = 1, onBoard = 2;
        var back = owner + NextAbilityOffset;
        // The previous text, in the entry just above, would now describe the other side.
        const string text = "This unit joins the opponent at once.";
        glossary.Add(new() { ID = back, name = glossary[^1].name, description = $"{Words.Played.Name}: {text}" });
        abilities.Add(new()
        {
            ID = back, next = back, trigger = Words.Played.Trigger, per = 10000, detail_id = back, name = Words.Played.Name,
            text = text, ui_visible = 1, is_awake = 1,
            target_id = AddTarget(Words.This),
            effects = [id + NextEffectOffset],
        });
        Add(id + NextEffectOffset, effect, onBoard, owner);
        return [toHand, back];
    }

    void Add(int id, Effect effect, params int[] values) =>
        effects.Add(new() { ID = id, effect = effect.Kind, value = values, asset = GetAnimation(effect) });

    /// <summary>An effect without text belongs to the one before it and shares its animation.</summary>
    static string GetAnimation(Effect effect) => effect.Text.Length == 0 ? "" : effect.Look.Asset();

    static AbilityTarget ToRecord(Target target) => new()
    {
        ID = target.Number, target = target.Rule, opt_num = target.Count, posID = target.Shape?.Number ?? 0,
        stype = target.AllowedTroops is null ? 0 : target.AllowedTroops.Number + (target.ExcludesSelf ? Troops.ExcludeSelfOffset : 0),
        state = target.ExcludedStates?.Number ?? 0,
        icon = target.Rule switch { 8 => "icon-attack", 9 or 52 => "icon-star", > 200 and < 300 => "icon-burning", _ => "" },
    };
}
