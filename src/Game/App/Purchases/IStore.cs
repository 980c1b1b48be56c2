namespace Morvesk;

/// <summary>
/// The device's store, where things are bought for money. Its calls return at once: the two codes tell how a purchase is going and whether
/// a product has been consumed.
/// </summary>
public interface IStore
{
    /// <summary>The price as the store writes it; empty for an unknown product.</summary>
    string GetSkuValue(string productId);

    /// <summary>Asks the player to pay.</summary>
    void StartPurchaseInApp(string productId);

    BILLING_RESPONSE GetRequestCode();

    /// <summary>The products that are paid for but not consumed yet.</summary>
    string[] AlreadyOwnedInfo();

    /// <summary>The receipt of such a product, or an empty string.</summary>
    string GetPurchase(string productId);

    /// <summary>Marks a product as consumed, so that it can be bought again.</summary>
    void ConsumeAsync(string productId);

    BILLING GetBillingCode();
}
