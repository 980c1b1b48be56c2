using staticdata;

namespace Morvesk;

/// <summary>A row of the filter: values of which the player may choose some.</summary>
public sealed class FilterParam(CardFilter record)
{
    /// <summary>What an entry of a row can be. Others are not used.</summary>
    public const int Off = 0, Chosen = 1, Disabled = -1;

    /// <summary>Nothing is chosen, which counts as if everything were.</summary>
    public bool all => !current.Contains(Chosen);

    /// <summary>The value of each entry.</summary>
    public List<int> table { get; } = [.. record.filter.Where(value => value != -1)];

    public List<string> message { get; } = [.. record.message.Where(text => text.Length > 0)];

    /// <summary>The entry that stands for all values beyond the table, or -1.</summary>
    public int defaultindex { get; } = record.other;

    /// <summary><see cref="Off"/>, <see cref="Chosen"/> or <see cref="Disabled"/>, for each entry.</summary>
    public int[] current { get; } = new int[record.filter.Count(value => value != -1)];

    public string title { get; } = record.name;

    /// <summary>Names of the buttons begin with it.</summary>
    public string buttonname { get; } = record.buttonname;

    /// <summary>The entry that stands for a value, or -1.</summary>
    public int IndexOf(int value) => table.IndexOf(value) is >= 0 and var index ? index : defaultindex;

    /// <summary>What counts: with nothing chosen, all entries that are not disabled.</summary>
    internal int[] Effective => all ? Array.ConvertAll(current, state => state == Disabled ? Disabled : Chosen) : [.. current];
}
