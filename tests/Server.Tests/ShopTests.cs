namespace Morvesk.Server.Tests;

public sealed class ShopTests : RunningServer
{
    [Fact]
    public async Task The_tenth_of_ten_packs_holds_the_rare_card()
    {
        await Game.Start();
        await Game.Call("Shop/getShopGoodsList", new { shop_type_id = 2, shop_category_id = 0 });
        Assert.Equal([TestContent.DrumPack, TestContent.GongPack], Game.Pool.shop_data!.Select(row => row.shop_item_id));

        await Buy(TestContent.GongPack, 10);

        var cards = Game.Pool.buy_result!.card_list.Select(pack => Assert.Single(pack.card_ids));
        Assert.Equal([.. Enumerable.Repeat(TestContent.Soldier, 9), TestContent.Rare], cards);
        Assert.Contains(Game.Pool.update_user_card!, card => card is { card_id: TestContent.Rare, card_num: 1 });
    }

    [Fact]
    public async Task A_prebuilt_deck_brings_its_cards_each_time_until_its_limit_is_reached()
    {
        await Game.Start();
        await Buy(TestContent.Banner, 1);
        Assert.Equal((2, 3), (Game.Pool.user_decks!.Length, Game.Pool.update_user_card!.Single(card => card.card_id == TestContent.Jewel).card_num));

        Assert.Equal("ERR_PRODUCT", await BuyAndGetError(TestContent.Banner, 2));
        await Buy(TestContent.Banner, 1);
        Assert.Equal((0, 2), (Game.Pool.buy_result!.buy_possible, Game.Pool.buy_result.buy_count));
        await Game.Call("Shop/getShopGoodsList", new { shop_type_id = 1, shop_category_id = 0 });
        Assert.Equal(0, Game.Pool.shop_data!.Single(row => row.shop_item_id == TestContent.Banner).buy_possible);
        Assert.Equal("ERR_PRODUCT", await BuyAndGetError(TestContent.Banner, 1));
    }

    [Fact]
    public async Task Nobody_pays_for_what_they_already_own()
    {
        await Game.Start();
        await Buy(TestContent.Emblem, 1);
        Assert.Equal([1, 2], Game.Pool.user_emblem!);
        Assert.Equal("ERR_PRODUCT", await BuyAndGetError(TestContent.Emblem, 1));
    }

    [Fact]
    public async Task A_set_that_contains_itself_is_opened_once_and_no_price_means_not_for_sale()
    {
        await Game.Start();
        Assert.Equal("ERR_PRODUCT", await BuyAndGetError(TestContent.Chest, 1));
        await Game.Call("Shop/buyShopGoods", new { shop_item_id = TestContent.Chest, cost_type = TestContent.Jade, cost_idx = 1, buy_item_num = 2 });
        Assert.Equal(2, Assert.Single(Game.Pool.update_user_card!).card_num);
    }

    [Fact]
    public async Task Sales_end_and_purses_are_not_bottomless()
    {
        await Game.Start();
        Assert.Equal("ERR_SHOP_TIMELIMIT", await BuyAndGetError(TestContent.OldBanner, 1));
        SetForAllPlayers("$.Purse.Cp", "99");
        Assert.Equal("ERR_TOO_EXPENSIVE", await BuyAndGetError(TestContent.Banner, 1));
    }

    [Fact]
    public async Task An_order_is_credited_once_and_a_receipt_once()
    {
        await Game.Start();
        var (mp, order) = (Game.Pool.pc!.mp, await Order("pouch"));
        await Credit(order, "receipt");
        Assert.Equal((mp + 110, 3000), (Game.Pool.pc.mp, Game.Pool.details!.chargeMoneyThisMonth));

        await Credit(await Order("pouch"), "receipt");
        Assert.Equal((mp + 110, 3000), (Game.Pool.pc.mp, Game.Pool.details.chargeMoneyThisMonth));
        Assert.Equal("ERR_PRODUCT", await Game.CallAndGetError("Purchase/purchaseRegister", new { tr_id = order, data = "forged" }));
        Assert.Equal("ERR_PRODUCT", await Game.CallAndGetError("Purchase/purchaseRegister", new { tr_id = 99, data = "forged" }));
    }

    [Fact]
    public async Task An_interrupted_purchase_can_be_finished_even_at_the_monthly_limit()
    {
        await Game.Start();
        var order = await Order("ring");
        await Order("pouch"); // does not end the other order, which may be paid by now
        Assert.Equal(order, await Order("ring", "receipt"));
        await Credit(order, "receipt");
        Assert.Equal(0, Game.Pool.purchase!.Single(row => row.product_id == "ring").buy_possible);

        Assert.Equal(order, await Order("ring", "receipt"));
        await Credit(order, "receipt");
        Assert.Equal("ERR_PRODUCT", await Game.CallAndGetError("Purchase/purchaseStart", new { pid = "ring" }));
        Assert.Equal("ERR_PRODUCT", await Game.CallAndGetError("Purchase/purchaseStart", new { pid = "ring", data = "forged" }));

        Clock.Advance(TimeSpan.FromDays(12)); // it is June
        Assert.NotEqual(order, await Order("ring"));
    }

    [Fact]
    public async Task Children_spend_no_more_than_their_limit_in_a_month()
    {
        await Game.Start();
        await Game.Call("Purchase/setBirth", new { year = 2012, month = 6 });
        await Game.Call("Purchase/setBirth", new { year = 1980, month = 1 }); // too late
        Assert.Equal("2012-06", Game.Pool.details!.birthYearMonth);

        var (first, second) = (await Order("pouch"), await Order("ring"));
        await Credit(first, "first");
        Assert.Equal("ERR_PLON_VANTLE_AGE_LIMIT", await Game.CallAndGetError("Purchase/purchaseStart", new { pid = "pouch" }));
        Assert.Contains("at your age", Game.Error.error_param);
        Assert.Equal("ERR_PRODUCT", await Game.CallAndGetError("Purchase/purchaseRegister", new { tr_id = second, data = "second" }));

        Clock.Advance(TimeSpan.FromDays(12)); // it is June
        await Credit(second, "second");
    }

    async Task<int> Order(string product, string receipt = "")
    {
        await Game.Call("Purchase/purchaseStart", new { pid = product, data = receipt });
        return int.Parse(Game.Pool.param!.tr_id);
    }

    Task Credit(int order, string receipt) => Game.Call("Purchase/purchaseRegister", new { tr_id = order, data = receipt });

    Task Buy(int product, int number) => Game.Call("Shop/buyShopGoods", new { shop_item_id = product, cost_type = TestContent.Copper, buy_item_num = number });

    Task<string?> BuyAndGetError(int product, int number) =>
        Game.CallAndGetError("Shop/buyShopGoods", new { shop_item_id = product, cost_type = TestContent.Copper, buy_item_num = number });
}
