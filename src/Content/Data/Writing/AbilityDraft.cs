namespace Morvesk.Content.Data.Writing;

/// <summary>One ability of a card.</summary>
public sealed class AbilityDraft(Occasion when, Step[] steps)
{
    public Occasion When { get; } = when;

    public Step[] Steps { get; } = steps;

    /// <summary>Named after what it does when the card gives it no name of its own.</summary>
    public string? Name { get; set; }

    /// <summary>What happens instead once the side has used two abilities in a turn.</summary>
    public AbilityDraft? Combo { get; set; }

    public string? OwnText { get; set; }
}
