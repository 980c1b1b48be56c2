namespace Morvesk.Tests;

/// <summary>Building a deck on the screen, and what can be done with it afterwards.</summary>
public sealed class DeckScreenTests
{
    const int XiangYu = CardGame.XiangYu, Spearmen = 110010, JiBu = 110113;

    [Fact]
    public void The_seal_of_the_realm_admits_a_few_cards_of_other_clans()
    {
        var seal = GetId("Seal of the Realm");
        var foreignCards = All.Where(card => card.attribute is not (1 or 9999) && card.belonging != 0 && !GetClans(XiangYu).Contains(card.belonging)).Take(3).Select(card => card.ID).ToArray();
        using var game = Edit(Deck(XiangYu), (XiangYu, 1), (Spearmen, 3), (seal, 1), (foreignCards[0], 1), (foreignCards[1], 1), (foreignCards[2], 1));
        Assert.Equal([Spearmen, seal], game.VisibleCards);
        Assert.Contains("Cards of other clans don't follow Xiang Yu", game.Test.Texts);

        Drag(game, $"CARDLIST_{seal}", "Strip");
        Assert.DoesNotContain("Cards of other clans don't follow Xiang Yu", game.Test.Texts);
        Assert.Equal(5, game.VisibleCards.Count());
        Drag(game, $"CARDLIST_{foreignCards[0]}", "Strip");
        Drag(game, $"CARDLIST_{foreignCards[1]}", "Strip");
        Assert.Empty(GetInvalidCards(game));
        Drag(game, $"CARDLIST_{foreignCards[2]}", "Strip");
        Assert.Equal(foreignCards.Order(), GetInvalidCards(game).Order());
        Drag(game, $"DECKCARD_{foreignCards[1]}", $"CARDLIST_{Spearmen}");
        Assert.Empty(GetInvalidCards(game));
    }

    [Fact]
    public void A_full_deck_accepts_nobody_but_a_new_sub_leader()
    {
        var other = All.First(card => card.sub_general != 0 && card.ID != JiBu && GetClans(XiangYu).Contains(card.belonging)).ID;
        var cards = GetClanCards(Spearmen, 40);
        using var game = Edit(Deck(XiangYu, JiBu, cards), [(XiangYu, 1), (Spearmen, 1), (JiBu, 1), (other, 2), .. Copies(cards)]);
        Assert.Contains("40 / 30", game.Test.Texts);
        Drag(game, $"CARDLIST_{other}", "Strip");
        Assert.Contains("40 / 30", game.Test.Texts);

        Drag(game, $"CARDLIST_{other}", "SUBLEADERBOXCOLLIDER");
        Assert.Equal(other, FindSubLeader(game));
        Assert.False(game.Grid.GetCurretPageList().Single(tile => tile.GetCardID() == JiBu).GetMaskStatus());

        Drag(game, "BUTTON_SUBLEADER", $"CARDLIST_{Spearmen}");
        Assert.Null(FindSubLeader(game));
        Assert.Contains("40 / 30", game.Test.Texts);
    }

    [Fact]
    public void A_card_flies_back_when_the_window_loses_the_focus()
    {
        using var game = Edit(Deck(XiangYu), (XiangYu, 1), (Spearmen, 3));
        game.Test.Press($"CARDLIST_{Spearmen}");
        game.Test.Move(game.Test.Find("Strip").Bounds.Center - game.Test.Find($"CARDLIST_{Spearmen}").Bounds.Center);
        game.Test.Send(new(InputKind.FocusLost));
        game.Test.RunSeconds(1);
        Assert.Contains("0 / 30", game.Test.Texts);
        game.Test.Send(new(InputKind.FocusGained));
        game.Test.Tap($"CARDLIST_{Spearmen}");
        Assert.True(game.Test.Root.Find("Status")!.Active);
    }

    [Fact]
    public void A_card_held_to_be_read_cannot_be_dragged()
    {
        using var game = Edit(Deck(XiangYu), (XiangYu, 1), (Spearmen, 3));
        game.Test.Press($"CARDLIST_{Spearmen}");
        game.Test.RunSeconds(1);
        game.Test.Move(new(0, 300));
        game.WaitFor(SceneName.SceneCardDetail);
        game.Test.Move(new(0, -40));
        game.Test.Release();
        game.Test.Back();
        game.WaitFor(SceneName.SceneDeckChange);
        game.Test.RunSeconds(1);
        Assert.Contains("0 / 30", game.Test.Texts);
        Drag(game, $"CARDLIST_{Spearmen}", "Strip");
        Assert.Contains("1 / 30", game.Test.Texts);
    }

    [Fact]
    public void A_card_is_no_longer_selected_once_its_page_is_turned()
    {
        using var game = Edit(Deck(XiangYu), [(XiangYu, 1), .. Copies(GetClanCards(Spearmen, 60))]);
        var card = $"CARDLIST_{game.VisibleCards.First()}";
        game.Test.Tap(card);
        Assert.True(game.Test.Root.Find("Status")!.Active);
        game.Test.Flick(card, new(-300, 0));
        game.Test.RunSeconds(1);
        Assert.False(game.Test.Root.Find("Status")!.Active);
    }

    [Fact]
    public void The_filter_keeps_what_was_chosen_about_sub_leaders()
    {
        using var game = Edit(Deck(XiangYu), (XiangYu, 1), (Spearmen, 3), (JiBu, 2));
        game.Filter("Button_Sub_0");
        Assert.Equal([Spearmen], game.VisibleCards);
        game.Filter();
        Assert.Equal([Spearmen], game.VisibleCards);
    }

    [Fact]
    public void Once_the_filter_for_sub_leaders_is_reset_no_card_is_dark()
    {
        using var game = Edit(Deck(XiangYu), (XiangYu, 1), (Spearmen, 3), (JiBu, 2));
        game.Test.Tap("Button_SubLeader");
        game.Test.RunSeconds(1);
        Assert.Equal([JiBu], game.VisibleCards);
        game.Filter("Button_Reset");
        Assert.Equal([Spearmen, JiBu], game.VisibleCards);
        Assert.DoesNotContain(game.VisibleCards, id => game.Grid.GetCardInformation(id)!.Node.GetAllInChildren<Image>().Any(image => image.Tint.R == 0.5f));
    }

    [Fact]
    public void Removing_the_seal_also_removes_the_filter_that_it_allowed()
    {
        var seal = GetId("Seal of the Realm");
        using var game = Edit(Deck(XiangYu, 0, seal), (XiangYu, 1), (Spearmen, 3), (seal, 1), (CardGame.HanSpearmen, 1));
        game.Filter("Button_Army_2");
        Assert.Equal([CardGame.HanSpearmen], game.VisibleCards);
        Drag(game, $"DECKCARD_{seal}", $"CARDLIST_{CardGame.HanSpearmen}");
        Assert.Equal([Spearmen, seal], game.VisibleCards);
    }

    /// <param name="warning">None: it is saved at once.</param>
    [Theory]
    [InlineData(29, true, "30")]
    [InlineData(30, true, null)]
    [InlineData(31, true, "31")]
    [InlineData(29, false, "sub-leader")]
    [InlineData(30, true, "other clans", CardGame.HanSpearmen)]
    public void An_unfinished_deck_is_saved_after_a_warning(int count, bool hasSubLeader, string? warning, int clanMember = Spearmen)
    {
        var cards = GetClanCards(clanMember, count);
        using var game = Edit(Deck(XiangYu, hasSubLeader ? JiBu : 0, cards) with { Id = 10001 }, [(XiangYu, 1), (JiBu, 1), .. Copies(cards)]);
        game.Test.Tap("Button_Save");
        game.Test.Tap("Button_Save"); // a double click is one
        if (warning is not null)
        {
            game.Test.WaitForDialog();
            Assert.Contains(game.Test.Texts, text => text.Contains(warning, StringComparison.Ordinal));
            game.Test.AnswerDialog("Button_R");
        }
        game.Test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneSelectDeckMake);
        Assert.Single(game.Calls, "deck/deckUpdate");
    }

    [Fact]
    public void What_could_not_be_saved_is_still_there_and_can_be_saved_again()
    {
        var cards = GetClanCards(Spearmen, 30);
        using var game = Edit(Deck(XiangYu, JiBu, cards), [(XiangYu, 1), (JiBu, 1), .. Copies(cards)]);
        game.Test.Stage.DATA.user_decks = [new() { deck_id = 10001, deck_name = "Mine", general_card_id = XiangYu }];
        game.Refuse("ERR_DECK_CODE"); // one whose notice leaves the player where they are
        Save();
        game.Test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneDeckChange);
        Assert.Contains("30 / 30", game.Test.Texts);

        game.Refuse(null);
        Save();
        game.Test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneSelectDeckMake);

        void Save()
        {
            game.Test.Tap("Button_Save");
            game.WaitFor(SceneName.SceneInputText);
            Assert.Contains("Mine（2）", game.Test.Texts);
            game.Test.Tap("SceneInputText/Button_Accept");
        }
    }

    [Fact]
    public void The_name_of_a_changed_deck_stays_taken()
    {
        var cards = GetClanCards(Spearmen, 30);
        using var game = Edit(Deck(XiangYu, JiBu, cards) with { Id = 10001 }, [(XiangYu, 1), (JiBu, 1), .. Copies(cards)]);
        game.Answers["deck/deckUpdate"] = """{"update_deck":{"deck_id":10001,"deck_name":"Mine"}}""";
        game.Test.Tap("Button_Save");
        game.Test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneSelectDeckMake);

        game.Open(SceneName.SceneDeckChange, new user_decks { deck_name = "Mine", general_card_id = XiangYu, adjutant_general_card_ids = [JiBu], deck_card_ids = cards });
        game.Test.Tap("Button_Save");
        game.WaitFor(SceneName.SceneInputText);
        Assert.Contains("Mine（2）", game.Test.Texts);
    }

    /// <summary>It is nobody's fault that a copy has been sold meanwhile.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(10001, false)]
    public void Only_a_player_with_something_to_lose_is_asked_before_leaving(int id, bool isAsked)
    {
        using var game = Edit(Deck(XiangYu, 0, Spearmen, Spearmen, Spearmen) with { Id = id }, (XiangYu, 1), (Spearmen, 2));
        Assert.Contains("2 / 30", game.Test.Texts);
        game.Test.Back();
        if (isAsked)
            game.Test.AnswerDialog("Button_L");
        game.WaitFor(SceneName.SceneSelectDeckMake);
    }

    [Fact]
    public void Without_a_deck_the_editor_opens_the_deck_box()
    {
        using var game = new CardGame((XiangYu, 1));
        game.Test.SceneManager.SetScene(SceneName.SceneDeckChange);
        game.WaitFor(SceneName.SceneSelectDeckMake);
    }

    static CardGame Edit(TestDeck deck, params (int, int)[] cards)
    {
        var game = new CardGame(cards);
        game.Open(SceneName.SceneDeckChange, new user_decks
        {
            deck_id = deck.Id, deck_name = "Mine", general_card_id = deck.Leader, adjutant_general_card_ids = [deck.SubLeader], deck_card_ids = deck.Cards,
        });
        return game;
    }

    static void Drag(CardGame game, string card, string to)
    {
        game.Test.DragTo(card, to);
        game.Test.RunSeconds(1.5);
    }

    static int? FindSubLeader(CardGame game) => game.Test.Root.Find("BUTTON_SUBLEADER")?.Get<CardInformation>()!.GetCardID();

    /// <summary>Cards of the deck whose clan is written in red.</summary>
    static IEnumerable<int> GetInvalidCards(CardGame game) =>
        from tile in game.Test.Root.Find("Strip")!.GetAllInChildren<CardInformation>()
        where tile.Node.Find("Army") is { Active: true } army && army.GetAllInChildren<Text>().Single().Tint is { R: > 0.9f, G: < 0.5f }
        select tile.GetCardID();

    static staticdata.Card[] All => CardGame.MasterData.sd_Card;

    static int GetId(string name) => All.First(card => card.name == name).ID;

    static int[] GetClans(int leader) => [.. CardGame.MasterData.sd_Clan.Where(clan => clan.leaderid.Contains(leader)).Select(clan => clan.ID)];

    /// <summary>Enough of a card's clan to fill a deck. The dearest come first, so that all others lie before them on the pages.</summary>
    static int[] GetClanCards(int member, int count)
    {
        var clan = All.First(card => card.ID == member).belonging;
        return
        [
            .. All.Where(card => card.belonging == clan && card.sub_general == 0).OrderByDescending(card => card.cost)
                .SelectMany(card => Enumerable.Repeat(card.ID, card.deck_limit)).Take(count),
        ];
    }

    static IEnumerable<(int Card, int Copies)> Copies(int[] cards) => cards.CountBy(card => card).Select(entry => (entry.Key, entry.Value));

    static TestDeck Deck(int leader, int subleader = 0, params int[] cards) => new(0, leader, subleader, cards);

    sealed record TestDeck(int Id, int Leader, int SubLeader, int[] Cards);
}
