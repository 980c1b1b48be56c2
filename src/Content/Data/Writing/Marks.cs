namespace Morvesk.Content.Data.Writing;

/// <summary>A group of states that cards check as one.</summary>
/// <param name="Number">From 2 to 9, and permanent.</param>
/// <param name="Words">Their common name on cards, such as "Oath".</param>
public sealed record Marks(int Number, string Words, params State[] States);
