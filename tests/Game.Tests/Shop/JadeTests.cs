using Lib;

namespace Morvesk.Tests;

/// <summary>Jade for play money, from the store's question to the purse, on the real server.</summary>
public sealed class JadeTests : IDisposable
{
    const string ArrivalMessage = "The jade that you bought\nhas now arrived.";

    readonly RealServer server = new();
    readonly DyingConnection connection = new();
    readonly LaunchedGame game;
    readonly staticdata.ItemPurchase product;

    public JadeTests()
    {
        game = new(server) { Connection = connection, HasRealHome = true };
        product = server.MasterData.sd_ItemPurchase[2];
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
    }

    int Jade => game.Stage.DATA.details!.hasCoins;

    string[] UnfinishedPurchases => new PlayMoneyStore(game.Stage).AlreadyOwnedInfo();

    string PurchasesFile => Path.Combine(game.Stage.Device.Folder, "purchases.json");

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    public enum Step { Ordered, Paid, Credited, Consumed }

    [Theory]
    [InlineData(Step.Ordered, false)]
    [InlineData(Step.Paid, true)]
    [InlineData(Step.Credited, true)]
    [InlineData(Step.Consumed, false)]
    public void A_purchase_interrupted_after_any_step_is_finished_on_the_next_visit_home(Step last, bool isNotified)
    {
        var jade = Jade;
        var purchase = Buy();
        game.RunUntil(() => game.Test.Texts.Contains("Play money"));
        if (last != Step.Ordered)
        {
            connection.NextDeath = last switch { Step.Paid => Death.BeforeCall, Step.Credited => Death.AfterCall, _ => Death.None };
            game.AnswerDialog("Play money", "Button_R");
            game.RunUntil(() => connection.IsDead || purchase.IsDone);
        }

        connection.NextDeath = Death.None;
        Assert.Equal(isNotified, RestartAndCheckNotice());
        Assert.Equal(jade + (last == Step.Ordered ? 0 : product.coin), Jade);
        Assert.Empty(UnfinishedPurchases);
        Assert.False(RestartAndCheckNotice());
    }

    [Fact]
    public void A_player_who_does_not_pay_gets_nothing_and_can_try_again()
    {
        var jade = Jade;
        var purchase = Buy();
        game.AnswerDialog("Play money", "Button_L");
        game.AnswerDialog("Nothing bought", "Button_C");
        game.RunUntil(() => purchase.IsDone);
        Assert.Equal(jade, Jade);

        purchase = Buy();
        game.AnswerDialog("Play money", "Button_R");
        game.RunUntil(() => purchase.IsDone);
        Assert.Equal(jade + product.coin, Jade);
    }

    [Fact]
    public void What_the_server_never_credits_keeps_nobody_from_going_home()
    {
        var jade = Jade;
        SavePurchases("unheard.of", product.product_id);
        Assert.True(RestartAndCheckNotice());
        Assert.Equal(jade + product.coin, Jade);
        Assert.Equal(["unheard.of"], UnfinishedPurchases);

        game.Test.SceneManager.SetScene("SceneHome");
        game.PlayTo("SceneHomeMyPage");
        Assert.Equal(2, game.Calls.Count(call => call == "Purchase/purchaseStart")); // once for each
    }

    [Fact]
    public void A_silent_server_holds_nobody_up_and_is_asked_again_on_the_next_visit_home()
    {
        var (jade, clock) = (Jade, new ManualClock());
        SavePurchases(product.product_id, "unheard.of");
        game.Stage.Register<IStore>(new PlayMoneyStore(game.Stage));
        game.Stage.Register(new ObservableUniWebRequest(game.Stage.Http, clock));
        connection.NextDeath = Death.BeforeCall;
        Routine retry = game.Stage.Instance<PurchaseManager>().RetryInCompleteTransaction();
        game.RunUntil(() => connection.IsDead);
        Assert.Equal(TimeSpan.FromSeconds(3), clock.DueTime);
        clock.FireTimer();
        game.RunUntil(() => retry.IsDone);

        connection.NextDeath = Death.None;
        game.Run(game.Stage.Instance<PurchaseManager>().RetryInCompleteTransaction);
        Assert.Equal(jade + product.coin, Jade);
    }

    [Fact]
    public void A_file_that_cannot_be_read_for_a_moment_loses_no_purchase()
    {
        SavePurchases(product.product_id);
        game.Stage.Register<IStore>(new PlayMoneyStore(game.Stage));
        using (File.Open(PurchasesFile, FileMode.Open, FileAccess.Read, FileShare.None))
        {
            var purchase = game.Stage.Instance<PurchaseManager>().StartPurchaseItem("morvesk.jade.1");
            game.AnswerDialog("Play money", "Button_R");
            game.AnswerDialog("Nothing bought", "Button_C");
            game.RunUntil(() => purchase.IsDone);
        }
        Assert.Equal([product.product_id], UnfinishedPurchases);
    }

    [Theory]
    [InlineData("4", "")]
    [InlineData("32", "01")]
    public void At_fifteen_only_the_rest_of_the_monthly_limit_can_be_spent(string bought, string remaining)
    {
        var (year, month) = (server.Clock.GetUtcNow().Year - 15, server.Clock.GetUtcNow().Month);
        game.Run(() => game.Stage.RPCs.SetBirth(year, month));
        game.Tap("Button_Purchase");
        foreach (var item in bought)
            BuyItem(item, isAdult: false);
        Assert.Equal(remaining, GetVisibleItems(canBuy: true));
    }

    [Fact]
    public void Each_offer_of_jade_can_be_bought_once_a_month()
    {
        var jade = Jade;
        game.Run(() => game.Stage.RPCs.SetBirth(1990, 1));
        game.Tap("Button_Purchase");
        foreach (var item in "40312")
            BuyItem(item, isAdult: true);
        Assert.Equal((jade + 590, 9430, ""), (Jade, game.Stage.DATA.details!.chargeMoneyThisMonth, GetVisibleItems()));
        Assert.Contains(game.Test.Texts, text => text.StartsWith("Each of these once a month"));

        var now = server.Clock.GetUtcNow();
        server.Clock.Advance(TimeSpan.FromDays(DateTime.DaysInMonth(now.Year, now.Month) + 1 - now.Day));
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Tap("Button_Purchase");
        game.WaitFor(SceneName.ScenePurchase);
        Assert.Equal("01234", GetVisibleItems());
    }

    [Fact]
    public void The_month_of_birth_is_asked_once_and_then_never_again()
    {
        game.Tap("Button_Purchase");
        game.WaitFor(SceneName.ScenePurchaseAge);
        game.Tap("Button_Accept");
        game.Tap("Button_Accept");
        game.Tap("Button_Complete");
        game.WaitFor(SceneName.ScenePurchase);

        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        _ = game.Stage.Run(game.Stage.PurchaseInduction);
        game.AnswerDialog("Not enough jade", "Button_R");
        game.WaitFor(SceneName.ScenePurchase);
    }

    [Fact]
    public void A_quick_tap_takes_the_year_just_typed()
    {
        game.Tap("Button_Purchase");
        game.Tap("Year");
        game.Test.Type("2001");
        var accept = game.Stage.Window.ToPixels(game.Test.Find("Button_Accept").Bounds.Center);
        game.Stage.Inputs.Add(Input.Press(accept));
        game.Test.Send(Input.Release(accept)); // in the same frame
        game.RunUntil(() => game.Test.Texts.Contains("Is this right?"));
        Assert.Contains("2001", game.Test.Texts);
        Assert.DoesNotContain("1997", game.Test.Texts);
    }

    [Theory]
    [InlineData("Year", "9999")]
    [InlineData("Month", "13")]
    public void A_tap_that_corrects_a_field_does_not_accept_the_form(string field, string mistake)
    {
        game.Tap("Button_Purchase");
        game.Tap(field);
        game.Test.Type(mistake);
        game.Tap("Button_Accept");
        Assert.Contains("1997", game.Test.Texts);
        Assert.DoesNotContain("Is this right?", game.Test.Texts);
        game.Tap("Button_Accept");
        game.RunUntil(() => game.Test.Texts.Contains("Is this right?"));
    }

    void BuyItem(char item, bool isAdult)
    {
        game.Tap($"PurchaseItem{item}");
        if (!isAdult)
        {
            game.WaitFor(SceneName.SceneShopParentalConsent);
            game.Tap("Button_Yes");
        }
        game.AnswerDialog("Buy jade?", "Button_R");
        game.AnswerDialog("Play money", "Button_R");
        game.AnswerDialog("Thank you!", "Button_C");
        game.WaitFor(SceneName.ScenePurchase);
    }

    /// <summary>The numbers of the items that are seen.</summary>
    string GetVisibleItems(bool canBuy = false) => string.Concat(
        from button in game.Test.Root.GetAllInChildren<PushButton>()
        where button.IsActive && button.Node.Name.StartsWith("PurchaseItem") && (button.Interactable || !canBuy)
        select button.Node.Name[^1]);

    /// <summary>Leaves purchases unfinished, like a game that was closed too early.</summary>
    void SavePurchases(params string[] products) => File.WriteAllText(PurchasesFile,
        $$"""{"purchases":[{{string.Join(',', products.Select(static (product, token) => $$"""{"productId":"{{product}}","purchaseToken":"{{token}}"}"""))}}]}""");

    Routine Buy() => game.Stage.Instance<PurchaseManager>().StartPurchaseItem(product.product_id);

    /// <summary>Restarts the game.</summary>
    /// <returns>Whether the player was told of a purchase.</returns>
    bool RestartAndCheckNotice()
    {
        var isNotified = false;
        game.Launch();
        game.RunUntil(() =>
        {
            isNotified |= game.Test.Texts.Contains(ArrivalMessage);
            return game.Test.Screen?.SceneID == "SceneHomeMyPage" && !game.Test.SceneManager.isLock();
        }, act: true);
        return isNotified;
    }

    enum Death { None, BeforeCall, AfterCall }

    /// <summary>Falls silent for good before or after the server has heard the next call.</summary>
    sealed class DyingConnection() : DelegatingHandler(new SocketsHttpHandler())
    {
        public Death NextDeath { get; set; }

        public bool IsDead { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var death = request.Method == HttpMethod.Post ? NextDeath : Death.None; // a picture of the home screen may still be on its way
            var answer = death == Death.BeforeCall ? null : await base.SendAsync(request, cancellationToken);
            if (death == Death.None)
                return answer!;
            answer?.Dispose();
            IsDead = true;
            await Task.Delay(Timeout.Infinite, cancellationToken);
            throw new HttpRequestException("The connection is dead.");
        }
    }
}
