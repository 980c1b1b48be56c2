using static Morvesk.PartsMenu;
using static Morvesk.ShopParts;

namespace Morvesk.Tests;

public sealed class SceneHomeTests : IDisposable
{
    readonly HomeGame game = new();
    readonly TestStage test;

    public SceneHomeTests()
    {
        test = game.Test;
        game.Publish(1);
    }

    public void Dispose() => game.Dispose();

    public static TheoryData<MENUPARAM?, string, string, string> HomeTabs => new()
    {
        { null, "SceneHomeMyPage", "profile menu", "music 10000" },
        { new(PARTSMENUTYPE.CARD), "SceneHomeCard", "profile menu", "music 11000" },
        { new(PARTSMENUTYPE.SHOP, ShopType.BuyCard), "SceneHomeShop", "title menu", "music 11001" },
        { new(PARTSMENUTYPE.MULTI, sceneid: "SceneHomeMultiRoom"), "SceneHomeMultiRoom", "title menu", "music 10000" },
    };

    [Theory, MemberData(nameof(HomeTabs))]
    public void It_opens_with_the_tab_that_is_asked_for(MENUPARAM? argument, string tab, string bars, string music)
    {
        game.GoHome(argument);
        Assert.Equal(tab, test.Screen?.SceneID);
        Assert.Equal(bars, string.Join(' ', new[] { ("title", "PartsTitle"), ("profile", "PartsProfile"), ("menu", "PartsMenu") }
            .Where(bar => IsVisible(test.Root.Find(bar.Item2)!.Find("Panel")!)).Select(bar => bar.Item1)));
        Assert.Equal([music], test.Sounds);

        bool IsVisible(Node panel) => panel.ActiveInTree && !panel.Bounds.Intersect(test.Stage.Window.Canvas).IsEmpty;
    }

    [Fact]
    public void Tabs_change_without_the_server_and_Back_leads_to_my_page()
    {
        game.GoHome();
        var calls = game.Calls.Count();
        foreach (var tab in (string[])["Button_Solo", "Button_Multi", "Button_Shop", "Button_Other", "Button_Card"])
        {
            test.Tap(tab);
            test.RunSeconds(1);
        }
        Assert.Equal("SceneHomeCard", test.Screen?.SceneID);
        Assert.Equal("music 11000", test.Sounds.Last(sound => sound.StartsWith("music")));

        test.Back();
        test.RunSeconds(1);
        Assert.Equal("SceneHomeMyPage", test.Screen?.SceneID);
        Assert.True(test.Find("Button_Home").Get<Toggle>()!.IsOn.Value);
        Assert.Equal(calls, game.Calls.Count());
    }

    [Fact]
    public void The_news_opens_once_for_each_new_article_before_the_curtain_rises()
    {
        test.SceneManager.SetScene(SceneName.SceneHome);
        test.RunUntil(() => test.Root.Find(SceneName.SceneHome) is { ActiveInTree: true });
        Assert.True(test.SceneManager.CheckScene(SceneName.SceneInformation));
        CloseNews();
        Assert.Single(game.Calls, "Information/getInformation");

        EnterFromTitle();
        game.WaitFor("SceneHomeMyPage");
        test.RunSeconds(1);
        Assert.Equal("SceneHomeMyPage", test.Screen?.SceneID);

        game.Publish(2);
        EnterFromTitle();
        CloseNews();

        void EnterFromTitle()
        {
            test.SceneManager.SetScene("SceneTitle");
            game.WaitFor("SceneTitle");
            game.FakeLogIn();
            test.SceneManager.SetScene(SceneName.SceneHome);
        }

        void CloseNews()
        {
            game.WaitFor("SceneInformation");
            test.Tap("Button_Close");
            game.WaitFor("SceneHomeMyPage");
        }
    }

    [Fact]
    public void News_that_was_read_waits_until_somebody_asks_for_it()
    {
        test.Stage.LocalStore.MarkAsRead(1);
        test.SceneManager.SetScene(SceneName.SceneHome);
        game.WaitFor("SceneHomeMyPage");
        test.RunSeconds(1);
        Assert.Equal("SceneHomeMyPage", test.Screen?.SceneID);
    }

    [Theory]
    [InlineData(LastBattle.Won, "Your last battle was cut short. You won it.")]
    [InlineData(LastBattle.Lost, "Your last battle was cut short. It counts as lost.")]
    [InlineData(LastBattle.Void, "Your last battle was cut short. It does not count.")]
    [InlineData(LastBattle.Friendly, "Your last battle was cut short.")]
    public void A_player_cut_off_in_a_battle_hears_how_it_ended_before_the_news(string ending, string text)
    {
        (test.Stage.LocalStore.IsBattle, test.Stage.DATA.last_battle) = (true, ending);
        test.SceneManager.SetScene(SceneName.SceneHome);
        test.WaitForDialog();
        Assert.Contains(text, test.Texts);
        Assert.DoesNotContain("SceneInformation", test.SceneHistory);
        test.AnswerDialog("Button_C");
        game.WaitFor("SceneInformation");
        Assert.False(test.Stage.LocalStore.IsBattle);
    }

    [Fact]
    public void A_battle_that_nobody_has_decided_yet_is_reported_another_time()
    {
        test.Stage.LocalStore.IsBattle = true;
        test.SceneManager.SetScene(SceneName.SceneHome);
        game.WaitFor("SceneInformation");
        Assert.True(test.Stage.LocalStore.IsBattle);
    }

    [Fact]
    public void Without_the_server_there_is_no_home()
    {
        game.Refuse();
        test.SceneManager.SetScene(SceneName.SceneHome);
        test.AnswerDialog("Button_C");
        game.WaitFor("SceneTitle");
        Assert.DoesNotContain("PartsMenu", test.SceneHistory);
    }

    [Fact]
    public void It_opens_without_a_single_picture()
    {
        test.Stage.Assets.Source = new NoArt();
        game.GoHome();
        Assert.Contains("Lady of Wu", test.Texts);
    }

    [Theory]
    [InlineData("Button_Rankmatch", BattleKind.RANK_MATCHI, 1, BattleSettings.VS_MODE.PLAYER, 7)]
    [InlineData("Button_Playermatch", BattleKind.FREE_MATCHI, 1, BattleSettings.VS_MODE.PLAYER, 7)]
    public void The_battle_menu_settles_which_battle_comes_next(string button, BattleKind kind, int network, BattleSettings.VS_MODE vsMode, int deck)
    {
        test.Define("SceneDeckSelect", node => new SampleScreen(node));
        game.GoHome(new MENUPARAM(PARTSMENUTYPE.MULTI));
        var settings = test.Stage.BattleSettings;
        settings.deckplayer = 7;
        test.Tap(button);
        game.WaitFor("SceneDeckSelect");
        Assert.Equal((kind, network, vsMode, deck), (settings.battle_type, settings.networkmode, settings.vsmode, settings.deckplayer));
    }

    sealed class NoArt : IAssetSource
    {
        public object? Load(string bundle, string name, Type type) => null;
    }
}
