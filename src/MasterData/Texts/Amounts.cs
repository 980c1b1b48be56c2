namespace Morvesk;

public static class Amounts
{
    /// <summary>An amount as players read it: <c>1200.Grouped()</c> is "1,200".</summary>
    public static string Grouped(this int amount) => $"{amount:N0}";
}
