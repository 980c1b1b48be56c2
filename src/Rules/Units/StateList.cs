using System.Collections;
using System.Collections.Immutable;

namespace QaGameLib.BattleCore;

/// <summary>
/// The timed states of one unit, oldest first. Checking for a state is fast, because the rules do it all the time. Loops run over a snapshot, so
/// states may be added or removed meanwhile.
/// </summary>
public sealed class StateList : IReadOnlyList<QaState>
{
    ImmutableArray<QaState> items = [];

    // One bit for each state id that the rules refer to.
    ulong present;

    public int Count => items.Length;
    public QaState this[int index] => items[index];

    public bool Has(int id) => id is >= StateId.FirstReserved and <= StateId.LastReserved ? (present & Bit(id)) != 0 : Scan(id) != null;

    public QaState? Find(int id) => Has(id) ? Scan(id) : null;

    /// <summary>The sum of the values of all states with ids from <paramref name="first"/> to <paramref name="last"/>.</summary>
    public int Sum(int first, int last)
    {
        if ((present & (Bit(last + 1) - Bit(first))) == 0)
            return 0;
        var sum = 0;
        foreach (var state in items)
            if (state.ID >= first && state.ID <= last)
                sum += state.variable;
        return sum;
    }

    public int Sum(int id) => Sum(id, id);

    public ImmutableArray<QaState>.Enumerator GetEnumerator() => items.GetEnumerator();

    internal void Add(QaState state)
    {
        items = items.Add(state);
        if (state.ID is >= StateId.FirstReserved and <= StateId.LastReserved)
            present |= Bit(state.ID);
    }

    internal void Remove(QaState state)
    {
        items = items.Remove(state);
        if (state.ID is >= StateId.FirstReserved and <= StateId.LastReserved && Scan(state.ID) == null)
            present &= ~Bit(state.ID);
    }

    /// <summary>Copies all states for another unit. The copies are independent.</summary>
    internal StateList CopyFor(QaUnitParam unit) =>
        new() { present = present, items = ImmutableArray.CreateRange(items, static (state, unit) => state.CopyFor(unit), unit) };

    static ulong Bit(int id) => 1UL << (id - StateId.FirstReserved);

    QaState? Scan(int id)
    {
        foreach (var state in items)
            if (state.ID == id)
                return state;
        return null;
    }

    IEnumerator<QaState> IEnumerable<QaState>.GetEnumerator() => ((IEnumerable<QaState>)items).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => ((IEnumerable)items).GetEnumerator();
}
