namespace Morvesk.Tests;

public sealed class SceneHelpTests : IDisposable
{
    const int Battle = 1, Cards = 2;

    readonly TestStage test = GameStage.Start(data => data.sd_Help =
    [
        new() { menu = Battle, menutext = "The battle" }, new() { menu = Cards, menutext = "Cards" },
        new() { menu = Battle, type = 0, title = "Victory" }, new() { menu = Battle, type = 1, title = "Defeat" },
        new() { menu = Battle, type = 0, name = "How to win", helptext = "Be faster.", gra_id = "icon-leader@160" },
        new() { menu = Battle, type = 1, name = "How to lose", helptext = "Be slower." },
        new() { menu = Cards, type = 0, title = "Decks" },
    ]);

    public SceneHelpTests()
    {
        test.AddScene(SceneName.SceneHelpTop);
        test.Tap("Button_Menu_1");
        test.WaitFor(SceneName.SceneHelp);
    }

    public void Dispose() => test.Dispose();

    [Fact]
    public void Headings_and_their_pages_unfold()
    {
        Assert.Equal("All topics|Victory|Defeat|The battle", GetPageText());
        test.Tap("Button_L_0");
        test.Tap("Button_M_00000_00000");
        Assert.Equal("All topics|Victory|How to win|Be faster.|Defeat|The battle", GetPageText());
        test.RunUntil(() => test.Root.GetAllInChildren<Image>().Any(image => image.IsActive && image.Sprite?.Size.X == 160));
    }

    [Fact]
    public void A_closed_heading_closes_its_pages()
    {
        foreach (var button in (string[])["Button_L_1", "Button_M_00001_00000", "Button_L_1", "Button_L_1"])
        {
            test.Tap(button);
            test.RunFrames();
        }
        Assert.Equal("All topics|Victory|Defeat|How to lose|The battle", GetPageText());
    }

    [Fact]
    public void The_button_goes_back_and_the_Back_key_closes_the_help()
    {
        test.Tap("Button_Prev");
        test.WaitFor(SceneName.SceneHelpTop);
        test.Tap("Button_Menu_2");
        test.WaitFor(SceneName.SceneHelp);
        test.Back();
        test.RunFrames(3);
        Assert.Null(test.Screen);
    }

    /// <summary>The texts of the page on top.</summary>
    string GetPageText() => string.Join('|', test.Screen!.Node.GetAllInChildren<Text>().Where(text => text.IsActive).Select(text => text.Value));
}
