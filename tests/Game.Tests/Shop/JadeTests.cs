namespace Morvesk.Tests;

/// <summary>Jade for play money, from the question of the store to the purse, on the real server.</summary>
public sealed class JadeTests : IDisposable
{
    const string Arrived = "Your last purchase has now arrived.";

    readonly PlayedServer server = new();
    readonly MortalLine line = new();
    readonly LaunchedGame game;
    readonly staticdata.ItemPurchase box;

    public JadeTests()
    {
        game = new(server) { Line = line, HasHome = true };
        box = server.MasterData.sd_ItemPurchase[2];
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
    }

    int Jade => game.Stage.DATA.details!.hasCoins;

    string[] Unfinished => new PlayMoneyStore(game.Stage).AlreadyOwnedInfo();

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    public enum Step { Ordered, Paid, Credited, UsedUp }

    [Theory]
    [InlineData(Step.Ordered, false)]
    [InlineData(Step.Paid, true)]
    [InlineData(Step.Credited, true)]
    [InlineData(Step.UsedUp, false)]
    public void Killed_after_any_step_the_next_way_home_finishes_the_purchase(Step last, bool isTold)
    {
        var jade = Jade;
        var purchase = Buy();
        game.Until(() => game.Test.Texts.Contains("Play money"));
        if (last != Step.Ordered)
        {
            line.Dies = last switch { Step.Paid => Death.Unheard, Step.Credited => Death.Unanswered, _ => Death.None };
            game.Answer("Play money", "Button_R");
            game.Until(() => line.IsDead || purchase.IsDone);
        }

        line.Dies = Death.None;
        Assert.Equal(isTold, ComesHome());
        Assert.Equal(jade + (last == Step.Ordered ? 0 : box.coin), Jade);
        Assert.Empty(Unfinished);
        Assert.False(ComesHome());
    }

    [Fact]
    public void Who_does_not_pay_gets_nothing_and_can_try_again()
    {
        var jade = Jade;
        var purchase = Buy();
        game.Answer("Play money", "Button_L");
        game.Answer("Nothing bought", "Button_C");
        game.Until(() => purchase.IsDone);
        Assert.Equal(jade, Jade);

        purchase = Buy();
        game.Answer("Play money", "Button_R");
        game.Until(() => purchase.IsDone);
        Assert.Equal(jade + box.coin, Jade);
    }

    Routine Buy() => game.Stage.Instance<PurchaseManager>().StartPurchaseItem(box.product_id);

    /// <summary>Starts the game anew.</summary>
    /// <returns>Whether the player was told of a purchase.</returns>
    bool ComesHome()
    {
        var isTold = false;
        game.Launch();
        game.Until(() =>
        {
            isTold |= game.Test.Texts.Contains(Arrived);
            return game.Test.Screen?.SceneID == "SceneHomeMyPage" && !game.Test.SceneManager.isLock();
        }, act: true);
        return isTold;
    }

    enum Death { None, Unheard, Unanswered }

    /// <summary>Falls silent for good before or after the server has heard the next call.</summary>
    sealed class MortalLine() : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
    {
        public Death Dies { get; set; }

        public bool IsDead { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            var death = Dies;
            var answer = death == Death.Unheard ? null : await base.SendAsync(request, end);
            if (death == Death.None)
                return answer!;
            answer?.Dispose();
            IsDead = true;
            await Task.Delay(Timeout.Infinite, end);
            throw new HttpRequestException("The line is dead.");
        }
    }
}
