using System.Globalization;
using System.Text.Json;
using static Morvesk.BILLING;
using static Morvesk.BILLING_RESPONSE;

namespace Morvesk;

/// <summary>
/// Stands in on devices that have no store. It takes play money only, and says so whenever it asks for some. Purchases are kept in a
/// file until they are consumed, so that they survive a restart.
/// </summary>
sealed class PlayMoneyStore(Stage stage) : IStore
{
    readonly string path = Path.Combine(stage.Device.Folder, "purchases.json");
    PurchaseFile? owned;
    BILLING_RESPONSE response = APP_INVALID;
    BILLING billing;

    /// <summary>The purchases in the file; none while it can't be read.</summary>
    List<Receipt> Purchases => TryLoad() ? owned!.purchases : [];

    public string GetSkuValue(string productId) => FindProduct(productId) is { } product ? FormatPrice(product) : "";

    public void StartPurchaseInApp(string productId)
    {
        response = APP_INVALID;
        if (GetPurchase(productId).Length > 0)
            response = RESULT_ITEM_ALREADY_OWNED;
        else if (FindProduct(productId) is { } product)
            _ = stage.Run(async () => response = await ConfirmPayment(product) ? Pay(productId) : RESULT_USER_CANCELED);
        else
            response = RESULT_ITEM_UNAVAILABLE;
    }

    public BILLING_RESPONSE GetRequestCode() => response;

    public string[] AlreadyOwnedInfo() => [.. Purchases.Select(purchase => purchase.productId)];

    public string GetPurchase(string productId) => Purchases.Find(purchase => purchase.productId == productId) is { } purchase ? Json.Write(purchase) : "";

    public void ConsumeAsync(string productId) =>
        billing = TrySave([.. Purchases.Where(purchase => purchase.productId != productId)]) ? LISTENER_CONSUME_SUCCESS : LISTENER_CONSUME_FAILED;

    public BILLING GetBillingCode() => billing;

    staticdata.ItemPurchase? FindProduct(string productId) => Array.Find(stage.SD.sd_ItemPurchase, product => product.product_id == productId);

    async Task<bool> ConfirmPayment(staticdata.ItemPurchase product)
    {
        const string question = "STORE_PLAY_MONEY";
        var dialogs = stage.Instance<DialogManager>();
        var message = dialogs.GetDialogMessage(question, product.name.ToLowerInvariant(), FormatPrice(product));
        return await dialogs.SetCommonAsync(question, message: message) == DialogChoice.Right;
    }

    /// <summary>Reports a purchase as paid only once it is saved.</summary>
    BILLING_RESPONSE Pay(string productId) =>
        TrySave([.. Purchases, new Receipt { productId = productId, purchaseToken = $"{Guid.NewGuid()}" }]) ? RESULT_OK : RESULT_ERROR;

    string FormatPrice(staticdata.ItemPurchase product) =>
        string.Format(CultureInfo.InvariantCulture, stage.Data.TableText.GetHomeText("PRICE_IN_PLAY_MONEY"), product.price.FormatAmount());

    bool TrySave(List<Receipt> purchases)
    {
        if (!TryLoad())
            return false; // the purchases in the file would be lost
        var next = new PurchaseFile { purchases = purchases };
        try
        {
            SafeFile.Replace(path, Json.Write(next));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            stage.Log.Write("store", error.Message);
            return false;
        }
        owned = next;
        return true;
    }

    bool TryLoad()
    {
        try
        {
            owned ??= File.Exists(path) ? Json.Read<PurchaseFile>(File.ReadAllText(path)) : new();
        }
        catch (JsonException error) // a corrupt file can't be repaired
        {
            stage.Log.Write("store", error.Message);
            owned = new();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            stage.Log.Write("store", error.Message);
        }
        return owned is not null;
    }

    sealed class PurchaseFile
    {
        public List<Receipt> purchases = [];
    }

    /// <summary>A receipt, made unique by its token.</summary>
    sealed class Receipt
    {
        public string productId = "";
        public string purchaseToken = "";
    }
}
