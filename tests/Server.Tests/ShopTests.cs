namespace Morvesk.Server.Tests;

public sealed class ShopTests : RunningServer
{
    [Fact]
    public async Task The_tenth_of_ten_packs_holds_the_rare_card()
    {
        await Game.Start();
        await Game.Call("Shop/getShopGoodsList", new { shop_type_id = 2, shop_category_id = 0 });
        Assert.Equal([TestContent.DrumPack, TestContent.TenPacks], Game.Pool.shop_data!.Select(row => row.shop_item_id));

        await Buy(TestContent.TenPacks, 10);

        var cards = Game.Pool.buy_result!.card_list.Select(pack => Assert.Single(pack.card_ids));
        Assert.Equal([.. Enumerable.Repeat(TestContent.Soldier, 9), TestContent.Rare], cards);
        Assert.Contains(Game.Pool.update_user_card!, card => card is { card_id: TestContent.Rare, card_num: 1 });
    }

    [Fact]
    public async Task A_prebuilt_deck_comes_with_its_cards_as_often_as_it_may_be_bought()
    {
        await Game.Start();
        await Buy(TestContent.Banner, 1);
        Assert.Equal((2, 3), (Game.Pool.user_decks!.Length, Game.Pool.update_user_card!.Single(card => card.card_id == TestContent.Jewel).card_num));

        Assert.Equal("ERR_PRODUCT", await Refusal(TestContent.Banner, 2));
        await Buy(TestContent.Banner, 1);
        Assert.Equal((0, 2), (Game.Pool.buy_result!.buy_possible, Game.Pool.buy_result.buy_count));
        Assert.Equal("ERR_PRODUCT", await Refusal(TestContent.Banner, 1));
    }

    [Fact]
    public async Task Nobody_pays_for_what_he_owns_already()
    {
        await Game.Start();
        await Buy(TestContent.Emblem, 1);
        Assert.Equal([1, 2], Game.Pool.user_emblem!);
        Assert.Equal("ERR_PRODUCT", await Refusal(TestContent.Emblem, 1));
    }

    [Fact]
    public async Task Sales_end_and_purses_are_not_bottomless()
    {
        await Game.Start();
        Assert.Equal("ERR_SHOP_TIMELIMIT", await Refusal(TestContent.OldBanner, 1));
        Grant("$.Purse.Cp", "99");
        Assert.Equal("ERR_TOO_EXPENSIVE", await Refusal(TestContent.Banner, 1));
    }

    [Fact]
    public async Task A_receipt_is_credited_once_also_with_another_order()
    {
        await Game.Start();
        var mp = Game.Pool.pc!.mp;

        await Game.Call("Purchase/purchaseStart", new { pid = "pouch" });
        await Game.Call("Purchase/purchaseRegister", new { tr_id = int.Parse(Game.Pool.param!.tr_id), data = "receipt" });
        Assert.Equal((mp + 110, 3000), (Game.Pool.pc.mp, Game.Pool.details!.chargeMoneyThisMonth));

        await Game.Call("Purchase/purchaseStart", new { pid = "pouch" });
        await Game.Call("Purchase/purchaseRegister", new { tr_id = int.Parse(Game.Pool.param.tr_id), data = "receipt" });
        Assert.Equal((mp + 110, 3000), (Game.Pool.pc.mp, Game.Pool.details.chargeMoneyThisMonth));
    }

    [Fact]
    public async Task Children_spend_no_more_than_their_limit_in_a_month()
    {
        await Game.Start();
        await Game.Call("Purchase/setBirth", new { year = 2012, month = 6 });
        await Game.Call("Purchase/setBirth", new { year = 1980, month = 1 }); // too late
        Assert.Equal("2012-06", Game.Pool.details!.birthYearMonth);

        await Game.Call("Purchase/purchaseStart", new { pid = "pouch" });
        await Game.Call("Purchase/purchaseRegister", new { tr_id = int.Parse(Game.Pool.param!.tr_id), data = "receipt" });
        Assert.Equal("ERR_PLON_VANTLE_AGE_LIMIT", await Game.Refusal("Purchase/purchaseStart", new { pid = "pouch" }));
        Assert.Contains("at your age", Game.Error.error_param);

        Clock.Advance(TimeSpan.FromDays(12)); // it is June
        await Game.Call("Purchase/purchaseStart", new { pid = "pouch" });
    }

    Task Buy(int product, int number) => Game.Call("Shop/buyShopGoods", new { shop_item_id = product, cost_type = TestContent.Cp, buy_item_num = number });

    Task<string?> Refusal(int product, int number) =>
        Game.Refusal("Shop/buyShopGoods", new { shop_item_id = product, cost_type = TestContent.Cp, buy_item_num = number });
}
