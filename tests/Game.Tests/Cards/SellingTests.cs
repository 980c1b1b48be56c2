namespace Morvesk.Tests;

public sealed class SellingTests
{
    const int ChuSpearmen = 110010;

    [Fact]
    public void Dragged_cards_are_sold_together_and_a_protected_one_leaves_the_list()
    {
        using var game = new CardGame((ChuSpearmen, 3), (CardGame.HanSpearmen, 2));
        game.Answers["card/sellSelectUserCards"] = $$$"""
            {"pc":{"month":5,"material":[{"num":510,"month":5,"limit":{{{HomeGame.Now + 1000000}}}}]},"update_user_card":[{"card_id":{{{ChuSpearmen}}},"card_num":1}]}
            """;
        game.Open(SceneName.SceneCardsSelectDestroy);
        foreach (var card in (int[])[ChuSpearmen, ChuSpearmen, CardGame.HanSpearmen])
        {
            game.Test.DragTo($"CARDLIST_{card}", "Strip");
            game.Test.RunSeconds(1);
        }
        Assert.Contains("515", game.Test.Texts);
        Assert.Contains("Selling 2", game.Test.Texts);

        // Sideways is for the pages, whatever happens afterwards.
        game.Test.Press($"CARDLIST_{ChuSpearmen}");
        game.Test.Move(new(-230, 0));
        game.Test.Move(new(0, 400));
        game.Test.Release();
        game.Test.RunSeconds(1);
        Assert.Contains("515", game.Test.Texts);

        game.Test.Hold($"DECKCARD_{CardGame.HanSpearmen}", 1);
        game.WaitFor(SceneName.SceneCardDetail);
        game.Test.Stage.RPCCard.GetCardParam(CardGame.HanSpearmen)!.bookmark.Value = 1;
        game.Test.Back();
        game.WaitFor(SceneName.SceneCardsSelectDestroy);
        Assert.Contains("510", game.Test.Texts);

        game.Test.Tap("Button_Sell");
        game.WaitFor(SceneName.SceneCardsDestroy);
        game.Test.Tap("SceneCardsDestroy/Button_Ok");
        game.Test.AnswerDialog("Button_C");
        game.Test.RunSeconds(1);
        Assert.Single(game.Calls, "card/sellSelectUserCards");
        Assert.Null(game.Test.Root.Find($"DECKCARD_{ChuSpearmen}"));
        Assert.DoesNotContain("Selling 2", game.Test.Texts);
    }

    [Fact]
    public void The_bill_says_what_the_cards_are_worth_and_is_paid_once()
    {
        const int ChuLancers = 110020, OxCaravan = 120040;
        using var game = new CardGame((ChuLancers, 3), (OxCaravan, 2));
        game.Open(SceneName.SceneCardsSelectDestroy);
        foreach (var card in (int[])[ChuLancers, OxCaravan, ChuLancers, OxCaravan, ChuLancers])
        {
            game.Test.DragTo($"CARDLIST_{card}", "Strip");
            game.Test.RunSeconds(1);
        }
        game.Test.Tap("Button_Sell");
        game.WaitFor(SceneName.SceneCardsDestroy);
        var bill = game.Test.Find(SceneName.SceneCardsDestroy).GetAllInChildren<RarityPrice>().Select(row => string.Join(' ', row.Node.GetAllInChildren<Text>().Select(text => text.Value)));
        Assert.Equal(["Common x3 15", "Uncommon x2 40", " Total 55"], bill);
        Assert.Contains("555", game.Test.Texts);

        // The answer is lost, and the player gives up: only the next login tells whether the cards are sold.
        game.Answers["card/sellSelectUserCards"] = null;
        game.Test.Tap("SceneCardsDestroy/Button_Ok");
        game.Test.Tap("SceneCardsDestroy/Button_Ok");
        game.Test.AnswerDialog("Button_L");
        game.WaitFor(SceneName.SceneTitle);
        Assert.Equal(3, game.Calls.Count(call => call == "card/sellSelectUserCards"));
    }

    [Fact]
    public void The_merit_for_all_spares_is_shown_after_the_notice()
    {
        using var game = new CardGame((ChuSpearmen, 5));
        game.Answers["card/getSurplusUserCards"] = """{"card_surplus_sell":[{"rarity":1,"num":2,"sell":10}]}""";
        game.Answers["card/sellSurplusUserCards"] = $$$"""
            {"pc":{"month":5,"material":[{"num":510,"month":5,"limit":{{{HomeGame.Now + 1000000}}}}]},"update_user_card":[{"card_id":{{{ChuSpearmen}}},"card_num":3}]}
            """;
        game.Open(SceneName.SceneCardList);
        game.Test.Tap("Button_Destroy");
        game.WaitFor(SceneName.SceneCardsDestroy);
        game.Test.Tap("SceneCardsDestroy/Button_Ok");
        game.Test.RunSeconds(1);
        Assert.DoesNotContain("+10", game.Test.Texts);
        game.Test.AnswerDialog("Button_C");
        Assert.Contains("+10", game.Test.Texts);
    }

    [Fact]
    public void Merit_stays_below_ten_million()
    {
        using var game = new CardGame((ChuSpearmen, 3));
        game.Open(SceneName.SceneCardsSelectDestroy);
        game.Test.Stage.DATA.pc!.material[0].num = 9_999_000;
        game.Test.SceneManager.AddScene(SceneName.SceneCardsDestroy, new CardsDestroyParams { cards = [new() { rarity = 1, num = 1000, sell = 5000 }] });
        game.WaitFor(SceneName.SceneCardsDestroy);
        Assert.Contains("9,999,999", game.Test.Texts);
    }

    [Fact]
    public void The_strip_keeps_the_latest_cards_in_sight()
    {
        var cards = Troops.Take(12).ToArray();
        using var game = new CardGame([.. cards.Select(card => (card, 1))]);
        game.Open(SceneName.SceneCardsSelectDestroy);
        foreach (var card in game.VisibleCards.ToArray())
        {
            game.Test.DragTo($"CARDLIST_{card}", "Strip");
            game.Test.RunSeconds(1);
            AssertVisible($"DECKCARD_{card}");
        }
        foreach (var card in game.VisibleCards.Reverse().Take(7).ToArray())
        {
            AssertVisible($"DECKCARD_{card}");
            game.Test.DragTo($"DECKCARD_{card}", "Foot");
            game.Test.RunSeconds(1);
            Assert.Null(game.Test.Root.Find($"DECKCARD_{card}"));
        }

        void AssertVisible(string tile)
        {
            var (card, strip) = (game.Test.Find(tile).Bounds, game.Test.Find("Strip").Bounds);
            Assert.InRange(card.Min.X, strip.Min.X, strip.Max.X - card.Width);
        }
    }

    [Fact]
    public void A_card_that_is_carried_while_the_screens_are_locked_goes_back()
    {
        using var game = new CardGame((ChuSpearmen, 3));
        game.Open(SceneName.SceneCardsSelectDestroy);
        game.Test.Press($"CARDLIST_{ChuSpearmen}");
        game.Test.Move(new(0, 300));
        game.Test.SceneManager.ViewScreenMask(true);
        game.Test.Release();
        game.Test.SceneManager.ViewScreenMask(false);
        game.Test.RunSeconds(1);
        Assert.Contains("x3", game.Test.Texts);
        game.Test.Tap("Button_Filter");
        game.WaitFor(SceneName.SceneCardFilter);
    }

    [Fact]
    public void The_thirty_first_kind_finds_no_room_but_more_copies_do()
    {
        using var game = new CardGame([.. Troops.Take(31).Select(card => (card, 2))]);
        var list = new SellList(game.Test.Stage);
        foreach (var card in Troops.Take(31))
            list.Add(card);
        Assert.Equal(30, list.DistinctCards.Count);
        Assert.NotNull(list.Add(Troops.First()));
        Assert.Null(list.Add(Troops.First()));
    }

    static IEnumerable<int> Troops => CardGame.MasterData.sd_Card.Where(card => card.attribute is not (1 or 9999) && card.pack != 0).Select(card => card.ID);
}
