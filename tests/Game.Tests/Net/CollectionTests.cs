using R3;

namespace Morvesk.Tests;

public sealed class CollectionTests : IDisposable
{
    const int LeaderCard = 1, Soldier = 2, Jewel = 3, BetterJewel = 4;

    readonly RpcStage test = new();

    public CollectionTests()
    {
        test.MasterData.sd_Card =
        [
            new() { ID = LeaderCard, attribute = 1, pack = 1, name = "Liu Bang" },
            new() { ID = Soldier, attribute = 101, pack = 1, deck_limit = 3 },
            new() { ID = Jewel, attribute = 9999, same_unit = 5, houmotsu_lv = 1 },
            new() { ID = BetterJewel, attribute = 9999, same_unit = 5, houmotsu_lv = 2 },
        ];
        test.MasterData.sd_Leader = [new() { ID = 1, card_id = LeaderCard, deck_name = "Han" }];
        test.MasterData.sd_ConstructionDeck = [new() { ID = 7, deck_default = 1, deck_name = "First", deck_card_ids = [Soldier] }];
    }

    RPCCard RPCCard => test.Stage.RPCCard;

    RPCDeck RPCDeck => test.Stage.RPCDeck;

    public void Dispose() => test.Dispose();

    [Fact]
    public void Changed_cards_show_everywhere_and_new_ones_get_their_mark()
    {
        test.Answer("""{"user_cards":[{"card_id":2,"card_num":4},{"card_id":3,"card_num":1}]}""", () => test.Stage.RPCs.TopIndex());
        var soldier = RPCCard.GetCardParam(Soldier)!;
        var observed = new List<int>();
        soldier.number.Subscribe(observed.Add);
        Assert.True(RPCCard.CheckTotalDestroyPoint());

        test.Answer(
            """{"update_user_card":[{"card_id":2,"card_num":3,"protection":1},{"card_id":4,"card_num":1},{"card_id":4,"card_num":2},{"card_id":99,"card_num":1}]}""",
            () => RPCCard.CreateCardAsync(BetterJewel, 2));

        Assert.Equal([4, 3], observed);
        Assert.Equal(1, soldier.bookmark.Value);
        Assert.Equal([Soldier, Jewel, BetterJewel], RPCCard.GetCardListAll().Select(card => card.ID));
        Assert.Equal((2, true), (RPCCard.GetCardParam(BetterJewel)!.number.Value, RPCCard.GetCardParam(BetterJewel)!.isnew.Value));
        Assert.False(soldier.isnew.Value);
        Assert.Equal([(2, 3), (3, 1), (4, 2), (99, 1)], test.DATA.user_cards!.Select(card => (card.card_id, card.card_num)));
        Assert.Null(test.DATA.update_user_card);
    }

    [Fact]
    public void Another_copy_of_a_card_is_nothing_new()
    {
        test.Answer("""{"user_cards":[]}""", () => test.Stage.RPCs.TopIndex());
        SetSoldierCount(1);
        Assert.True(RPCCard.GetCardParam(Soldier)!.isnew.Value);
        SetSoldierCount(2);
        Assert.False(RPCCard.GetCardParam(Soldier)!.isnew.Value);
        Assert.False(test.Stage.LocalStore.isNew(NEWID.CARD, Soldier));

        void SetSoldierCount(int count) =>
            test.Answer($$"""{"update_user_card":[{"card_id":2,"card_num":{{count}}}]}""", () => test.Stage.RPCs.PresentReceiptAsync(1));
    }

    [Fact]
    public void A_card_received_before_any_screen_opens_is_also_marked_as_new()
    {
        test.Answer("""{"user_cards":[{"card_id":2,"card_num":4}]}""", () => test.Stage.RPCs.TopIndex());
        test.Answer("""{"update_user_card":[{"card_id":3,"card_num":1}]}""", () => test.Stage.RPCs.PresentReceiptAsync(1));
        test.Answer("""{"update_user_card":[{"card_id":4,"card_num":1}]}""", () => test.Stage.RPCStory.GetProceedStory(1, 1));
        Assert.Equal([false, true, true], RPCCard.GetCardListAll().Select(card => card.isnew.Value));
    }

    [Fact]
    public void After_the_title_screen_another_player_sees_their_own_cards()
    {
        test.Answer("""{"user_cards":[{"card_id":2,"card_num":4}]}""", () => test.Stage.RPCs.TopIndex());
        Assert.Equal(1, RPCCard.GetListNum());

        test.Stage.RPCClient.Initialize();
        Assert.Equal(0, RPCCard.GetListNum());
        test.Answer("""{"user_cards":[{"card_id":3,"card_num":1}]}""", () => test.Stage.RPCs.TopIndex());
        Assert.Equal(Jewel, Assert.Single(RPCCard.GetCardListAll()).ID);
    }

    [Fact]
    public void New_master_data_changes_the_cards_in_the_middle_of_the_game()
    {
        test.Answer("""{"user_cards":[{"card_id":2,"card_num":4},{"card_id":99,"card_num":1}]}""", () => test.Stage.RPCs.TopIndex());
        Assert.Equal(1, RPCCard.GetListNum());

        test.MasterData = new() { sd_Card = [new() { ID = Soldier, cost = 5 }, new() { ID = 99, cost = 7 }] };
        Assert.Equal([5, 7], RPCCard.GetCardListAll().Select(card => card.carddata!.cost));
    }

    [Theory]
    [InlineData(1, "")]
    [InlineData(2, "3")]
    public void The_last_copy_of_a_treasure_is_not_used_up_for_itself(int copies, string material)
    {
        test.Answer($$"""{"user_cards":[{"card_id":3,"card_num":{{copies}}},{"card_id":4,"card_num":5}]}""", () => test.Stage.RPCs.TopIndex());
        Assert.Equal(material, string.Join(",", RPCCard.GetHoumotsuList(Jewel, 5, 1).Select(card => card.ID)));
        Assert.Equal((BetterJewel, 0), (RPCCard.GetMixCardID(Jewel), RPCCard.GetMixCardID(BetterJewel)));
    }

    [Fact]
    public void The_shop_knows_at_once_what_was_bought()
    {
        test.Answer("""{"shop_data":[{"shop_item_id":7,"buy_possible":1},{"shop_item_id":8,"buy_possible":1}]}""", () => test.Stage.RPCs.ShopGoodsListAsync(1, 0));
        test.Answer("""{"buy_result":{"shop_item_id":8,"buy_possible":0,"buy_count":3}}""", () => test.Stage.RPCs.ShopBuyGoodsAsync(8, 0, 1, 3));
        Assert.Equal([(1, 0), (0, 3)], test.DATA.shop_data!.Select(row => (row.buy_possible, row.buy_count)));
    }

    [Fact]
    public void A_deck_keeps_its_view_while_it_changes()
    {
        test.Answer("""{"user_decks":[{"deck_id":10001,"deck_name":"Old"}]}""", () => test.Stage.RPCs.TopIndex());
        var old = RPCDeck.GetDeckParam(10001)!;

        test.Answer("""{"update_deck":{"deck_id":10000,"deck_name":"New"}}""", () => test.Stage.RPCs.DeckUpdateAsync(RPCDeck.GetNewDeck(1)));
        Assert.Equal(["New", "Old"], RPCDeck.GetDecksParam().Select(deck => deck.deckname.Value));

        test.Stage.CommonParams.setdeckname = true;
        test.Answer("""{"update_deck":{"deck_id":10001,"deck_name":"Renamed"}}""", () => test.Stage.RPCs.DeckNameUpdateAsync(10001, "Renamed"));
        Assert.Same(old, RPCDeck.GetDeckParam(10001));
        Assert.Equal("Renamed", old.deckname.Value);
        Assert.Equal([10001], test.Stage.LocalStore.GetNewIds(NEWID.DECK));

        test.Answer("""{"delete_deck_id":10001}""", () => test.Stage.RPCs.DeckDeleteAsync(old.deckparam));
        Assert.Equal([10000], RPCDeck.GetDecksParam().Select(deck => deck.GetDeckID()));
        Assert.Empty(test.Stage.LocalStore.GetNewIds(NEWID.DECK));
    }

    [Fact]
    public void The_editor_gets_copies()
    {
        test.Answer("""{"user_decks":[{"deck_id":10000,"deck_card_ids":[2,2]}],"create_deck":{"general_card_id":1,"sleeve":4}}""", () => test.Stage.RPCs.TopIndex());
        foreach (var id in (int[])[7, 10000])
        {
            var copy = RPCDeck.GetCopyDeck(id)!;
            Assert.Equal(0, copy.deck_id);
            copy.deck_card_ids[0] = 9;
        }
        Assert.Equal((Soldier, Soldier), (test.DATA.user_decks![0].deck_card_ids[0], test.MasterData.sd_ConstructionDeck[0].deck_card_ids[0]));
        Assert.Equal(("Han", 30), (RPCDeck.GetNewDeck(1).deck_name, RPCDeck.GetNewDeck(1).deck_card_ids.Length));
        Assert.Equal(("Han", 4), (RPCDeck.GetCreateDeck(0, "", 0)!.deck_name, RPCDeck.GetCreateDeck(0, "", 0)!.sleeve));
    }
}
