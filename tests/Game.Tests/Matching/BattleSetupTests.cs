using RoomRx;
using static Morvesk.DeckInformation;

namespace Morvesk.Tests;

public sealed class BattleSetupTests : IDisposable
{
    /// <summary>Where the sub-leader is in <see cref="cards"/>: among those of the deck, or not.</summary>
    const int None = -1, InDeck = 0, OutsideDeck = 60;

    /// <summary>From here on they follow other leaders.</summary>
    const int FirstForeignCard = 150;

    readonly HomeGame game = new();
    readonly TestStage test;
    readonly int leader;
    readonly int[] cards;

    public BattleSetupTests()
    {
        test = game.Test;
        leader = test.Stage.SD.sd_Leader[0].card_id;
        var byForeign = test.Stage.SD.sd_Card.Where(card => card.attribute is > 1 and < 9000)
            .ToLookup(card => card.IsForeign(leader, test.Stage.Get<IStaticDataPool>()), card => card.ID);
        cards = [.. byForeign[false].Take(FirstForeignCard), .. byForeign[true]];
        DATA.user_cards = [.. cards.Select(id => new user_cards { card_id = id, card_num = 3 })];
        DATA.practice_list = [.. test.Stage.SD.sd_EnemyDeck.Where(deck => deck.open_num == 0)
            .Select(deck => new practice_list { general_card_id = deck.general_card_id, enemy_deck_id = deck.ID })];
        test.Stage.BattleSettings.Initialize();
    }

    DATAPOOL DATA => test.Stage.DATA;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(29, OutsideDeck, 3, Status.UNDER, "Too few cards")]
    [InlineData(31, OutsideDeck, 3, Status.OVER, "Too many cards")]
    [InlineData(30, None, 3, Status.NG_SUBLEADER, "No sub-leader")]
    [InlineData(30, OutsideDeck, 2, Status.UNDER, "Too few cards")] // some copies were sold
    [InlineData(30, InDeck, 2, Status.NG_SUBLEADER, "No sub-leader")] // and the cards need all the copies that are left
    [InlineData(30, OutsideDeck, 3, Status.NG_CLANS, "Other clans", FirstForeignCard)]
    public void A_deck_says_why_it_cannot_fight(int size, int subLeader, int owned, Status status, string title, int from = 0)
    {
        foreach (var card in DATA.user_cards!.Take(10))
            card.card_num = owned;
        DATA.user_decks = [Deck(10001, size, subLeader, from), Deck(10002, from: 30)];
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RETRY_FREE);
        Assert.Equal(status, test.Screen!.Node.GetAllInChildren<DeckInformation>().First().status);
        test.Tap("Button_Deck_10001");
        test.WaitForDialog();
        Assert.Contains(title, test.Texts);
        test.Tap("Button_R"); // Edit
        game.WaitFor(SceneName.SceneDeckChange);
    }

    [Theory]
    [InlineData(1, 17, 2)]
    [InlineData(10, 3, 1)] // the last one can no longer fight
    [InlineData(1, 99, 0)]
    [InlineData(1, 3, 1, 10009)]
    public void The_list_shows_all_decks_and_opens_at_one_that_can_fight(int firstReady, int lastUsed, int page, int lastChanged = 0)
    {
        DATA.user_decks = [.. Enumerable.Range(1, 18).Select(number => Deck(10000 + number, number < firstReady ? 29 : 30))];
        (game.Player.last_deck_id, test.Stage.RPCDeck.LastDeckId) = (10000 + lastUsed, lastChanged);
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RETRY_FREE);
        Assert.Equal(page, test.Screen!.Node.GetAllInChildren<PageSnap>().Single().Current);
        Assert.Equal(18, test.Screen!.Node.GetAllInChildren<DeckInformation>().Count(tile => tile.deckparam is not null));
    }

    [Fact]
    public void After_a_player_battle_a_free_one_is_against_the_computer_and_on_the_same_field()
    {
        const int field = 11070;
        var settings = test.Stage.BattleSettings;
        DATA.user_decks = [Deck(10001)];
        game.GoHome(new(PartsMenu.PARTSMENUTYPE.MULTI));
        Open("Button_Playermatch");
        Assert.False(settings.IsSolo());
        (settings.deckplayer, settings.boardType, settings.StageID!.Value) = (10001, 3, field);
        test.Tap("Button_Close");
        game.WaitFor(SceneName.SceneHomeMulti);

        Open("Button_Freebattle");
        Assert.Equal((BattleKind.FREE, BattleSettings.LargeBoardType, field), (settings.battle_type, settings.boardType, settings.StageID!.Value));
        Assert.Equal((-1, -1, true, BattleSettings.VS_MODE.NPC), (settings.deckplayer, settings.deckenemy, settings.IsSolo(), settings.vsmode));
        Assert.True(test.Stage.Instance<RoomServiceManager>().IsConnected);

        void Open(string button)
        {
            test.Tap(button);
            game.WaitFor(SceneName.SceneDeckSelect);
        }
    }

    [Fact]
    public void A_puzzle_that_did_not_begin_leaves_the_next_battle_neither_its_name_nor_its_music()
    {
        DATA.user_decks = [Deck(10001)];
        test.SetScene(SceneName.SceneTacticsList, 0);
        game.Refuse();
        test.Tap("Button_Menu_1");
        test.AnswerDialog("Button_C");
        game.Refuse(null);
        game.GoHome(new(PartsMenu.PARTSMENUTYPE.MULTI));
        test.Tap("Button_Freebattle");
        game.WaitFor(SceneName.SceneDeckSelect);
        Assert.Equal(("", 0), (test.Stage.BattleSettings.story_subtitle, test.Stage.BattleSettings.bgm_id));
    }

    [Fact]
    public void An_opponent_unlocked_by_a_victory_is_marked()
    {
        var unlocked = test.Stage.SD.sd_EnemyDeck.First(deck => deck.name == "Sunk Boats");
        DATA.practice_list = [.. DATA.practice_list!, new() { general_card_id = unlocked.general_card_id, enemy_deck_id = unlocked.ID, new_flg = 1 }];
        test.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.FREE_BATTLE);
        Assert.Equal([unlocked.name], test.Root.GetAllInChildren<ScrollSnapItem>()
            .Where(page => page.newicon!.ActiveInTree).Select(page => page.itemparam.name));
    }

    [Fact]
    public void The_players_own_leader_is_offered_last()
    {
        DATA.user_decks = [Deck(10001)];
        test.Stage.BattleSettings.deckplayer = 10001;
        test.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.FREE_BATTLE);
        var own = test.Stage.SD.sd_EnemyDeck.Where(deck => deck.general_card_id == leader).Select(deck => deck.name);
        Assert.Contains(test.Root.GetAllInChildren<ScrollSnapItem>().MaxBy(page => page.itemparam.index)!.itemparam.name, own);
        Assert.DoesNotContain(test.Root.GetAllInChildren<ScrollSnapItem>().MinBy(page => page.itemparam.index)!.itemparam.name, own);
    }

    [Fact]
    public void A_story_is_fought_with_a_deck_of_its_leader()
    {
        var hasContinued = false;
        DATA.user_decks = [Deck(10001), Deck(10002, size: 29), Deck(10003), Deck(10004)];
        DATA.user_decks[0].general_card_id = test.Stage.SD.sd_Leader[1].card_id;
        (test.Stage.Data.Story.leaderid, test.Stage.Data.Story.OnSelectDeck) = (leader, () => hasContinued = true);
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_STORY);
        Assert.Equal(
            [(10003, Status.READY), (10004, Status.READY), (10002, Status.UNDER), (10001, Status.NG_LEADER)],
            test.Screen!.Node.GetAllInChildren<DeckInformation>().Take(4).Select(tile => (tile.deckparam!.GetDeckID(), tile.status)));

        test.Tap("Button_Deck_10001");
        Assert.False(hasContinued);
        test.Tap("Button_Deck_10004");
        test.RunUntil(() => hasContinued);
        Assert.Equal(10004, test.Stage.BattleSettings.deckplayer);
    }

    [Fact]
    public void A_deck_bears_its_name_as_it_was_typed()
    {
        DATA.user_decks = [Deck(10001), Deck(10002)];
        DATA.user_decks[0].deck_name = "<size=90>Wei";
        test.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_RETRY_FREE);
        Assert.True(test.Screen!.Node.GetAllInChildren<Text>().Single(text => text.Value == "<size=90>Wei").IsPlain);
    }

    user_decks Deck(int id, int size = 30, int subLeader = OutsideDeck, int from = 0) => new()
    {
        deck_id = id, deck_name = $"Deck {id}", general_card_id = leader,
        adjutant_general_card_ids = [subLeader == None ? 0 : cards[subLeader]],
        deck_card_ids = [.. Enumerable.Range(0, size).Select(i => cards[from + i / 3])],
    };
}
