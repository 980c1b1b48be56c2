namespace Morvesk.Tests;

/// <summary>From the card packs of the shop to new cards.</summary>
public sealed class PackTests : IDisposable
{
    const int AnyCard = 1, TenBanners = 2;

    readonly HomeGame game = new();
    readonly TestStage test;

    public PackTests()
    {
        test = game.Test;
        game.Answers["Shop/getShopGoodsList"] = """{"shop_data":[{"shop_item_id":1},{"shop_item_id":2}],"gacha_ticket":[{"ticket_id":12,"ticket_num":9}]}""";
        (game.Player.cp, test.Stage.DATA.details) = (1300, new() { hasCoins = 100 });
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, 99, "")]
    [InlineData(3, 4, "")]
    [InlineData(3, 9, "lamp")]
    [InlineData(3, 29, "wheel")]
    [InlineData(3, 30, "lamp wheel")]
    [InlineData(4, 19, "lamp wheel")]
    [InlineData(4, 20, "beast")]
    [InlineData(4, 99, "lamp wheel beast")]
    public void The_signs_of_the_stage_never_promise_too_much(int best, int r, string signs)
    {
        var (lamp, wheel, beast) = PackSigns.SetKakuhenRate(best, r);
        Assert.Equal(signs, string.Join(' ', new[] { lamp ? "lamp" : "", wheel ? "wheel" : "", beast ? "beast" : "" }.Where(sign => sign.Length > 0)));
    }

    [Theory]
    [InlineData(AnyCard, "Chances in packs 1 to 10 | 2.00000% | 10.00000% | 28.00000% | 60.00000% | 0.66666% | 3.33333% | 9.33333% | 20.00000%")]
    [InlineData(TenBanners, "Chances in packs 1 to 9 | 2.00000% | 0.66666% | Chances in pack 10 | 15.00000% | 85.00000% | 5.00000% | 28.33333%")]
    public void The_chances_shown_are_the_real_ones(int pack, string texts)
    {
        // Three cards of each rarity, however many there are today.
        foreach (var rarity in test.Stage.SD.GachaRateList!.SelectMany(table => table.rarity))
            rarity.items = [.. rarity.items.Take(3).Select(card => new GachaRateItemData { id = card.id, rate = rarity.sum / 3 })];
        test.AddScene(SceneName.SceneGachaRate, new SceneGachaRate.GachaRateParams(pack, null));
        Assert.Empty(texts.Split(" | ").Except(test.Texts));
    }

    [Fact]
    public void Ten_packs_are_bought_only_once_then_opened_and_shown()
    {
        var cards = test.Stage.SD.sd_Card.Where(card => card.pack != 0).Take(2).Select(card => card.ID).ToArray();
        SetBoughtCards([.. Enumerable.Repeat(cards[0], 9), cards[1]]);
        Choose("Button_Cost_1");
        Assert.Contains(test.Texts, text => text.Contains("Roll of the Drums × 10") && text.Contains("500"));
        Assert.Contains("You have 1,300. Afterwards: <color=#FF9C00>800</color>", test.Texts);

        var yes = test.Stage.Window.ToPixels(test.Find("Button_Yes").Bounds.Center);
        // Two quick taps.
        foreach (var input in (Input[])[Input.Press(yes), Input.Release(yes), Input.Press(yes), Input.Release(yes)])
            test.Stage.Inputs.Add(input);
        test.RunUntil(() => test.Root.Find("SkipButton") is { ActiveInTree: true } && !test.SceneManager.isLock());
        test.Tap("SkipButton");
        game.WaitFor(SceneName.SceneHomeShopPackResult);
        Assert.Contains("x9", test.Texts);
        Assert.Single(game.Calls, "Shop/buyShopGoods");
        Assert.Equal(10, game.GetSentValue("Shop/buyShopGoods", "buy_item_num"));

        test.Tap("SceneHomeShopPackResult/Button_Back");
        game.WaitFor(SceneName.SceneShopGacha);
        Assert.Single(game.Calls, "Shop/getShopGoodsList");
    }

    [Fact]
    public void When_packs_open_by_themselves_a_tap_on_any_of_them_continues()
    {
        SetBoughtCards([.. Enumerable.Repeat(test.Stage.SD.sd_Card.First(card => card.pack != 0).ID, 10)]);
        test.SetScene(SceneName.SceneShopGacha, AnyCard);
        test.Tap("Toggle");
        Assert.True(test.Stage.LocalStore.GetPackAutoPerform());
        Choose("Button_Cost_1");
        test.Tap("Button_Yes");
        test.RunUntil(() => test.Texts.Contains("Drag it up into the wheel"));
        test.RunSeconds(1);
        test.Drag("Orb", new System.Numerics.Vector2(0, 200));
        test.RunUntil(() => test.Texts.Contains("Tap to go on."));
        test.RunSeconds(1);
        test.Tap("Pack_3");
        game.WaitFor(SceneName.SceneHomeShopPackResult);
    }

    [Theory]
    [InlineData("Button_Cost_0")]
    [InlineData("Button_Cost_1")]
    public void A_price_that_the_player_cannot_pay_cannot_be_chosen(string cost)
    {
        game.Player.cp = 499;
        Choose(cost, isDisabled: true);
        Assert.Equal(SceneName.SceneGachaSelectCost, test.Screen!.SceneID);
    }

    [Fact]
    public void A_player_who_lacks_jade_is_told_where_there_is_some()
    {
        test.Stage.DATA.details!.hasCoins = 99;
        Choose("Button_Cost_2", isDisabled: true);
        Assert.Contains("Not enough jade", test.Texts);

        // What was bought is seen at once, even behind the question.
        test.AnswerDialog("Button_L");
        test.SceneManager.AddScene(SceneName.ScenePurchaseConfirm);
        game.WaitFor(SceneName.ScenePurchaseConfirm);
        test.Stage.DATA.details!.hasCoins = 7099;
        test.SceneManager.RemoveScene(SceneName.ScenePurchaseConfirm);
        test.RunUntil(() => test.Texts.Count(text => text.Contains("7,099")) > 1);
    }

    [Fact]
    public void After_an_expired_offer_the_shop_shows_what_is_left()
    {
        Choose("Button_Cost_1");
        game.Refuse("ERR_SHOP_TIMELIMIT");
        test.Tap("Button_Yes");
        test.WaitForDialog();
        game.Refuse(null);
        game.Answers["Shop/getShopGoodsList"] = """{"shop_data":[{"shop_item_id":2}]}""";
        test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneShopGacha);
        Assert.DoesNotContain(test.Texts, text => text.Contains("Roll of the Drums"));
    }

    [Fact]
    public void A_double_tap_on_a_price_does_not_buy()
    {
        test.Stage.DATA.gacha_ticket = [new() { ticket_id = 12, ticket_num = 9 }];
        test.SetScene(SceneName.SceneGachaSelectCost, new SceneGachaSelectCost.GachaCostParam(AnyCard, 1, (_, _, _) => { }));
        test.Tap("Button_Cost_0");
        test.RunSeconds(0.15);
        test.Tap("Button_Cost_0"); // "Yes" is in the same place by now
        test.RunSeconds(1);
        Assert.DoesNotContain("Shop/buyShopGoods", game.Calls);
        test.Tap("Button_Yes");
        test.RunUntil(() => game.Calls.Contains("Shop/buyShopGoods"));
    }

    [Fact]
    public void The_player_can_buy_as_many_packs_as_their_copper_allows()
    {
        (int, int, int)? bought = null;
        test.SetScene(SceneName.SceneHomeShopPackConfirm, new SceneHomeShopPackConfirm.GachaData(AnyCard, 1, ItemKind.Copper, ItemKind.Copper, 200, (id, cost, number) => bought = (id, cost, number)));
        Assert.Contains("Buy 6", test.Texts);
        test.Tap("DownBuyNum");
        test.Tap("Button_Buy");
        game.WaitFor(SceneName.SceneShopConfirm);
        test.Tap("Button_Yes");
        test.RunUntil(() => bought is not null);
        Assert.Equal((AnyCard, ItemKind.Copper, 5), bought);
        Assert.Equal(5, game.GetSentValue("Shop/buyShopGoods", "buy_item_num"));
    }

    [Fact]
    public void Each_pack_can_be_reached_from_the_list()
    {
        test.SceneManager.SetScene(SceneName.SceneShopGachaList);
        game.WaitFor(SceneName.SceneShopGachaList);
        test.Tap($"Button_Gacha_{TenBanners}");
        game.WaitFor(SceneName.SceneShopGacha);
        // These come only in tens.
        Assert.True(test.Root.Find("Button_10") is not null && test.Root.Find("Button_1") is not { ActiveInTree: true });
    }

    [Theory]
    [InlineData(29, false)]
    [InlineData(31, true)]
    public void The_orb_flies_on_if_dragged_far_enough(float units, bool flies)
    {
        test.Stage.DATA.buy_result = new() { card_list = [new() { card_ids = [test.Stage.SD.sd_Card.First(card => card.pack != 0).ID] }] };
        test.SetScene(SceneName.SceneHomeShopPackPerform, new ShopParts.BUYDATA(AnyCard, 1, 1));
        test.RunSeconds(3);
        test.Drag("Orb", new System.Numerics.Vector2(0, units));
        test.RunSeconds(4);
        Assert.Equal(flies, test.Sounds.Contains($"effect {SE.CardDealt}"));
        // It only hops when it is tapped.
        Assert.DoesNotContain($"effect {SE.Touch}", test.Sounds);
    }

    void SetBoughtCards(int[] cards) => game.Answers["Shop/buyShopGoods"] =
        $$"""{"buy_result":{"shop_item_id":1,"buy_possible":1,"card_list":[{{string.Join(',', cards.Select(id => $$"""{"card_ids":[{{id}}]}"""))}}]} }""";

    /// <summary>Asks for ten packs, and how to pay.</summary>
    void Choose(string cost, bool isDisabled = false)
    {
        test.SceneManager.SetScene(SceneName.SceneShopGacha, AnyCard);
        game.WaitFor(SceneName.SceneShopGacha);
        test.Tap("Button_10");
        game.WaitFor(SceneName.SceneGachaSelectCost);
        test.Tap(cost);
        if (isDisabled)
            test.RunSeconds(1);
        else
            game.WaitFor(SceneName.SceneShopConfirm);
    }
}
