namespace Morvesk.Tests;

public sealed class CardGridTests
{
    const int PageSize = 12;

    [Fact]
    public void The_book_has_every_card_and_the_filter_narrows_it()
    {
        using var game = new CardGame();
        game.Open(SceneName.SceneCardBook);
        var book = game.Test.Stage.RPCCard.GetBookList().ConvertAll(card => card.carddata!);
        AssertPagesFor(book.Count);

        game.Filter("Button_Attribute_3");
        var riders = book.FindAll(card => card.attribute == SoldierKind.Cavalry);
        AssertPagesFor(riders.Count);
        game.Filter("Button_Rarity_3");
        var rare = riders.FindAll(card => card.rarity == 3);
        AssertPagesFor(rare.Count);
        Assert.Equal(Math.Min(rare.Count, PageSize), game.VisibleCards.Count());
        Assert.Subset(rare.Select(card => card.ID).ToHashSet(), game.VisibleCards.ToHashSet());

        game.Filter("Button_Reset");
        AssertPagesFor(book.Count);

        void AssertPagesFor(int cards) => Assert.Contains(game.Test.Texts, text => text.EndsWith($"/{CountPages(cards)}</size>"));
    }

    [Fact]
    public void However_fast_the_pages_turn_each_tile_shows_the_card_of_its_place()
    {
        using var game = new CardGame();
        game.Open(SceneName.SceneCardBook);
        var cards = game.Test.Stage.RPCCard.GetBookList();
        cards.Sort(FilterSettings.CompareCard);
        var page = 0;
        for (var turn = 0; turn < 50; turn++)
        {
            var isBack = turn % 5 == 4;
            game.Test.Tap(isBack ? "Button_Prev" : "Button_Next");
            page = Math.Clamp(page + (isBack ? -1 : 1), 0, CountPages(cards.Count) - 1);
            Assert.Equal(cards.Skip(page * PageSize).Take(PageSize).Select(card => card.ID), game.VisibleCards);
        }
    }

    [Fact]
    public void Only_new_cards_come_in_from_the_side_after_filtering()
    {
        using var game = new CardGame();
        game.Open(SceneName.SceneCardBook);
        game.Filter();
        Assert.All(game.Grid.GetCurretPageList(), tile => Assert.Equal(default, tile.GetMainPanel().Position));

        game.Test.Tap("Button_Next");
        game.Test.RunSeconds(1);
        game.Test.Tap("Button_Filter");
        game.WaitFor(SceneName.SceneCardFilter);
        game.Test.Tap("Button_Cost_6");
        game.Test.Tap("SceneCardFilter/Button_Ok");
        game.Test.RunUntil(() => !game.Test.SceneManager.CheckScene(SceneName.SceneCardFilter));
        game.Test.RunUntil(() => game.Grid.GetCurretPageList()[0].GetCardData()!.cost == 6);
        Assert.All(game.VisibleCards, id => Assert.InRange(game.Grid.GetCardInformation(id)!.GetMainPanel().Position.X, -800, -600));
        Assert.Contains(game.Test.Texts, text => text.StartsWith("<size=30>1</size>", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(999, "x999")]
    [InlineData(1000, "x999+")]
    public void Copies_are_counted_up_to_999(int copies, string shown)
    {
        using var game = new CardGame((CardGame.XiangYu, 1), (CardGame.HanSpearmen, copies));
        game.Open(SceneName.SceneCardList);
        Assert.Equal([shown], game.Test.Texts.Where(text => text.StartsWith('x')));
    }

    static int CountPages(int cards) => (cards + PageSize - 1) / PageSize;
}
