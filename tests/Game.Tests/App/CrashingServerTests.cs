namespace Morvesk.Tests;

public sealed class CrashingServerTests
{
    const int Cp = 1, Mp = 2, Welcome = 1, ChooseYourName = 200;

    [Fact]
    public void The_server_dies_a_hundred_times_and_nothing_is_lost_or_doubled()
    {
        using var server = new RealServer();
        using var connection = new CrashingServerConnection(server, new(1));
        using var game = new LaunchedGame(server) { Connection = connection, HasRealHome = true };
        var pack = server.MasterData.sd_ShopGacha.Where(row => row.cost_type.Contains(Cp)).MinBy(row => row.cost_num[GetPriceIndex(row)])!;
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        var (player, money, jade, cards) = (GetPlayerCode(), GetMoney() - FetchReceived().Money, GetJade() - FetchReceived().Jade, CountCards());
        var before = GetMoney();
        Buy();
        var (price, drawn) = (before - GetMoney(), CountCards() - cards);
        (money, cards) = (money - price, CountCards());

        connection.CrashChance = 0.3;
        for (var day = 2; connection.CrashCount < 100; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            game.Launch();
            game.PlayTo("SceneHomeMyPage");
            game.Run(() => game.Stage.RPCs.PresentReceiptAsync(Welcome));
            game.Run(() => game.Stage.RPCs.MissionReceiptAsync(ChooseYourName));
            if (GetMoney() >= price)
            {
                Buy();
                (money, cards) = (money - price, cards + drawn);
            }
            jade += BuyJade($"receipt {day}");
            game.Run(() => game.Stage.RPCPc.UpdatePlayerName($"Liu {day}"));
            var (itemCount, receivedMoney, receivedJade) = FetchReceived();
            Assert.Equal((player, $"Liu {day}", money + receivedMoney, jade + receivedJade, cards),
                (GetPlayerCode(), game.Stage.DATA.pc!.name, GetMoney(), GetJade(), CountCards()));
            Assert.Equal(day + 1 + (day > 2 ? 1 : 0), itemCount); // a gift for each day, the present, and the reward of the mission, which is done on the second
        }

        void Buy() => game.Run(() => game.Stage.RPCs.ShopBuyGoodsAsync(pack.shop_item_id, GetPriceIndex(pack), Cp, 1));
        string GetPlayerCode() => game.Stage.DATA.pc!.user_code;
        int GetMoney() => game.Stage.DATA.pc!.cp;
        int GetJade() => game.Stage.DATA.pc!.mp;
        int CountCards() => game.Stage.DATA.user_cards!.Sum(card => card.card_num);
        static int GetPriceIndex(staticdata.ShopGacha pack) => Array.IndexOf(pack.cost_type, Cp);

        // Each product once a month.
        int BuyJade(string receipt)
        {
            game.Run(() => game.Stage.RPCs.GetPurchaseList());
            if (Array.Find(game.Stage.DATA.purchase!, product => product.buy_possible != 0) is not { } product)
                return 0;
            game.Run(() => game.Stage.RPCs.PurchaseStart(product.product_id, ""));
            game.Run(() => game.Stage.RPCs.PurchaseRegister(int.Parse(game.Stage.DATA.param!.tr_id), receipt));
            return product.coin;
        }

        (int Count, int Money, int Jade) FetchReceived()
        {
            game.Run(() => game.Stage.RPCPc.ReceivedItemList());
            var list = game.Stage.DATA.received_item_list!;
            return (list.Length, GetAmount(Cp), GetAmount(Mp));

            int GetAmount(int currency) => list.Where(item => item.item_type == currency).Sum(item => item.item_num);
        }
    }
}
