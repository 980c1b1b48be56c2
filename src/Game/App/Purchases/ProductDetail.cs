namespace Morvesk;

/// <summary>What the game server sells and the store knows.</summary>
/// <param name="StoreDetail">The price in the store's own words.</param>
public sealed record ProductDetail(string ProductId, string StoreDetail, purchase_data ShopSell);
