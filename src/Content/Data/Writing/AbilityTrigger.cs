namespace Morvesk.Content.Data.Writing;

/// <summary>When and under which conditions an ability works.</summary>
/// <param name="Trigger">Number of the trigger in the rules.</param>
/// <param name="Name">The ability's heading on the card.</param>
public sealed record AbilityTrigger(int Trigger, string Name)
{
    public Condition? Condition { get; init; }

    public int Percent { get; init; } = 100;

    /// <summary>Whether it works only the first time, as long as the card is on the board.</summary>
    public bool IsOneTime { get; init; }

    /// <summary>Works only the first time, until the card leaves the board.</summary>
    public AbilityTrigger Once => this with { IsOneTime = true };

    /// <summary>Takes the place of an earlier condition.</summary>
    public AbilityTrigger If(Condition condition) => this with { Condition = condition };

    public AbilityTrigger Chance(int percent) => this with { Percent = percent };

    /// <summary>The text on the card before the effects.</summary>
    public string ConditionText
    {
        get
        {
            var conditions = new List<string>();
            if (IsOneTime)
                conditions.Add("once");
            if (Condition != null)
                conditions.Add($"if {Condition.Text}");
            if (Percent < 100)
                conditions.Add($"{Percent}% of the time");
            if (conditions.Count == 0)
                return "";
            var text = string.Join(", ", conditions);
            return $"{char.ToUpperInvariant(text[0])}{text[1..]}: ";
        }
    }
}
