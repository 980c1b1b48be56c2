using System.Globalization;

namespace Morvesk;

/// <summary>
/// Buys jade. A purchase has four steps: the server opens an order, the store is paid, the server gets the receipt and credits it, and
/// the store forgets the purchase. Whatever stops the game in between, the store still knows what was paid for, and the next return home
/// finishes it.
/// </summary>
public sealed class PurchaseManager : SingletonComponent<PurchaseManager>
{
    readonly Purchase purchase;
    readonly List<string> refused = [];
    DATAPOOL? session;

    public PurchaseManager(Node node) : base(node) => purchase = new(Stage);

    /// <summary>The products on the server's latest list.</summary>
    public IReadOnlyList<ProductDetail> ProductDetailList =>
    [
        .. (DATA.purchase ?? []).Select(sold => new ProductDetail(sold.product_id, purchase.GetDetailes(sold.product_id), sold)).Where(product => product.StoreDetail.Length > 0),
    ];

    /// <summary>
    /// Buys a product, after delivering any earlier purchase that was paid for. It always completes, even if the calling screen is gone, and
    /// has told the player about any failure by then.
    /// </summary>
    public Routine<PurchaseResult> StartPurchaseItem(string productId) => Run(async () =>
    {
        try
        {
            if (!(await Finish()).Contains(productId))
                await Buy(productId);
            return PurchaseResult.Sccess;
        }
        catch (ReceiptRejectedException)
        {
            SceneManager.SetScene(SceneName.SceneTitle);
        }
        catch (Failure failure) when (failure is ReportedFailure or AwaitedRoutineEndedException) // the title screen cancels all calls
        {
        }
        return PurchaseResult.Failed;
    });

    /// <summary>
    /// Delivers what the player paid for before the game was stopped. Failures are not shown. If the server doesn't answer, this is retried on
    /// the next return home; a refused purchase is retried after the next login.
    /// </summary>
    public Routine RetryInCompleteTransaction() => Run(Finish);

    /// <returns>Ids of the delivered products.</returns>
    async Task<List<string>> Finish()
    {
        if (session != DATA)
            refused.Clear(); // every login creates new DATA
        session = DATA;

        var delivered = new List<string>();
        SceneManager.ViewScreenMask(true);
        try
        {
            foreach (var productId in purchase.AlreadyOwnedInfo().Except(refused).ToArray())
                (await Resume(productId) ? delivered : refused).Add(productId);
        }
        catch (ReportedFailure)
        {
            // The server doesn't answer, and waiting again for each purchase would take long.
        }
        finally
        {
            SceneManager.ViewScreenMask(false);
        }
        if (delivered.Count > 0)
            await DialogManager.SetCommonAsync("SHOP_PURCHASE_COMPLETE");
        return delivered;
    }

    /// <returns>Whether it is finished; false if the server or the store refuses.</returns>
    async Task<bool> Resume(string productId)
    {
        try
        {
            await RPCs.PurchaseResume(productId, purchase.GetReceipt(productId));
        }
        catch (ReportedFailure failure) when (failure.IsRefusal)
        {
            return false;
        }
        return await purchase.StartConsume(productId);
    }

    async Task Buy(string productId)
    {
        await RPCs.PurchaseStart(productId, purchase.GetReceipt(productId));
        if (!int.TryParse(DATA.param?.tr_id, CultureInfo.InvariantCulture, out var order))
            throw await ReportFailure("SHOP_NG_PURCHASE");
        await Pay(productId);
        await Register(order, productId);
        if (!await purchase.StartConsume(productId))
            throw await ReportFailure("SHOP_NG_CONSUME");
    }

    async Task Pay(string productId)
    {
        SceneManager.ViewScreenMask(true);
        var state = await purchase.StartInAppPurchase(productId);
        SceneManager.ViewScreenMask(false);
        if (state == enState.Success)
            return;
        var failure = await ReportFailure(state == enState.Deferred ? "SHOP_PURCHASE_STANDBY" : "SHOP_NG_PURCHASE");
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
        catch (ReportedFailure failure) when (ServerErrorDialogs.ReceiptRejectionCodes.Contains(failure.Message))
        {
            await purchase.StartConsume(productId);
            throw new ReceiptRejectedException(failure.Message);
        }
    }

    /// <summary>Tells the player what went wrong. The server's refusals have been shown already.</summary>
    async Task<ReportedFailure> ReportFailure(string noticeid)
    {
        await DialogManager.SetCommonAsync(noticeid, message: DialogManager.GetDialogMessage(noticeid, ""));
        return new(noticeid);
    }

    sealed class ReceiptRejectedException(string message) : ReportedFailure(message);
}
