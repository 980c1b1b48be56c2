namespace Morvesk;

/// <summary>The value of the surplus cards of one rarity.</summary>
public sealed class card_surplus_sell : IDataPool
{
    public int rarity;
    public int num;
    public int sell;
}
