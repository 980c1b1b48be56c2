namespace Morvesk.Content.Data.Writing;

/// <summary>States that cards ask for together.</summary>
/// <param name="Number">From 2 to 9, and for good.</param>
/// <param name="Words">What a bearer has, such as "Oath".</param>
public sealed record Marks(int Number, string Words, params State[] States);
