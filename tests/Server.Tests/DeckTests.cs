namespace Morvesk.Server.Tests;

public sealed class DeckTests : RunningServer
{
    const int FirstDeck = 10001;

    [Fact]
    public async Task Decks_are_made_changed_and_thrown_away()
    {
        await Game.Start();
        await Game.Call("deck/deckUpdate", Deck(cards: [TestContent.Soldier, 0, TestContent.Guard]));
        var id = Game.Pool.update_deck!.deck_id;
        Assert.Equal((FirstDeck + 1, 2), (id, Game.Pool.update_deck.deck_card_ids.Length));

        await Game.Call("deck/deckNameUpdate", new { deck_id = id, deck_name = "Renamed" });
        await Game.Call("deck/deckDelete", new { deck_id = FirstDeck });
        Assert.Equal(FirstDeck, Game.Pool.delete_deck_id);

        await Game.Start();
        Assert.Equal("Renamed", Assert.Single(Game.Pool.user_decks!).deck_name);
        Assert.Equal(id, Game.Pool.pc!.last_deck_id);
    }

    public static TheoryData<string, object> BadDecks => new()
    {
        { "a name that is too long", Deck(name: new string('a', 25)) },
        { "no name", Deck(name: " ") },
        { "a leader who is none", Deck(leader: TestContent.Soldier) },
        { "a sub-leader who is none", Deck(subLeader: TestContent.Soldier) },
        { "places for many sub-leaders", new { deck_name = "Mine", general_card_id = TestContent.Leader, sleeve = 1, adjutant_general_card_ids = new int[1000] } },
        { "more copies than the player has", Deck(cards: Enumerable.Repeat(TestContent.Soldier, 16)) },
        { "more copies than a deck may have", Deck(subLeader: TestContent.General, cards: [TestContent.General]) },
        { "a leader among the cards", Deck(cards: [TestContent.OtherLeader]) },
        { "a card that does not exist", Deck(cards: [7]) },
        { "a sleeve of somebody else", Deck(sleeve: 2) },
        { "a deck of somebody else", Deck(id: 10007) },
    };

    [Theory]
    [MemberData(nameof(BadDecks))]
    public async Task A_deck_breaks_no_rule(string rule, object deck)
    {
        await Game.Start();
        var before = Game.PlayerState;
        Assert.True(await Game.CallAndGetError("deck/deckUpdate", deck) is not null, rule);

        await Game.Start();
        Assert.Equal(before, Game.PlayerState);
    }

    [Fact]
    public async Task A_player_makes_sixteen_decks_and_can_still_buy_one()
    {
        await Game.Start();
        for (var decks = 1; decks < 16; decks++)
            await Game.Call("deck/deckUpdate", Deck());
        Assert.Equal("ERR_DECK", await Game.CallAndGetError("deck/deckUpdate", Deck()));
        await Game.Call("deck/deckUpdate", Deck(id: FirstDeck));

        await Game.Call("Shop/buyShopGoods", new { shop_item_id = TestContent.Banner, cost_type = TestContent.Copper, buy_item_num = 1 });
        Assert.Equal(17, Game.Pool.user_decks!.Length);
    }

    [Fact]
    public async Task A_code_brings_a_deck_to_another_player()
    {
        await Game.Start();
        await Game.Call("deck/createDeckCode", new { deck_id = FirstDeck });
        Assert.InRange(Game.Pool.deck_code.Length, 1, 12);

        using var friend = new ScriptedGame(Server.LocalAddress);
        await friend.Start();
        Assert.Equal("ERR_DECK_CODE", await friend.CallAndGetError("deck/createCodeDeck", new { deck_code = "no code" }));
        await friend.Call("deck/createCodeDeck", new { deck_code = Game.Pool.deck_code.ToLowerInvariant() });
        Assert.Equal(Game.Pool.user_decks![0].deck_card_ids, friend.Pool.create_deck!.deck_card_ids);
    }

    [Fact]
    public async Task The_finished_decks_of_the_shop_have_codes_too()
    {
        await Game.Start();
        await Game.Call("deck/createCodeDeck", new { deck_code = "ForSale" });
        Assert.Equal((TestContent.OtherLeader, 4), (Game.Pool.create_deck!.general_card_id, Game.Pool.create_deck.deck_card_ids.Length));
    }

    [Fact]
    public async Task A_deck_that_the_server_builds_is_full_and_can_be_kept()
    {
        await Game.Start();
        SetForAllPlayers("$.Cards.Owned[#]", $$"""{"card_id":{{TestContent.Stranger}},"card_num":3}"""); // of another clan

        await Game.Call("deck/autoDeckCreate", new { general_card_id = TestContent.Leader });

        var deck = Game.Pool.create_deck!;
        Assert.Equal((30, TestContent.General), (deck.deck_card_ids.Length, deck.adjutant_general_card_ids[0]));
        Assert.DoesNotContain(TestContent.Stranger, deck.deck_card_ids);
        await Game.Call("deck/deckUpdate", Deck(subLeader: TestContent.General, cards: deck.deck_card_ids, sleeve: deck.sleeve));
    }

    static object Deck(
        int id = 0, string name = "Mine", int leader = TestContent.Leader, int subLeader = 0, IEnumerable<int>? cards = null, int sleeve = 1) => new
    {
        deck_id = id, deck_name = name, general_card_id = leader, adjutant_general_card_ids = new[] { subLeader }, deck_card_ids = cards ?? [], sleeve,
    };
}
