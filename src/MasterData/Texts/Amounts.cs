namespace Morvesk;

public static class Amounts
{
    /// <summary>Formats an amount for the player: <c>1200.FormatAmount()</c> is "1,200".</summary>
    public static string FormatAmount(this int amount) => $"{amount:N0}";
}
