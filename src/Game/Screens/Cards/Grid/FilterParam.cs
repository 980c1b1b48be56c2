using staticdata;

namespace Morvesk;

/// <summary>A row of the filter: values from which the player can choose several.</summary>
public sealed class FilterParam(CardFilter record)
{
    /// <summary>The possible states of an entry.</summary>
    public const int Off = 0, Chosen = 1, Disabled = -1;

    /// <summary>Whether nothing is chosen, which has the same effect as choosing everything.</summary>
    public bool all => !current.Contains(Chosen);

    /// <summary>The value of each entry.</summary>
    public List<int> table { get; } = [.. record.filter.Where(value => value != -1)];

    public List<string> message { get; } = [.. record.message.Where(text => text.Length > 0)];

    /// <summary>The entry for all values that are not in the table, or -1.</summary>
    public int defaultindex { get; } = record.other;

    /// <summary><see cref="Off"/>, <see cref="Chosen"/> or <see cref="Disabled"/>, for each entry.</summary>
    public int[] current { get; } = new int[record.filter.Count(value => value != -1)];

    public string title { get; } = record.name;

    /// <summary>The prefix of the buttons' names.</summary>
    public string buttonname { get; } = record.buttonname;

    /// <summary>The entry for a value, or -1.</summary>
    public int FindEntryFor(int value) => table.IndexOf(value) is >= 0 and var index ? index : defaultindex;

    /// <summary>The states that apply: with nothing chosen, all enabled entries count as chosen. Disabled ones stay disabled.</summary>
    internal int[] EffectiveStates => all ? Array.ConvertAll(current, state => state == Disabled ? Disabled : Chosen) : [.. current];
}
