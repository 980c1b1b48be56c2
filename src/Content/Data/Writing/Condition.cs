namespace Morvesk.Content.Data.Writing;

/// <summary>What must hold in the battle.</summary>
/// <param name="Kind">The kind of condition in the rules.</param>
/// <param name="Text">Follows "if".</param>
public sealed record Condition(int Kind, string Text, params int[] Values);
