namespace Morvesk;

/// <summary>An amount of jade on sale.</summary>
/// <param name="id">Its index among all products, including those sold out.</param>
/// <param name="price">In play yen.</param>
/// <param name="price_text">The price as the store writes it.</param>
public sealed record PurchaseItemData(int id, string name, int price, string price_text, string product_id);
