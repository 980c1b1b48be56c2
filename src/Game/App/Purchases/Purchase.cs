using static Morvesk.BILLING;
using static Morvesk.BILLING_RESPONSE;

namespace Morvesk;

/// <summary>The device's store, with calls that can be awaited.</summary>
public sealed class Purchase(Stage stage)
{
    IStore Store => stage.GetOrAdd<IStore>(static stage => new PlayMoneyStore(stage));

    /// <inheritdoc cref="IStore.AlreadyOwnedInfo"/>
    public string[] AlreadyOwnedInfo() => Store.AlreadyOwnedInfo();

    /// <inheritdoc cref="IStore.GetPurchase"/>
    public string GetReceipt(string productId) => Store.GetPurchase(productId);

    /// <inheritdoc cref="IStore.GetSkuValue"/>
    public string GetDetailes(string productId) => Store.GetSkuValue(productId);

    /// <summary>Lets the player pay. A product that is paid for but not consumed is not charged again.</summary>
    public async Task<enState> StartInAppPurchase(string productId)
    {
        Store.StartPurchaseInApp(productId);
        await Until(() => ToState(Store.GetRequestCode()) != enState.Connecting);
        return ToState(Store.GetRequestCode());
    }

    /// <summary>Marks a product as consumed.</summary>
    /// <returns>Whether the store has done so.</returns>
    public async Task<bool> StartConsume(string productId)
    {
        Store.ConsumeAsync(productId);
        await Until(() => Store.GetBillingCode() is LISTENER_CONSUME_SUCCESS or LISTENER_CONSUME_FAILED);
        return Store.GetBillingCode() == LISTENER_CONSUME_SUCCESS;
    }

    static enState ToState(BILLING_RESPONSE code) => code switch
    {
        RESULT_OK or RESULT_ITEM_ALREADY_OWNED => enState.Success,
        RESULT_USER_CANCELED => enState.Cancel,
        RESULT_BILLING_UNAVAILABLE or RESULT_ITEM_UNAVAILABLE or RESULT_DEVELOPER_ERROR or RESULT_ERROR or RESULT_ITEM_NOT_OWNED => enState.Error,
        _ => enState.Connecting,
    };
}
