namespace Morvesk;

static class Rows
{
    /// <summary>The first matching row, for rows that must exist.</summary>
    /// <exception cref="KeyNotFoundException">No row matches.</exception>
    public static T Require<T>(this T[] table, Predicate<T> match, object key) where T : class =>
        Array.Find(table, match) ?? throw new KeyNotFoundException($"The master data holds no {typeof(T).Name} for {key}.");
}
