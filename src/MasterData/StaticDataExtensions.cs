using System.Diagnostics.CodeAnalysis;

namespace Morvesk;

/// <summary>Small helpers for records and sequences of them.</summary>
public static class StaticDataExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this T[]? items) => items is null or [];

    public static T? FindById<T>(this SortedList<int, T> index, int id) where T : class => index.GetValueOrDefault(id);

    public static IEnumerable<IndexedItem<T>> Indexed<T>(this IEnumerable<T> items) =>
        items.Select((item, index) => new IndexedItem<T>(item, index));

    public static void ForEach<T>(this IEnumerable<T> items, Action<T> action)
    {
        foreach (var item in items)
            action(item);
    }

    /// <summary>Passes the elements on and runs the action on each one as it is enumerated, not before.</summary>
    public static IEnumerable<T> Do<T>(this IEnumerable<T> items, Action<T> action)
    {
        foreach (var item in items)
        {
            action(item);
            yield return item;
        }
    }

    public static string[] ToStrings<T>(this T[]? items) =>
        items is null ? [] : Array.ConvertAll(items, item => item?.ToString() ?? "");

    public static string Join(this string?[] texts, string? separator) => string.Join(separator, texts);
}
