namespace Morvesk.Content.Data.Writing;

/// <summary>Soldier types that cards mention together.</summary>
/// <param name="Number">From 2 to 49, and permanent: the data's filters contain it.</param>
public sealed record Troops(int Number, string Singular, string Plural, params int[] Types)
{
    /// <summary>Filters from here on exclude the unit that uses them.</summary>
    public const int ExcludeSelfOffset = 100;

    public string WithArticle => Wording.WithArticle(Singular);

    public string Count(int number) => number == 1 ? $"1 {Singular}" : $"{number} {Plural}";
}
