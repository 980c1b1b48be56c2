namespace Morvesk.Content.Data.Writing;

/// <summary>A requirement on the state of the battle.</summary>
/// <param name="Kind">The kind of condition in the rules.</param>
/// <param name="Text">The text after "if".</param>
public sealed record Condition(int Kind, string Text, params int[] Values);
