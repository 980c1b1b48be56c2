namespace Morvesk.Content.Data.Writing;

/// <summary>One effect, as the rules know it and as cards describe it.</summary>
/// <param name="Kind">The kind of effect in the rules.</param>
/// <param name="Text">An order, such as "Heal {0}". "{0}" are the targets, "{1}" the cells. Empty if the previous effect's text covers it.</param>
/// <param name="Look">The animation.</param>
public sealed record Effect(int Kind, string Text, EffectLook Look, params int[] Values)
{
    /// <summary>Cards from which the effect creates one at random. They replace the values.</summary>
    public CardDraft[] RandomPool { get; init; } = [];
}

/// <summary>Effects and their targets.</summary>
public sealed record Step(Target Target, Effect[] Effects);
