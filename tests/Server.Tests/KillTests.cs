namespace Morvesk.Server.Tests;

public sealed class KillTests
{
    /// <summary>The game repeats every purchase and sale until it hears an answer, while the server is killed again and again.</summary>
    [Fact]
    public async Task However_often_the_server_dies_every_purchase_and_sale_happens_once()
    {
        using var server = new ServerProcess();
        await server.Start();
        using var game = new ScriptedGame(server.Address);
        await game.Start();
        await game.Call("Purchase/purchaseStart", new { pid = "treasury" });
        await game.Call("Purchase/purchaseRegister", new { tr_id = 1, data = "receipt" });
        var (coins, merit, copies) = (game.Pool.pc!.mp, game.Pool.pc.ep, game.Copies(TestContent.Soldier));

        var (purchases, sales) = (0, 0);
        var killing = server.Kill(times: 15);
        try
        {
            while (!killing.IsCompleted)
            {
                await CallUntilAnswered(game, "Shop/buyShopGoods", $"purchase {purchases++}",
                    new { shop_item_id = TestContent.DrumPack, cost_type = TestContent.Coins, cost_idx = 1, buy_item_num = 1 });
                if (purchases % 2 == 0)
                    await CallUntilAnswered(game, "card/sellUserCard", $"sale {sales++}", new { card_id = TestContent.Soldier, card_num = 1 });
            }
        }
        finally
        {
            await killing;
        }

        await game.Start();
        Assert.Equal((coins - purchases, merit + 10 * sales, copies + purchases - sales), (game.Pool.pc.mp, game.Pool.pc.ep, game.Copies(TestContent.Soldier)));
    }

    static async Task CallUntilAnswered(ScriptedGame game, string method, string key, object request)
    {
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
