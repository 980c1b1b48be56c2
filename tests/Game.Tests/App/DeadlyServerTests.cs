namespace Morvesk.Tests;

public sealed class DeadlyServerTests
{
    const int Cp = 1, Welcome = 1, ChooseYourName = 200;

    [Fact]
    public void The_server_dies_a_hundred_times_and_nothing_is_lost_or_doubled()
    {
        using var server = new PlayedServer();
        using var line = new DeadlyLine(server, new(1));
        using var game = new LaunchedGame(server) { Line = line, HasHome = true };
        var pack = server.MasterData.sd_ShopGacha.Where(row => row.cost_type.Contains(Cp)).MinBy(row => row.cost_num[PriceOf(row)])!;
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        var (player, money, cards) = (Player(), Money() - Received().Money, Cards());
        var before = Money();
        Buy();
        var (price, drawn) = (before - Money(), Cards() - cards);
        (money, cards) = (money - price, Cards());

        line.Danger = 0.3;
        for (var day = 2; line.Deaths < 100; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            game.Launch();
            game.PlayTo("SceneHomeMyPage");
            game.Play(() => game.Stage.RPCs.PresentReceiptAsync(Welcome));
            game.Play(() => game.Stage.RPCs.MissionReceiptAsync(ChooseYourName));
            if (Money() >= price)
            {
                Buy();
                (money, cards) = (money - price, cards + drawn);
            }
            game.Play(() => game.Stage.RPCPc.UpdatePlayerName($"Liu {day}"));
            var (things, copper) = Received();
            Assert.Equal((player, $"Liu {day}", money + copper, cards), (Player(), game.Stage.DATA.pc!.name, Money(), Cards()));
            Assert.Equal(day + 1 + (day > 2 ? 1 : 0), things); // a gift for each day, the present, and the reward of the mission, which is done on the second
        }

        void Buy() => game.Play(() => game.Stage.RPCs.ShopBuyGoodsAsync(pack.shop_item_id, PriceOf(pack), Cp, 1));
        string Player() => game.Stage.DATA.pc!.user_code;
        int Money() => game.Stage.DATA.pc!.cp;
        int Cards() => game.Stage.DATA.user_cards!.Sum(card => card.card_num);
        static int PriceOf(staticdata.ShopGacha pack) => Array.IndexOf(pack.cost_type, Cp);

        (int Things, int Money) Received()
        {
            game.Play(() => game.Stage.RPCPc.ReceivedItemList());
            var list = game.Stage.DATA.received_item_list!;
            return (list.Length, list.Where(item => item.item_type == Cp).Sum(item => item.item_num));
        }
    }
}
