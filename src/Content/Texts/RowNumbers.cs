namespace Morvesk.Content.Texts;

static class RowNumbers
{
    /// <summary>Numbers the rows of a table from 1, for tables in which nobody names a row by its number.</summary>
    public static T[] AssignNumbers<T>(this IEnumerable<T> rows, Action<T, int> setNumber)
    {
        var table = rows.ToArray();
        for (var i = 0; i < table.Length; i++)
            setNumber(table[i], i + 1);
        return table;
    }
}
