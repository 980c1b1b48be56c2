namespace Morvesk.Server.Tests;

public sealed class KillTests : IDisposable
{
    readonly ServerProcess server = new();
    ScriptedGame game = null!;
    int calls;

    /// <summary>The game repeats every call until it hears an answer, while the server is killed again and again.</summary>
    [Fact]
    public async Task However_often_the_server_dies_each_purchase_sale_or_mix_happens_once()
    {
        await server.Start();
        game = new ScriptedGame(server.Address);
        await game.Start();
        await BuyJade("treasury", "receipt");
        var (jade, merit, soldiers) = (game.Pool.pc!.mp, game.Pool.pc.ep, game.CountCopies(TestContent.Soldier));

        var (rounds, successes) = (0, 0);
        var killTask = server.KillRepeatedly(times: 15);
        try
        {
            for (; !killTask.IsCompleted; rounds++)
            {
                await Buy(TestContent.DrumPack, 3);
                await CallUntilAnswered("card/sellUserCard", new { card_id = TestContent.Soldier, card_num = 1 });
                await BuyJade("pouch", $"receipt {rounds}");
                await Buy(TestContent.Chest, 2);
                await CallUntilAnswered("card/mixUserCard",
                    new { base_card_id = TestContent.Jewel, cards = new[] { new { card_id = TestContent.Jewel, card_num = 1 } } });
                successes += game.Pool.card_mix!.success;
            }
        }
        finally
        {
            await killTask;
        }

        await game.Start();
        Assert.Equal((jade + (110 - 3 - 2) * rounds, 3000 * rounds), (game.Pool.pc.mp, game.Pool.details!.chargeMoneyTotal));
        Assert.Equal((merit + 10 * rounds, soldiers + 2 * rounds), (game.Pool.pc.ep, game.CountCopies(TestContent.Soldier)));
        Assert.Equal((rounds - successes, successes), (game.CountCopies(TestContent.Jewel), game.CountCopies(TestContent.PolishedJewel)));
    }

    public void Dispose()
    {
        game?.Dispose();
        server.Dispose();
    }

    Task Buy(int product, int number) =>
        CallUntilAnswered("Shop/buyShopGoods", new { shop_item_id = product, cost_type = TestContent.Jade, cost_idx = 1, buy_item_num = number });

    /// <summary>Each try is a call of its own, as if the game were killed too.</summary>
    async Task BuyJade(string product, string receipt)
    {
        await CallUntilAnswered("Purchase/purchaseStart", new { pid = product }, reusesKey: false);
        await CallUntilAnswered("Purchase/purchaseRegister", new { tr_id = int.Parse(game.Pool.param!.tr_id), data = receipt }, reusesKey: false);
    }

    async Task CallUntilAnswered(string method, object request, bool reusesKey = true)
    {
        var key = reusesKey ? $"call {calls++}" : null;
        while (true)
        {
            try
            {
                await game.Call(method, request, key);
                return;
            }
            catch (HttpRequestException error) when (error.StatusCode is null)
            {
                await Task.Delay(5);
            }
        }
    }
}
