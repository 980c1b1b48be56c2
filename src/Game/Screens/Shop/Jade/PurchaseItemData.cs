namespace Morvesk;

/// <summary>A good on the shelf of jade.</summary>
/// <param name="id">Its place among all products, sold out or not.</param>
/// <param name="price">In play yen.</param>
/// <param name="price_text">The same in the store's own words.</param>
public sealed record PurchaseItemData(int id, string name, int price, string price_text, string product_id);
