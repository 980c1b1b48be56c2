namespace Morvesk;

/// <summary>Something that the shop sells.</summary>
public sealed record ItemDetail
{
    /// <summary>The ways to pay for it.</summary>
    public IReadOnlyList<ItemCost> cost { get; init; } = [];

    /// <summary>0 when the player cannot buy it now.</summary>
    public int buy_possible { get; init; }
}

/// <summary>A price.</summary>
public sealed record ItemCost(int item_type, int cost_id, int cost_num);
