using static Morvesk.ShopParts;

namespace Morvesk.Tests;

/// <summary>Sleeves and emblems for copper or jade, treasures for merit.</summary>
public sealed class GoodsTests : IDisposable
{
    readonly HomeGame game = new();
    readonly TestStage test;

    public GoodsTests()
    {
        test = game.Test;
        (game.Player.cp, test.Stage.DATA.details) = (2000, new() { hasCoins = 60 });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_nobody_needs_twice_is_sold_once()
    {
        var sleeve = Open(SceneName.SceneHomeShopItem, ShopType.Customize, "Clouds");
        game.Answers["Shop/buyShopGoods"] = $$"""{"pc":{"cp":500,"tutorial_id":403},"buy_result":{"shop_item_id":{{sleeve}},"buy_possible":0,"buy_count":1} }""";
        test.Tap("Button_Cp_0");
        game.WaitFor(SceneName.SceneShopConfirm);
        test.Tap("Button_Yes");
        test.WaitForDialog();
        Assert.Contains("Now yours: Clouds", test.Texts);
        Assert.Contains("Bought", test.Texts);
        Assert.Contains("500", test.Texts);
        Assert.All((string[])["Button_Cp_0", "Button_Mp_0"], price => Assert.False(test.Find(price).Get<PushButton>()!.Interactable));
    }

    [Fact]
    public void A_player_who_lacks_jade_is_told_where_it_comes_from()
    {
        Open(SceneName.SceneHomeShopItem, ShopType.Customize, "Clouds");
        test.Tap("Button_Mp_0");
        test.WaitForDialog();
        Assert.Contains("Not enough jade", test.Texts);
    }

    [Theory]
    [InlineData("War Drum", 500, 10, "500")]
    [InlineData("Seal of the Realm", 500, 2, "400")]
    public void As_many_treasures_are_offered_as_the_merit_buys(string treasure, int merit, int count, string price)
    {
        game.Player.material = [new() { num = merit, limit = int.MaxValue }];
        Open(SceneName.SceneShopHoumotsuList, ShopType.Houmotsu, treasure);
        test.Tap("Button_Material_0");
        game.WaitFor(SceneName.SceneShopHoumotsu);
        Assert.Contains($"Take {count}", test.Texts);
        Assert.Contains(price, test.Texts);
    }

    [Fact]
    public void A_player_who_lacks_merit_is_told_where_it_comes_from()
    {
        game.Player.material = [new() { num = 500, limit = int.MaxValue }];
        Open(SceneName.SceneShopHoumotsuList, ShopType.Houmotsu, "Thunder-Fire");
        test.Tap("Button_Material_0");
        test.WaitForDialog();
        Assert.Contains("Not enough merit", test.Texts);
    }

    [Fact]
    public void A_set_that_contains_itself_is_opened_once()
    {
        const int set = 77;
        var sleeve = test.Stage.SD.sd_ItemSleeve[1].ID;
        test.Stage.SD.sd_ShopItem = [new() { shop_item_id = set, item_type = [11, 6], item_id = [set, sleeve] }];
        test.Stage.DATA.shop_data = [new() { shop_item_id = set, shop_type_id = 1, shop_title_id = test.Stage.SD.sd_ShopTitle[0].shop_title_id }];
        var list = test.Stage.ShopItemList;
        list.RPC2ShopItem(ShopType.Customize);
        list.SetItemDetailList(list.titleList[0].shop_title_id);
        Assert.Equal(sleeve, Assert.Single(list.GetShopItemDetail(set).content).content_id);
    }

    /// <summary>Opens a shop with one thing in it, and returns that thing's number.</summary>
    int Open(string scene, ShopType type, string name)
    {
        var item = test.Stage.SD.sd_ShopItem.First(item => item.name == name);
        game.Answers["Shop/getShopGoodsList"] =
            $$"""{"shop_data":[{"shop_item_id":{{item.shop_item_id}},"shop_type_id":{{(int)type}},"shop_title_id":{{item.shop_category_id}},"buy_possible":1}]}""";
        test.SceneManager.SetScene(scene, new SHOPDATA(type));
        game.WaitFor(scene);
        return item.shop_item_id;
    }
}
