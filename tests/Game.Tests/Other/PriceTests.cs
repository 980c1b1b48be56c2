using static Morvesk.ShopTextController;

namespace Morvesk.Tests;

public sealed class PriceTests : IDisposable
{
    const int Coins = 1, Jade = 2, Tickets = 12;

    readonly TestStage test = GameStage.Start();

    public PriceTests()
    {
        test.Stage.DATA.pc = new() { cp = 500, material = [] };
        test.Stage.DATA.details = new() { hasCoins = 20 };
        test.Stage.DATA.gacha_ticket = [new() { ticket_id = 7, ticket_num = 3 }, new() { ticket_id = 7, ticket_num = 9 }];
    }

    Stage Stage => test.Stage;

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(Coins, 0, 500)]
    [InlineData(Jade, 99, 20)]
    [InlineData(Tickets, 7, 3)]
    [InlineData(Tickets, 8, 0)]
    [InlineData(3, 0, 0)]
    public void The_player_can_pay_with_what_they_have(int type, int id, int held)
    {
        Assert.Equal(held, Stage.GetHeldCost(type, id));
        Assert.True(Stage.CostCheck(type, id, held));
        Assert.False(Stage.CostCheck(type, id, held + 1));
        Assert.Equal(type == Jade, Stage.MpInductionCheck(type, id, held + 1));
        Assert.False(Stage.MpInductionCheck(type, id, held));
    }

    [Fact]
    public void Amounts_and_prices_are_written_alike_everywhere()
    {
        Assert.Equal(["0", "1,000", "-1,234,567", "1000"], [EpText(0), CpText(1000), MpText(-1234567), CommonResText(1000)]);
        Assert.Equal(
            ["Your jade: 5", "Jade: 1000", "Pay with jade", "3 jade"],
            [Stage.HeldResourceFull("jade", 5), Stage.CostTextFull("Jade", 1000), Stage.BuyCostMessage("jade"), Stage.OnePackCostText("jade", 3)]);
    }

    [Theory]
    [InlineData(Coins, "Pay with copper")]
    [InlineData(Jade, "Pay with jade")]
    [InlineData(Tickets, "Pay with tickets")]
    [InlineData(3, "?")]
    public void A_button_says_what_to_pay_with(int type, string expected)
    {
        var text = test.Root.Label("?");
        Stage.SetCostText(type, text);
        Assert.Equal(expected, text.Value);
    }

    [Fact]
    public void A_price_comes_with_name_and_icon()
    {
        var cost = Stage.SD.sd_ItemCost.First(row => row.type == Jade);
        var price = new CostDispController(test.Root);
        price.SetTextSize(new(cost.type, cost.ID, 1200), CostDispController.DispSize.medium);
        test.RunUntil(() => price.Node.GetAllInChildren<Image>().Single().Sprite is not null);
        Assert.Equal([$"{cost.name} 1200"], test.Texts);
        Assert.Equal(new(300, 70), price.Node.Size);
    }
}
