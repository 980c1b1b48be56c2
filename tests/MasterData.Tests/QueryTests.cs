using System.Numerics;

namespace Morvesk.MasterData.Tests;

public sealed class QueryTests : IStaticDataPool
{
    readonly DATAPOOL answers = new();
    readonly DataQueries data;

    public QueryTests() => data = new(this, () => answers);

    public DATAPOOL SD { get; } = new();

    [Theory]
    [InlineData("X", "TOP", "top")]
    [InlineData("X", "HOME", "home")]
    [InlineData("X", "GAME", "first")]
    [InlineData("X", "home", "")]
    [InlineData("x", "HOME", "")]
    [InlineData("X", null, "")]
    public void Texts_are_found_by_their_exact_key_and_table(string key, string? table, string text)
    {
        SD.sd_TableTextTop = [new() { text_id = "X", message = "top" }];
        SD.sd_TableTextHome = [new() { text_id = "X", message = "home" }];
        SD.sd_TableTextGame = [new() { text_id = "X", message = "first" }, new() { text_id = "X", message = "second" }];

        Assert.Equal(text, data.TableText.GetText(key, table));
    }

    [Fact]
    public void Without_the_first_table_no_text_counts_as_loaded()
    {
        SD.sd_TableTextHome = [new() { text_id = "X", message = "home" }];

        Assert.Equal("", data.TableText.GetHomeText("X"));
    }

    [Theory]
    [InlineData(2, 77, "gold")]
    [InlineData(9999, 0, "note")]
    [InlineData(4, 5, "関羽")]
    [InlineData(5, 6, "unkown card")]
    [InlineData(6, 5, "sleeve")]
    [InlineData(8, 5, "emblem")]
    [InlineData(9, 5, "deck")]
    [InlineData(10, 5, "title")]
    [InlineData(3, 5, "Sample Item Name")]
    [InlineData(-1, 5, "Sample Item Name")]
    [InlineData(12, 5, null)]
    [InlineData(8, 6, null)]
    public void An_item_is_named_by_its_type_and_id(int type, int id, string? name)
    {
        SD.sd_ItemCost = [new() { ID = 77, type = 1, name = "silver" }, new() { ID = 1, type = 2, name = "gold" }, new() { type = 9999, name = "note" }];
        SD.sd_Card = [new() { ID = 5, name = "関羽" }];
        SD.sd_ItemSleeve = [new() { ID = 5, name = "sleeve" }];
        SD.sd_ItemEmblem = [new() { ID = 5, name = "emblem" }];
        SD.sd_ConstructionDeck = [new() { ID = 5, deck_name = "deck" }];
        SD.sd_ItemTitle = [new() { ID = 5, name = "title" }];

        if (name is null)
            Assert.Throws<KeyNotFoundException>(() => data.Item.GetItemNameText(type, id));
        else
            Assert.Equal(name, data.Item.GetItemNameText(type, id));
    }

    [Theory]
    [InlineData(2, 7, "by id")]
    [InlineData(2, 8, "by type")]
    [InlineData(2, 0, "by type")]
    [InlineData(3, 0, null)]
    public void The_icon_of_a_price_comes_from_its_id_or_else_its_type(int type, int id, string? icon)
    {
        SD.sd_ItemCost = [new() { ID = 0, type = 1, gra_id = "zero" }, new() { ID = 7, type = 1, gra_id = "by id" }, new() { ID = 9, type = 2, gra_id = "by type" }];

        Assert.Equal(icon, data.Item.FindCurrencyByTypeOrId(type, id)?.gra_id);
    }

    [Fact]
    public void The_abilities_of_a_card_and_the_foreign_cards_it_allows_are_found()
    {
        var card = new Card { ability = [0, 12, 0, 3, 7, 12] };
        SD.sd_Ability = [new() { ID = 7, effects = [71] }, new() { ID = 12, effects = [120, 404] }];
        SD.sd_AbilityEffect = [new() { ID = 71, effect = 49, value = [2, 9] }, new() { ID = 120, effect = 1, value = [5] }];

        Assert.Equal([12, null, 7, 12], card.Ability(this).Select(ability => ability?.ID));
        Assert.Equal(2, card.Gyokuji(this));
        Assert.Equal(0, new Card { ability = [12] }.Gyokuji(this));

        SD.IndexAbilities();
        Assert.Equal([12, null, 7, 12], card.Ability(this).Select(ability => ability?.ID));
    }

    [Fact]
    public void Cards_of_rarity_99_are_worth_nothing()
    {
        SD.sd_Rarity = [new() { ID = 99, sell_price = 50 }, new() { ID = 3, sell_price = 30 }];

        Assert.Equal((0, 30, 0), (data.Card.GetDestroyRarityValue(99), data.Card.GetDestroyRarityValue(3), data.Card.GetDestroyRarityValue(4)));
    }

    [Fact]
    public void A_developer_can_give_every_card_an_ability()
    {
        SD.sd_Card = [new() { ability = [1, 2] }, new()];

        data.Ability.Debug_UpdateCardDataAbility(8);

        Assert.Equal([[8, 2], [8]], SD.sd_Card.Select(card => card.ability));
    }

    [Fact]
    public void The_player_sees_the_emblems_and_shop_states_that_the_server_named()
    {
        SD.sd_ItemEmblem = [new() { ID = 1 }, new() { ID = 2 }, new() { ID = 3 }];
        Assert.Empty(data.Profile.GetEmblemList());
        Assert.Null(data.Shop.GetShopData(4));

        answers.user_emblem = [3, 99, 1];
        answers.shop_data = [new() { shop_item_id = 4, buy_count = 1 }, new() { shop_item_id = 4, buy_count = 2 }];

        Assert.Equal([1, 3], data.Profile.GetEmblemList().Select(emblem => emblem.ID));
        Assert.Equal(1, data.Shop.GetShopData(4)?.buy_count);
    }

    [Fact]
    public void The_areas_of_a_stage_and_what_it_opens_are_found()
    {
        SD.sd_SingleStage =
        [
            new() { ID = 1, main_area_id = "1,2", sub_area_id = "5", release_id = [20, 21], menu_type = 2 },
            new() { ID = 2, conditions = [1] },
            new() { ID = 3, conditions = [9, 1] },
        ];

        Assert.Equal([1, 2, 5], data.Story.GetAllArea(1));
        Assert.Null(data.Story.GetMainArea(2));
        Assert.Empty(data.Story.GetAllArea(2));
        Assert.Equal(2, data.Story.GetNextStory(1));
        Assert.True(data.Story.CheckBattle(1));
        Assert.Throws<KeyNotFoundException>(() => data.Story.CheckBattle(4));

        Assert.Null(data.Story.GetOpenScenario(1));
        answers.story_detail = new() { new_flag = true };
        Assert.Equal([20, 21], data.Story.GetOpenScenario(1));
        Assert.Null(data.Story.GetOpenScenario(2));
    }

    [Fact]
    public void Positions_on_the_story_map_are_stored_in_hundredths()
    {
        Assert.Equal(-2.5f, DataStory.GetSingleStageOffsetY(new() { map_offsetY = 250 }));
        Assert.Equal(-45f, DataStory.GetSingleStageMapRotate(new() { map_rotate = -4500 }));
        Assert.Equal(new Vector2(1.5f, -0.3f), DataStory.GetAreaPos(new() { icon_posx = 150, icon_posy = -30 }));
    }

    [Fact]
    public void Random_tips_are_of_the_right_kind()
    {
        Assert.Null(data.Tips.GetRandomTips());

        SD.sd_Tips = [new() { ID = 1, type = 1 }, new() { ID = 2, type = 0 }, new() { ID = 10001, type = 1 }];

        Assert.Equal(2, data.Tips.GetRandomTips()?.ID);
        Assert.Contains(data.Tips.GetRandomLoadingTips()?.ID, new int?[] { 1, 10001 });
        Assert.Equal(10001, data.Tips.GetLoading1stTips()?.ID);
    }

    [Fact]
    public void Assets_are_named_after_their_records()
    {
        SD.sd_Card = [new() { ID = 5, gra_id = 10042, version = 3 }];
        var card = SD.sd_Card[0];
        var stage = new Stage { gra_id = 12, version = 5 };
        var leader = new Leader { card_id = 5, deck_gra_id = "cao_cao", version = 8 };

        Assert.Equal("10042 card-bundle@v3, 10042_c card-cutin@v3, 10042 card-icon@v3",
            $"{card.AssetCard()} {card.AssetBundleCard()}, {card.AssetCutin()} {card.AssetBundleCutin()}, {card.AssetThumb()} {card.AssetBundleThumb()}");
        Assert.Equal("image_stage_12 image_stage_12L image_stage_mask stage-bundle@v5",
            $"{stage.Asset()} {stage.AssetLarge()} {stage.AssetMask()} {stage.AssetBundle()}");
        Assert.Equal("cao_cao deck-general@v3", $"{leader.Asset()} {leader.AssetBundle(this)}");
        Assert.Equal("img_category_007 img_category_1234", $"{new ShopCategory { category_gra = 7 }.Asset()} {new ShopCategory { category_gra = 1234 }.Asset()}");
        Assert.Equal("particledirector-bundle@v1 particledirector-bundle@v4",
            $"{new AbilityEffect().AssetBundleDirector()} {new Formation { ver = 4 }.AssetBundleDirector()}");
    }

    [Fact]
    public void Names_are_filled_into_adventure_lines() =>
        Assert.Equal("将軍様と義勇軍", TextReplace.MessageReplace("$PLAYER$と$TEAM$"));
}
