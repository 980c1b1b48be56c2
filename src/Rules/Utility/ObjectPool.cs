namespace QaGameLib.BattleCore.Utility;

/// <summary>Keeps released objects for reuse. Not thread-safe.</summary>
public sealed class ObjectPool<T>(Action<T>? onGet, Action<T>? onRelease) where T : class, new()
{
    readonly Stack<T> free = new();

    /// <summary>The number of objects created so far.</summary>
    public int countAll { get; private set; }

    public T Get()
    {
        if (!free.TryPop(out var item))
        {
            item = new T();
            countAll++;
        }
        onGet?.Invoke(item);
        return item;
    }

    public void Release(T item)
    {
        if (free.TryPeek(out var last) && ReferenceEquals(last, item))
            throw new InvalidOperationException("Internal error. Trying to destroy object that is already released to pool.");
        onRelease?.Invoke(item);
        free.Push(item);
    }
}
