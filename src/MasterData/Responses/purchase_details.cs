namespace Morvesk;

/// <summary>Coins held and money spent.</summary>
public sealed class purchase_details : IDataPool
{
    public int hasCoins;
    public int hasPaidCoins;
    public int hasFreeCoins;
    public string birthYearMonth = ""; // as the player entered it; empty = not yet
    public int chargeMoneyThisMonth;
    public int chargeMoneyTotal;
    public long lastChargeDate; // epoch seconds
}
