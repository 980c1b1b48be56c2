namespace Morvesk;

/// <summary>What the surplus cards of one rarity are worth.</summary>
public sealed class card_surplus_sell : IDataPool
{
    public int rarity;
    public int num;
    public int sell;
}
