using System.Globalization;

namespace Morvesk;

/// <summary>
/// Buys jade. A purchase has four steps: the server opens an order, the store is paid, the server gets the receipt and credits it, and
/// the store forgets the purchase. Whatever stops the game in between, the store still knows what was paid, and the next way home
/// finishes it.
/// </summary>
public sealed class PurchaseManager : SingletonComponent<PurchaseManager>
{
    /// <summary>With these the server says that it will never credit a receipt.</summary>
    static readonly string[] Final = ["ERR_PLON_VANTLE_AGE_LIMIT", "ERR_PLON_VANTLE_PURCHASE_CREATE_ERROR", "ERR_VANTLE_EXECPURCHASE_ERROR"];

    readonly Purchase purchase;
    readonly HashSet<string> refused = [];
    DATAPOOL? session;

    public PurchaseManager(Node node) : base(node) => purchase = new(Stage);

    /// <summary>By the server's latest list.</summary>
    public IReadOnlyList<ProductDetail> ProductDetailList =>
    [
        .. (DATA.purchase ?? []).Select(sold => new ProductDetail(sold.product_id, purchase.GetDetailes(sold.product_id), sold)).Where(product => product.StoreDetail.Length > 0),
    ];

    /// <summary>
    /// Buys a product, after everything that was paid before and did not arrive. It always ends, also when the screen that asked is gone, and
    /// has told the player by then why he got nothing.
    /// </summary>
    public Routine<PurchaseResult> StartPurchaseItem(string productId) => Run(async () =>
    {
        try
        {
            await Finish(purchase.AlreadyOwnedInfo().Where(other => other != productId));
            await Buy(productId);
            return PurchaseResult.Sccess;
        }
        catch (ReceiptRejected)
        {
            SceneManager.SetScene(SceneName.SceneTitle);
        }
        catch (ReportedFailure)
        {
        }
        return PurchaseResult.Failed;
    });

    /// <summary>Brings the player what he paid before the game was stopped. No failure keeps him from going on.</summary>
    public Routine RetryInCompleteTransaction() => Run(() => Finish(purchase.AlreadyOwnedInfo()));

    async Task Finish(IEnumerable<string> products)
    {
        // Every login begins with an empty pool, and asks anew.
        if (session != DATA)
            refused.Clear();
        session = DATA;

        var hasArrived = false;
        foreach (var productId in products.Where(product => !refused.Contains(product)).ToArray())
        {
            try
            {
                await Buy(productId);
                hasArrived = true;
            }
            catch (ReportedFailure failure) when (failure is not SceneTitleException)
            {
                if (failure.IsRefusal)
                    refused.Add(productId);
            }
        }
        if (hasArrived)
            await DialogManager.SetCommonAsync("SHOP_PURCHASE_COMPLETE");
    }

    /// <summary>The road of one purchase. One that was stopped on it walks it again from its beginning, but is not paid again.</summary>
    async Task Buy(string productId)
    {
        await RPCs.PurchaseStart(productId, purchase.GetReceipt(productId));
        if (!int.TryParse(DATA.param?.tr_id, CultureInfo.InvariantCulture, out var order))
            throw await Told("SHOP_NG_PURCHASE");
        await Pay(productId);
        await Register(order, productId);
        if (!await purchase.StartConsume(productId))
            throw await Told("SHOP_NG_CONSUME");
    }

    async Task Pay(string productId)
    {
        SceneManager.ViewScreenMask(true);
        var state = await purchase.StartInAppPurchase(productId);
        SceneManager.ViewScreenMask(false);
        if (state == enState.Success)
            return;
        var failure = await Told(state == enState.Deferred ? "SHOP_PURCHASE_STANDBY" : "SHOP_NG_PURCHASE");
        if (state == enState.Deferred)
            SceneManager.RemoveScene(SceneName.ScenePurchase);
        throw failure;
    }

    async Task Register(int order, string productId)
    {
        try
        {
            await RPCs.PurchaseRegister(order, purchase.GetReceipt(productId));
        }
        catch (ReportedFailure failure) when (Final.Contains(failure.Message))
        {
            await purchase.StartConsume(productId);
            throw new ReceiptRejected(failure.Message);
        }
    }

    /// <summary>Tells the player what went wrong beside the server's refusals, of which he knows already.</summary>
    async Task<ReportedFailure> Told(string noticeid)
    {
        await DialogManager.SetCommonAsync(noticeid, message: string.Format(CultureInfo.InvariantCulture, DialogManager.GetDialogMessage(noticeid), ""));
        return new(noticeid, new Failure("The server has not refused it."));
    }

    sealed class ReceiptRejected(string message) : ReportedFailure(message);
}
