namespace Morvesk.Content.Data.Writing;

/// <summary>One effect as the rules know it, and as cards say it.</summary>
/// <param name="Kind">The kind of effect in the rules.</param>
/// <param name="Text">An order, such as "Heal {0}". "{0}" are the targets, "{1}" the cells. Empty when the effect before has said it all.</param>
/// <param name="Look">How the stage shows it.</param>
public sealed record Effect(int Kind, string Text, Look Look, params int[] Values)
{
    /// <summary>Cards of which the effect makes one at random. Their list takes the place of the values.</summary>
    public CardDraft[] Choice { get; init; } = [];
}

/// <summary>Effects and those whom they reach.</summary>
public sealed record Step(Target Target, Effect[] Effects);
