namespace Morvesk.Server.Tests;

public sealed class CardTests : RunningServer
{
    [Fact]
    public async Task Sold_cards_bring_merit_unless_they_are_protected()
    {
        await Game.Start();
        var ep = Game.Pool.pc!.ep;

        await Game.Call("card/protectionUserCard", new { card_id = TestContent.Guard, protection = 1 });
        Assert.Equal(1, Assert.Single(Game.Pool.update_user_card!).protection);
        Assert.Equal("ERR_CARD",
            await Game.CallAndGetError("card/sellSelectUserCards", new { cards = Cards((TestContent.Soldier, 1), (TestContent.Guard, 1)) }));
        await Game.Call("card/sellSelectUserCards", new { cards = Cards((TestContent.Soldier, 2), (TestContent.General, 1)) });

        Assert.Equal(ep + 2 * 10 + 50, Game.Pool.pc.ep);
        Assert.Equal([(TestContent.Soldier, 13), (TestContent.General, 0)], Game.Pool.update_user_card!.Select(card => (card.card_id, card.card_num)));
    }

    [Fact]
    public async Task Surplus_is_what_fits_into_no_deck()
    {
        await Game.Start();
        await Game.Call("card/buyUserCard", new { card_id = TestContent.General, card_num = 3 });

        await Game.Call("card/getSurplusUserCards");
        var surplus = Assert.Single(Game.Pool.card_surplus_sell!);
        Assert.Equal((2, 3, 150), (surplus.rarity, surplus.num, surplus.sell));

        await Game.Call("card/sellSurplusUserCards");
        Assert.Equal(1, Assert.Single(Game.Pool.update_user_card!).card_num);
    }

    [Fact]
    public async Task Merit_lasts_until_its_third_month_ends_and_the_oldest_is_spent_first()
    {
        await Game.Start(); // in May
        Clock.Advance(TimeSpan.FromDays(30));
        await Game.Call("card/sellUserCard", new { card_id = TestContent.Soldier, card_num = 10 });
        await Game.Call("card/buyUserCard", new { card_id = TestContent.Soldier, card_num = 4 });
        Assert.Equal([(5, 100), (6, 100)], Game.Pool.pc!.material.Select(lot => (lot.month, lot.num)));

        Clock.Advance(TimeSpan.FromDays(51)); // it is August
        await Game.Start();
        Assert.Equal(100, Game.Pool.pc.ep);

        Clock.Advance(TimeSpan.FromDays(310)); // it is June again, and last June's merit has expired
        await Game.Start();
        await Game.Call("card/sellUserCard", new { card_id = TestContent.Soldier, card_num = 1 });
        Assert.Equal(10, Game.Pool.pc.ep);
    }

    [Theory]
    [InlineData(TestContent.Jewel, 1, TestContent.PolishedJewel)] // each copy adds half the chance
    [InlineData(TestContent.PolishedJewel, 0, TestContent.PolishedJewel)] // copies add nothing
    public async Task Mixing_spends_treasures_to_raise_another_of_their_kind(int treasure, int success, int result)
    {
        await Game.Start();
        SetForAllPlayers("$.Cards.Owned", $$"""[{"card_id":{{treasure}},"card_num":3}]""");
        Assert.Equal("ERR_CARD", await Game.CallAndGetError("card/mixUserCard", new { base_card_id = treasure, cards = Cards((treasure, 3)) }));
        Assert.Equal("ERR_CARD", await Game.CallAndGetError("card/mixUserCard", new { base_card_id = treasure, cards = Cards((treasure, 1), (treasure, 1)) }));

        await Game.Call("card/mixUserCard", new { base_card_id = treasure, cards = Cards((treasure, 2)) });

        Assert.Equal((success, result), (Game.Pool.card_mix!.success, Game.Pool.card_mix.new_id));
        await Game.Call("Top/index");
        Assert.Equal(result, Assert.Single(Game.Pool.user_cards!, card => card.card_num > 0).card_id);
    }

    static object[] Cards(params (int Id, int Number)[] cards) => [.. cards.Select(card => new { card_id = card.Id, card_num = card.Number })];
}
