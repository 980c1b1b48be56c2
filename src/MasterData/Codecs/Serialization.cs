namespace Lib;

/// <summary>Wraps a list in a JSON object.</summary>
public sealed class Serialization<T>
{
    public List<T> target = [];

    public List<T> ToList() => target;
}

/// <summary>Wraps a dictionary in a JSON object: the n-th key belongs to the n-th value.</summary>
public sealed class Serialization<TKey, TValue> where TKey : notnull
{
    public List<TKey> keys = [];
    public List<TValue> values = [];

    /// <summary>Keys without a value, or values without a key, are left out.</summary>
    public Dictionary<TKey, TValue> ToDictionary() => new(keys.Zip(values, KeyValuePair.Create));
}

public static class SerializationExtension
{
    public static Serialization<T> Serializable<T>(this List<T> list) => new() { target = list };

    public static Serialization<TKey, TValue> Serializable<TKey, TValue>(this Dictionary<TKey, TValue> map) where TKey : notnull =>
        new() { keys = [.. map.Keys], values = [.. map.Values] };
}
