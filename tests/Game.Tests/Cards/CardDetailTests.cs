using System.Numerics;

namespace Morvesk.Tests;

public sealed class CardDetailTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_copy_is_sold_and_its_merit_counted_at_once_if_the_player_taps(bool isSkipped)
    {
        using var game = new CardGame((CardGame.XiangYu, 1), (CardGame.HanSpearmen, 3));
        game.Answers["card/sellUserCard"] = $$$"""
            {"pc":{"month":5,"material":[{"num":505,"month":5,"limit":{{{HomeGame.Now + 1000000}}}}]},"update_user_card":[{"card_id":{{{CardGame.HanSpearmen}}},"card_num":2}]}
            """;
        game.Test.Stage.DATA.user_decks = [.. ((int[])[2, 3]).Select(copies => new user_decks
        {
            deck_id = 10000 + copies, general_card_id = CardGame.XiangYu, deck_card_ids = [.. Enumerable.Repeat(CardGame.HanSpearmen, copies)],
        })];
        game.Open(SceneName.SceneCardList);
        game.Test.Tap($"CARDLIST_{CardGame.HanSpearmen}");
        game.WaitFor(SceneName.SceneCardDetail);
        Assert.Contains("Sell for 5", game.Test.Texts);

        game.Test.Tap("Button_Destroy");
        game.WaitFor(SceneName.SceneCardConfirm);
        Assert.Contains("One copy of Han Spearmen will go.\n1 of your decks will lack it.", game.Test.Texts);
        Assert.Contains("505", game.Test.Texts);
        game.Test.Tap("SceneCardConfirm/Button_Ok");
        game.WaitFor(SceneName.SceneCardList);
        Assert.Contains("500", game.Test.Texts);
        if (isSkipped)
            game.Test.Tap("Mask");
        game.Test.RunSeconds(isSkipped ? 0.6 : 3);
        Assert.Single(game.Calls, "card/sellUserCard");
        Assert.Contains("505", game.Test.Texts);
        Assert.Contains("x2", game.Test.Texts);
    }

    [Fact]
    public void The_book_says_how_to_get_a_card_and_leads_to_the_next_one_without_a_gap()
    {
        using var game = new CardGame([.. CardGame.MasterData.sd_Card.Select(card => (card.ID, 0))]); // whoever has sold the last copy is told, too
        game.Open(SceneName.SceneCardBook);
        game.Filter("Button_Attribute_1"); // leaders come in no packs
        var cards = game.VisibleCards.ToArray();
        game.Test.Tap($"CARDLIST_{cards[3]}");
        game.WaitFor(SceneName.SceneCardDetail);
        Assert.Contains("Comes in card packs.", game.Test.Texts);
        Assert.DoesNotContain("Protect", game.Test.Texts);

        game.Test.Tap("Button_Card");
        game.Test.RunSeconds(1);
        game.Test.Press("Button_Card");
        game.Test.Move(new Vector2(230, 0));
        game.Test.Release();
        for (var frame = 0; frame < 20; frame++)
        {
            Assert.NotNull(game.Test.Root.Find(SceneName.SceneCardDetail));
            game.Test.RunFrames();
        }
        game.WaitFor(SceneName.SceneCardDetail);
        Assert.Contains(game.Test.Stage.Data.Card.GetCardData(cards[2])!.name, game.Test.Texts);
        Assert.Equal(1, game.Test.Find("Button_Card").Scale.X);
        game.Test.Back();
        game.WaitFor(SceneName.SceneCardBook);
    }

    [Fact]
    public void A_tap_on_a_skill_or_a_formation_explains_it()
    {
        using var game = new CardGame((CardGame.XiangYu, 1));
        game.Open(SceneName.SceneCardList);
        game.Test.Tap($"CARDLIST_{CardGame.XiangYu}");
        game.WaitFor(SceneName.SceneCardDetail);
        Assert.Contains("Can't be sold", game.Test.Texts);
        Assert.DoesNotContain("Protect", game.Test.Texts);
        var card = game.Test.Stage.Data.Card.GetCardData(CardGame.XiangYu)!;
        foreach (var (tab, id) in ((string, int)[])[("Button_Ability", card.ability[0]), ("Button_Formation", card.formation[0])])
        {
            game.Test.Tap(tab);
            game.Test.Tap($"{tab}_{id}");
            game.WaitFor(SceneName.SceneGameMenuSkill);
            game.Test.Back();
            game.WaitFor(SceneName.SceneCardDetail);
        }
    }

    [Fact]
    public void The_waiting_sign_stays_on_top_however_far_the_player_pages()
    {
        using var game = new CardGame((CardGame.XiangYu, 1));
        game.Open(SceneName.SceneCardBook);
        game.Test.Tap($"CARDLIST_{CardGame.XiangYu}");
        game.WaitFor(SceneName.SceneCardDetail);
        for (var card = 0; card < 100; card++)
        {
            game.Test.Tap("SceneCardDetail/Button_Next");
            game.WaitFor(SceneName.SceneCardDetail);
        }
        var cards = game.Test.Stage.RPCCard.GetBookList();
        cards.Sort(FilterSettings.CompareCard);
        Assert.Equal(cards[100].ID, game.Grid.currentdetailcardid);
        var highest = game.Test.Find(SceneName.SceneCardDetail).GetAllInChildren<Canvas>().Max(canvas => canvas.Order);
        Assert.InRange(highest, 0, DrawingOrder.NetworkMask - 1);
    }

    [Fact]
    public void Mounted_archers_shoot_from_wherever_they_ride()
    {
        using var test = GameStage.Start();
        var reach = new CardMovePosition(test.Root);
        reach.SetPosition(401);
        test.RunFrames();
        Assert.Equal((4, 4, 10), (CountMarks("reach-move"), CountMarks("reach-strike"), CountMarks("reach-shot")));
        Assert.Equal(72, reach.Node.GetAllInChildren<Image>().Max(mark => mark.Node.Position.Y));
        reach.SetPosition(9999);
        Assert.Equal(0, CountMarks("reach-move"));

        int CountMarks(string picture) => reach.Node.GetAllInChildren<Image>().Count(mark => mark.Node.Name == picture && !mark.Node.IsGone);
    }
}
