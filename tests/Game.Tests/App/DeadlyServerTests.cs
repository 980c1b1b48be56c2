namespace Morvesk.Tests;

public sealed class DeadlyServerTests
{
    const int Cp = 1;

    [Fact]
    public void The_server_dies_a_hundred_times_and_nothing_is_lost_or_doubled()
    {
        using var server = new PlayedServer();
        using var line = new DeadlyLine(server, new(1));
        using var game = new LaunchedGame(server) { Line = line, HasHome = true };
        var pack = server.MasterData.sd_ShopGacha.Where(row => row.cost_type.Contains(Cp)).MinBy(row => row.cost_num[PriceOf(row)])!;
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        var (player, money, cards) = (Player(), Money(), Cards());
        Buy();
        var (price, drawn) = (money - Money(), Cards() - cards);
        (money, cards) = (Money(), Cards());

        line.Danger = 0.3;
        for (var round = 1; line.Deaths < 100; round++)
        {
            game.Launch();
            game.PlayTo("SceneHomeMyPage");
            if (money >= price)
            {
                Buy();
                (money, cards) = (money - price, cards + drawn);
            }
            game.Play(() => game.Stage.RPCPc.UpdatePlayerName($"Liu {round}"));
            Assert.Equal((player, $"Liu {round}", money, cards), (Player(), game.Stage.DATA.pc!.name, Money(), Cards()));
        }

        void Buy() => game.Play(() => game.Stage.RPCs.ShopBuyGoodsAsync(pack.shop_item_id, PriceOf(pack), Cp, 1));
        string Player() => game.Stage.DATA.pc!.user_code;
        int Money() => game.Stage.DATA.pc!.cp;
        int Cards() => game.Stage.DATA.user_cards!.Sum(card => card.card_num);
        static int PriceOf(staticdata.ShopGacha pack) => Array.IndexOf(pack.cost_type, Cp);
    }
}
