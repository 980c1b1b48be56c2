namespace Morvesk.Content.Data.Writing;

/// <summary>A group of states that cards check as one.</summary>
/// <param name="Number">From 2 to 9, and permanent.</param>
/// <param name="Name">Their common name on cards, such as "Oath".</param>
public sealed record StateGroup(int Number, string Name, params State[] States);
