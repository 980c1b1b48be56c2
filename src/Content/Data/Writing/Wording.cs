namespace Morvesk.Content.Data.Writing;

/// <summary>Writes the text of abilities.</summary>
static class Wording
{
    public static string Of(AbilityDraft ability, CardDraft card)
    {
        var text = ability.OwnText ?? ability.When.Terms + Of(ability.Steps, card.Troop);
        return ability.Combo is { } combo ? $"{text} After 2 of your cards' skills this turn, instead: {Of(combo.Steps, card.Troop)}" : text;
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
                // Only after a sentence that names its targets can the next one say "it" or "them".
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
