namespace Morvesk.Server.Tests;

public sealed class KillTests
{
    /// <summary>The game repeats every purchase until it hears an answer, while the server is killed again and again.</summary>
    [Fact]
    public async Task However_often_the_server_dies_every_purchase_happens_once()
    {
        using var server = new ServerProcess();
        await server.Start();
        using var game = new ScriptedGame(server.Address);
        await game.Start();
        await game.Call("Purchase/purchaseStart", new { pid = "treasury" });
        await game.Call("Purchase/purchaseRegister", new { tr_id = 1, data = "receipt" });
        var (coins, copies) = (game.Pool.pc!.mp, game.Copies(TestContent.Soldier));

        var purchases = 0;
        var killing = server.Kill(times: 15);
        try
        {
            while (!killing.IsCompleted)
                await BuyUntilAnswered(game, key: $"purchase {purchases++}");
        }
        finally
        {
            await killing;
        }

        await game.Start();
        Assert.Equal((coins - purchases, copies + purchases), (game.Pool.pc.mp, game.Copies(TestContent.Soldier)));
    }

    static async Task BuyUntilAnswered(ScriptedGame game, string key)
    {
        while (true)
        {
            try
            {
                await game.Call("Shop/buyShopGoods", new { shop_item_id = TestContent.DrumPack, cost_type = TestContent.Coins, cost_idx = 1, buy_item_num = 1 }, key);
                return;
            }
            catch (HttpRequestException error) when (error.StatusCode is null)
            {
                await Task.Delay(5);
            }
        }
    }
}
