namespace Morvesk;

/// <summary>An element of a sequence with its position, counted from 0.</summary>
public sealed class IndexedItem<T>(T element, int index)
{
    public T Element { get; set; } = element;
    public int Index { get; set; } = index;
}
