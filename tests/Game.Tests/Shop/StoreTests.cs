namespace Morvesk.Tests;

/// <summary>What can go wrong between the store, the server and the player.</summary>
public sealed class StoreTests : IDisposable
{
    const string Jade = "morvesk.jade.3";

    readonly HomeGame game = new();
    readonly Store store;

    public StoreTests()
    {
        game.Answers["Purchase/purchaseStart"] = """{"param":{"tr_id":"7"}}""";
        game.Test.Stage.Register<IStore>(store = new());
        game.GoHome();
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(BILLING_RESPONSE.RESULT_OK, "", true, "", false)]
    [InlineData(BILLING_RESPONSE.RESULT_USER_CANCELED, "", true, "Nothing bought", false)]
    [InlineData(BILLING_RESPONSE.RESULT_BILLING_UNAVAILABLE, "", true, "Nothing bought", false)]
    [InlineData(BILLING_RESPONSE.RESULT_OK, "ERR_PRODUCT", true, "Nothing bought", true)]
    [InlineData(BILLING_RESPONSE.RESULT_OK, "", false, "Almost done", true)]
    public void Every_purchase_ends_and_what_was_paid_is_kept_until_it_has_arrived(
        BILLING_RESPONSE response, string refusal, bool canConsume, string notice, bool isKept)
    {
        (store.Response, store.CanConsume) = (response, canConsume);
        store.OnPayment = () => game.Refuse(refusal.Length > 0 ? refusal : null);
        Assert.Equal(notice.Length > 0 ? PurchaseResult.Failed : PurchaseResult.Sccess, Buy(notice));
        Assert.Equal(isKept, store.OwnedProducts.Contains(Jade));
        game.WaitFor("SceneHomeMyPage"); // and it takes input
    }

    [Fact]
    public void A_receipt_that_is_worth_nothing_is_thrown_away()
    {
        store.OnPayment = () => game.Refuse("ERR_VANTLE_EXECPURCHASE_ERROR");
        Assert.Equal(PurchaseResult.Failed, Buy("Nothing bought"));
        Assert.Empty(store.OwnedProducts);
        game.WaitFor("SceneTitle");
    }

    [Fact]
    public void A_purchase_ends_though_the_server_has_closed_for_repairs()
    {
        store.OnPayment = () => game.Refuse("ERR_MAINTENANCE_MODE");
        var purchase = game.Test.Stage.Instance<PurchaseManager>().StartPurchaseItem(Jade);
        game.WaitFor("SceneMaintenance");
        game.Test.SceneManager.SetScene("SceneTitle");
        game.Test.WaitForServer(() => purchase.IsDone);
        Assert.Equal(PurchaseResult.Failed, game.Test.Run(async () => await purchase));
        Assert.Contains(Jade, store.OwnedProducts);
    }

    PurchaseResult Buy(string notice)
    {
        var result = (PurchaseResult?)null;
        _ = game.Test.Stage.Run(async () => result = await game.Test.Stage.Instance<PurchaseManager>().StartPurchaseItem(Jade));
        if (notice.Length > 0)
        {
            game.Test.WaitForServer(() => game.Test.Texts.Contains(notice));
            game.Test.AnswerDialog("Button_C");
        }
        game.Test.WaitForServer(() => result is not null);
        return result!.Value;
    }

    sealed class Store : IStore
    {
        public List<string> OwnedProducts { get; } = [];

        public BILLING_RESPONSE Response { get; set; }

        public bool CanConsume { get; set; } = true;

        public Action OnPayment { get; set; } = static () => { };

        public string GetSkuValue(string productId) => "much";

        public void StartPurchaseInApp(string productId)
        {
            OnPayment();
            if (Response == BILLING_RESPONSE.RESULT_OK)
                OwnedProducts.Add(productId);
        }

        public BILLING_RESPONSE GetRequestCode() => Response;

        public string[] AlreadyOwnedInfo() => [.. OwnedProducts];

        public string GetPurchase(string productId) => OwnedProducts.Contains(productId) ? "receipt" : "";

        public void ConsumeAsync(string productId)
        {
            if (CanConsume)
                OwnedProducts.Remove(productId);
        }

        public BILLING GetBillingCode() => CanConsume ? BILLING.LISTENER_CONSUME_SUCCESS : BILLING.LISTENER_CONSUME_FAILED;
    }
}
