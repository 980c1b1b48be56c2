namespace Morvesk;

/// <summary>
/// The store of the device, in which things are bought for money. It works beside the game: codes tell how a purchase goes and whether
/// what was paid is used up.
/// </summary>
public interface IStore
{
    /// <summary>The price in the store's own words; empty for a product that it doesn't know.</summary>
    string GetSkuValue(string productId);

    /// <summary>Asks the player to pay.</summary>
    void StartPurchaseInApp(string productId);

    BILLING_RESPONSE GetRequestCode();

    /// <summary>The products that are paid and not used up yet.</summary>
    string[] AlreadyOwnedInfo();

    /// <summary>The receipt of such a product, or an empty text.</summary>
    string GetPurchase(string productId);

    /// <summary>Uses up a product. From then on it can be bought again.</summary>
    void ConsumeAsync(string productId);

    BILLING GetBillingCode();
}
