using System.Collections;

namespace QaGameLib.BattleCore.Extensions;

public static class Tuple
{
    public static Tuple<T1, T2> Create<T1, T2>(T1 item1, T2 item2) => new(item1, item2);
}

/// <summary>A pair of values, compared by its items.</summary>
public readonly struct Tuple<T1, T2>(T1 item1, T2 item2) : IEquatable<Tuple<T1, T2>>, IStructuralEquatable, IStructuralComparable, IComparable
{
    public T1 Item1 { get; } = item1;
    public T2 Item2 { get; } = item2;

    public void Deconstruct(out T1 item1, out T2 item2) => (item1, item2) = (Item1, Item2);

    public bool Equals(Tuple<T1, T2> other) =>
        EqualityComparer<T1>.Default.Equals(Item1, other.Item1) && EqualityComparer<T2>.Default.Equals(Item2, other.Item2);

    public override bool Equals(object? other) => other is Tuple<T1, T2> pair && Equals(pair);

    public bool Equals(object? other, IEqualityComparer comparer) =>
        other is Tuple<T1, T2> pair && comparer.Equals(Item1, pair.Item1) && comparer.Equals(Item2, pair.Item2);

    public override int GetHashCode() => Combine(Item1?.GetHashCode() ?? 0, Item2?.GetHashCode() ?? 0);

    public int GetHashCode(IEqualityComparer comparer) =>
        Combine(Item1 == null ? 0 : comparer.GetHashCode(Item1), Item2 == null ? 0 : comparer.GetHashCode(Item2));

    public int CompareTo(object? other) => CompareTo(other, Comparer.Default);

    public int CompareTo(object? other, IComparer comparer)
    {
        if (other == null)
            return 1;
        if (other is not Tuple<T1, T2> pair)
            throw new ArgumentException("The other value is not a pair of the same kinds.", nameof(other));
        var first = comparer.Compare(Item1, pair.Item1);
        return first != 0 ? first : comparer.Compare(Item2, pair.Item2);
    }

    public override string ToString() => $"({Item1}, {Item2})";

    static int Combine(int first, int second) => unchecked(first * 33) ^ second;
}
