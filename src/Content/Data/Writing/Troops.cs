namespace Morvesk.Content.Data.Writing;

/// <summary>Soldier types that cards mention together.</summary>
/// <param name="Number">From 2 to 49, and permanent: the data's filters contain it.</param>
public sealed record Troops(int Number, string One, string Many, params int[] Types)
{
    /// <summary>Filters from here on exclude the unit that uses them.</summary>
    public const int Others = 100;

    public string AnyOne => Wording.WithArticle(One);

    public string Count(int number) => number == 1 ? $"1 {One}" : $"{number} {Many}";
}
