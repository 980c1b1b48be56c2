using System.Globalization;

namespace Morvesk;

/// <summary>Names of buttons that differ by a number, such as "Button_Index_12".</summary>
static class ButtonIndex
{
    const string Prefix = "Button_Index_";

    /// <summary>The number behind a beginning such as "Button_Gacha_". None in all other names.</summary>
    public static int? NumberAfter(this string name, string beginning) =>
        name.StartsWith(beginning, StringComparison.Ordinal)
        && int.TryParse(name.AsSpan(beginning.Length), NumberStyles.None, CultureInfo.InvariantCulture, out var number)
            ? number
            : null;

    public static string NameOf(int index) => $"{Prefix}{index}";

    /// <summary>The number in such a name. None in all other names.</summary>
    public static int? In(string name)
    {
        var start = name.IndexOf(Prefix, StringComparison.Ordinal);
        return start < 0 ? null : name[start..].NumberAfter(Prefix);
    }
}
