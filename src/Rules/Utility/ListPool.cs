namespace QaGameLib.BattleCore.Utility;

/// <summary>Reusable temporary lists. Each thread has its own pool, because several battles may run at once.</summary>
public static class ListPool<T>
{
    [ThreadStatic]
    static ObjectPool<List<T>>? pool;

    static ObjectPool<List<T>> Pool => pool ??= new(null, list => list.Clear());

    public static List<T> Get() => Pool.Get();

    public static void Release(List<T> list) => Pool.Release(list);
}
