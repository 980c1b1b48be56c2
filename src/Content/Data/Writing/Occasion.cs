namespace Morvesk.Content.Data.Writing;

/// <summary>When and under which conditions an ability works.</summary>
/// <param name="Trigger">Number of the trigger in the rules.</param>
/// <param name="Name">The ability's heading on the card.</param>
public sealed record Occasion(int Trigger, string Name)
{
    public Condition? Condition { get; init; }

    public int Percent { get; init; } = 100;

    /// <summary>Whether it works only the first time, as long as the card is on the board.</summary>
    public bool IsOnce { get; init; }

    public Occasion Once => this with { IsOnce = true };

    public Occasion If(Condition condition) => this with { Condition = condition };

    public Occasion Chance(int percent) => this with { Percent = percent };

    /// <summary>The text on the card before the effects.</summary>
    public string Terms
    {
        get
        {
            var terms = new List<string>();
            if (IsOnce)
                terms.Add("once");
            if (Condition != null)
                terms.Add($"if {Condition.Text}");
            if (Percent < 100)
                terms.Add($"{Percent}% of the time");
            if (terms.Count == 0)
                return "";
            var text = string.Join(", ", terms);
            return $"{char.ToUpperInvariant(text[0])}{text[1..]}: ";
        }
    }
}
