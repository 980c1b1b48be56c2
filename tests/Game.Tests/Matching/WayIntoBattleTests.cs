using static Morvesk.DeckInformation;

namespace Morvesk.Tests;

public sealed class WayIntoBattleTests : IDisposable
{
    readonly HomeGame game = new();
    readonly TestStage test;
    readonly int leader;
    readonly int[] cards;

    public WayIntoBattleTests()
    {
        test = game.Test;
        leader = test.Stage.SD.sd_Leader[0].card_id;
        cards = [.. test.Stage.SD.sd_Card.Where(card => card.attribute is > 1 and < 9000).Select(card => card.ID)];
        DATA.user_cards = [.. cards.Select(id => new user_cards { card_id = id, card_num = 3 })];
        DATA.practice_list = [.. test.Stage.SD.sd_EnemyDeck.Where(deck => deck.open_num == 0)
            .Select(deck => new practice_list { general_card_id = deck.general_card_id, enemy_deck_id = deck.ID })];
        test.Stage.BattleSettings.Initialize();
    }

    DATAPOOL DATA => test.Stage.DATA;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(30, true, 3, Status.READY)]
    [InlineData(29, true, 3, Status.UNDER)]
    [InlineData(31, true, 3, Status.OVER)]
    [InlineData(30, false, 3, Status.NG_SUBLEADER)]
    [InlineData(30, true, 2, Status.UNDER)] // some copies were sold
    public void A_deck_tells_why_it_cannot_fight(int size, bool hasSubLeader, int owned, Status status)
    {
        foreach (var card in DATA.user_cards!.Take(10))
            card.card_num = owned;
        DATA.user_decks = [Deck(10001, size, hasSubLeader), Deck(10002, from: 30)];
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RETRY_FREE);
        Assert.Equal(status, test.Screen!.Node.GetAll<DeckInformation>().First().status);
    }

    [Fact]
    public void The_list_opens_where_the_last_deck_lies_and_shows_all_that_there_are()
    {
        DATA.user_decks = [.. Enumerable.Range(10001, 18).Select(id => Deck(id))];
        game.Player.last_deck_id = 10017;
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RETRY_FREE);
        Assert.Equal(2, test.Screen!.Node.GetAll<PageSnap>().Single().Current);
        Assert.Equal(18, test.Screen!.Node.GetAll<DeckInformation>().Count(tile => tile.CheckUseDeck()));
    }

    [Fact]
    public void A_deck_bears_its_name_as_it_was_typed()
    {
        DATA.user_decks = [Deck(10001), Deck(10002)];
        DATA.user_decks[0].deck_name = "<size=90>Wei";
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RETRY_FREE);
        Assert.True(test.Screen!.Node.GetAll<Text>().Single(text => text.Value == "<size=90>Wei").IsPlain);
    }

    user_decks Deck(int id, int size = 30, bool hasSubLeader = true, int from = 0) => new()
    {
        deck_id = id, deck_name = $"Deck {id}", general_card_id = leader,
        adjutant_general_card_ids = [hasSubLeader ? cards[60] : 0],
        deck_card_ids = [.. Enumerable.Range(0, size).Select(i => cards[from + i / 3])],
    };
}
