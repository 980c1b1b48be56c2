namespace Morvesk.Content.Data.Writing;

/// <summary>Puts what cards do into sentences.</summary>
static class Wording
{
    public static string Of(AbilityDraft ability, CardDraft card)
    {
        var text = ability.OwnText ?? ability.When.Terms + Of(ability.Steps, card.Troop);
        return ability.Combo is { } combo ? $"{text} After 2 skills of your cards this turn, instead: {Of(combo.Steps, card.Troop)}" : text;
    }

    public static string Of(Step[] steps, int user = Soldier.Infantry)
    {
        var sentences = new List<string>();
        Target? last = null;
        foreach (var step in steps)
        {
            foreach (var effect in step.Effects.Where(effect => effect.Text.Length > 0))
            {
                var text = string.Format(effect.Text, step.Target == last ? Pronoun(last) : Name(step.Target), step.Target.Shape?.Words);
                sentences.Add($"{char.ToUpperInvariant(text[0])}{text[1..]}.");
                // A sentence that doesn't name its targets gives the next one nothing to point back to.
                if (effect.Text.Contains("{0}"))
                    last = step.Target;
            }
        }
        return string.Join(" ", sentences);

        string Name(Target target) => target == Words.This && user == Soldier.Leader ? "this leader" : target.ToString();
    }

    public static string WithArticle(string noun) => $"{("aeiouAEIOU".Contains(noun[0]) ? "an" : "a")} {noun}";

    static string Pronoun(Target target) => target.IsPlural ? "them" : "it";
}
