namespace Morvesk;

/// <summary>Lets any list serve as a queue.</summary>
public static class ListExtensions
{
    public static void Enqueue<T>(this List<T> list, T item) => list.Add(item);

    /// <summary>Removes the first item and returns it. There must be one.</summary>
    public static T Dequeue<T>(this List<T> list)
    {
        var first = list[0];
        list.RemoveAt(0);
        return first;
    }

    public static T Peek<T>(this List<T> list) => list[0];
}
