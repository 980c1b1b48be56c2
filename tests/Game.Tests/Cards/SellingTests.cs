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
            game.Test.Seconds(1);
        }
        Assert.Contains("515", game.Test.Texts);
        Assert.Contains("Selling 2", game.Test.Texts);

        // Sideways is for the pages, whatever happens afterwards.
        game.Test.Press($"CARDLIST_{ChuSpearmen}");
        game.Test.Move(new(-230, 0));
        game.Test.Move(new(0, 400));
        game.Test.Release();
        game.Test.Seconds(1);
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
        game.Test.Answer("Button_C");
        game.Test.Seconds(1);
        Assert.Single(game.Calls, "card/sellSelectUserCards");
        Assert.Null(game.Test.Root.Find($"DECKCARD_{ChuSpearmen}"));
        Assert.DoesNotContain("Selling 2", game.Test.Texts);
    }

    [Fact]
    public void The_thirty_first_kind_finds_no_room_but_more_copies_do()
    {
        using var game = new CardGame([.. GameStageCards.Take(31).Select(card => (card, 2))]);
        var list = new SellList(game.Test.Stage);
        foreach (var card in GameStageCards.Take(31))
            list.Add(card);
        Assert.Equal(30, list.Cards.Count);
        Assert.NotNull(list.Add(GameStageCards.First()));
        Assert.Null(list.Add(GameStageCards.First()));
    }

    static IEnumerable<int> GameStageCards =>
        Morvesk.Content.Data.GameData.Build().sd_Card.Where(card => card.attribute is not (1 or 9999) && card.pack != 0).Select(card => card.ID);
}
