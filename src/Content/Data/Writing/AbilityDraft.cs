namespace Morvesk.Content.Data.Writing;

/// <summary>One ability of a card.</summary>
public sealed class AbilityDraft(AbilityTrigger when, Step[] steps)
{
    public AbilityTrigger When { get; } = when;

    public Step[] Steps { get; } = steps;

    /// <summary>If null, the ability is named after its effect.</summary>
    public string? Name { get; set; }

    /// <summary>Replaces this ability once the side has used two abilities in a turn.</summary>
    public AbilityDraft? ComboReplacement { get; set; }

    public string? CustomText { get; set; }
}
