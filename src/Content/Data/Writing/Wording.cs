namespace Morvesk.Content.Data.Writing;

/// <summary>Writes the text of abilities.</summary>
static class Wording
{
    /// <summary>Without the trigger, which stands above the text as its heading.</summary>
    public static string Describe(AbilityDraft ability, CardDraft card)
    {
        var text = ability.CustomText ?? ability.When.ConditionText + Describe(ability.Steps, card.Troop);
        return ability.ComboReplacement is { } combo ? $"{text} After 2 of your cards' skills this turn, instead: {Describe(combo.Steps, card.Troop)}" : text;
    }

    public static string Describe(Step[] steps, int userTroop = SoldierKind.Infantry)
    {
        var sentences = new List<string>();
        Target? last = null;
        foreach (var step in steps)
        {
            foreach (var effect in step.Effects.Where(effect => effect.Text.Length > 0))
            {
                var text = string.Format(effect.Text, step.Target == last ? GetPronoun(last) : Name(step.Target), step.Target.Shape?.Text);
                sentences.Add($"{char.ToUpperInvariant(text[0])}{text[1..]}.");
                // Only after a sentence that names its targets can the next one say "it" or "them".
                if (effect.Text.Contains("{0}"))
                    last = step.Target;
            }
        }
        return string.Join(" ", sentences);

        string Name(Target target) => target == Words.This && userTroop == SoldierKind.Leader ? "this leader" : target.ToString();
    }

    public static string WithArticle(string noun) => $"{("aeioAEIO".Contains(noun[0]) ? "an" : "a")} {noun}";

    static string GetPronoun(Target target) => target.IsPlural ? "them" : "it";
}
