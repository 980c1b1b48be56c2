using System.Globalization;

namespace Morvesk;

/// <summary>Names of buttons that differ by a number, such as "Button_Index_12".</summary>
static class ButtonIndex
{
    const string Prefix = "Button_Index_";

    public static string NameOf(int index) => $"{Prefix}{index}";

    /// <summary>The number in such a name. None in all other names.</summary>
    public static int? In(string name)
    {
        var start = name.IndexOf(Prefix, StringComparison.Ordinal);
        return start >= 0 && int.TryParse(name.AsSpan(start + Prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out var index)
            ? index
            : null;
    }
}
