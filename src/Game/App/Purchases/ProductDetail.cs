namespace Morvesk;

/// <summary>A product that the game server sells and the store offers.</summary>
/// <param name="StoreDetail">The price as the store writes it.</param>
public sealed record ProductDetail(string ProductId, string StoreDetail, purchase_data ShopSell);
