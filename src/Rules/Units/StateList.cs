using System.Collections;

namespace QaGameLib.BattleCore;

/// <summary>The timed states of one unit, oldest first. Asking for one is quick: the rules do it all the time.</summary>
public sealed class StateList : IReadOnlyList<QaState>
{
    readonly List<QaState> items = [];

    // One bit for each state id that carries rules.
    ulong present;

    public int Count => items.Count;
    public QaState this[int index] => items[index];

    public bool Has(int id) => id is >= StateId.First and <= StateId.Last ? (present & Bit(id)) != 0 : Scan(id) != null;

    public QaState? Find(int id) => Has(id) ? Scan(id) : null;

    /// <summary>The values of all states with an id from <paramref name="first"/> to <paramref name="last"/>, added up.</summary>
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

    public List<QaState>.Enumerator GetEnumerator() => items.GetEnumerator();

    internal void Add(QaState state)
    {
        items.Add(state);
        if (state.ID is >= StateId.First and <= StateId.Last)
            present |= Bit(state.ID);
    }

    internal void Remove(QaState state)
    {
        items.Remove(state);
        if (state.ID is >= StateId.First and <= StateId.Last && Scan(state.ID) == null)
            present &= ~Bit(state.ID);
    }

    /// <summary>The same states for another unit, each with a life of its own from now on.</summary>
    internal StateList CopyFor(QaUnitParam unit)
    {
        var copy = new StateList { present = present };
        foreach (var state in items)
            copy.items.Add(state.CopyFor(unit));
        return copy;
    }

    static ulong Bit(int id) => 1UL << (id - StateId.First);

    QaState? Scan(int id)
    {
        foreach (var state in items)
            if (state.ID == id)
                return state;
        return null;
    }

    IEnumerator<QaState> IEnumerable<QaState>.GetEnumerator() => items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
