using static Morvesk.PartsMenu;
using static Morvesk.SceneManager;

namespace Morvesk.Tests;

public sealed class BarTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly List<string> steps = [];

    public BarTests()
    {
        test.Define("SceneHome", node => new Hub(node));
        test.Define("SceneCardList", node => new ScreenWithBars(node, steps));
        test.Define("SceneTitle", node => new SampleScreen(node));
    }

    public void Dispose() => test.Dispose();

    [Fact]
    public void Tabs_switch_inside_the_home_screen_and_lead_there_from_elsewhere()
    {
        test.SetScene("SceneCardList");
        test.Tap("Button_Shop");
        test.WaitFor("SceneHomeShop");
        Assert.True(IsOn("Button_Shop"));

        // The tab that is already shown does nothing.
        test.Tap("Button_Shop");
        test.Tap("Button_Card");
        Assert.Equal("SceneHomeCard", test.Screen?.SceneID);
        Assert.True(IsOn("Button_Card") && !IsOn("Button_Shop"));
        Assert.Equal(["effect 2007", "effect 2007"], test.Sounds);
        Assert.Single(test.SceneHistory, "SceneHome");

        bool IsOn(string tab) => test.Find(tab).Get<Toggle>()!.IsOn.Value;
    }

    [Fact]
    public void Bars_are_loaded_once_and_stay_until_the_title()
    {
        test.SetScene("SceneCardList");
        test.SetScene("SceneHome", new MENUPARAM(PARTSMENUTYPE.HOME));
        test.SetScene("SceneCardList");
        Assert.Single(test.SceneHistory, "PartsMenu");
        Assert.True(test.SceneManager.CheckParts("PartsMenu"));

        test.SetScene("SceneTitle");
        Assert.False(test.SceneManager.CheckParts("PartsMenu"));
        Assert.Null(test.Root.Find("Button_Shop"));
    }

    [Theory]
    [InlineData(PARTSTYPE.HOME, "profile menu")]
    [InlineData(PARTSTYPE.TO_HOME, "profile menu")]
    [InlineData(PARTSTYPE.TO_TITLE, "title menu")]
    [InlineData(PARTSTYPE.NO_MENU, "title")]
    [InlineData(PARTSTYPE.TO_MENU, "title menu")]
    [InlineData(PARTSTYPE.NO_PARTS, "")]
    public void Every_screen_has_its_bars(PARTSTYPE type, string bars)
    {
        test.SetScene("SceneCardList");
        test.SceneManager.SetParts(type, "SceneCardList");
        test.RunSeconds(0.5);
        Assert.Equal(bars, string.Join(' ', new[] { ("title", "PartsTitle"), ("profile", "PartsProfile"), ("menu", "PartsMenu") }
            .Where(bar => IsVisible(test.Root.Find(bar.Item2)!.Find("Panel")!)).Select(bar => bar.Item1)));

        bool IsVisible(Node panel) => panel.ActiveInTree && !panel.Bounds.Intersect(test.Stage.Window.Canvas).IsEmpty;
    }

    [Fact]
    public void A_bar_that_is_called_back_while_it_leaves_stays()
    {
        test.SetScene("SceneCardList");
        test.SceneManager.SetParts(PARTSTYPE.NO_PARTS, "");
        test.RunSeconds(0.1);
        test.SceneManager.SetParts(PARTSTYPE.TO_TITLE, "SceneCardList");
        test.RunSeconds(1);
        test.Tap("Button_Home");
        test.WaitFor("SceneHomeMyPage");
    }

    [Fact]
    public void The_title_bar_leads_back_like_the_Back_key()
    {
        test.SetScene("SceneCardList");
        test.Tap("Button_Back");
        test.Back();
        Assert.Equal(["back", "back"], steps[^2..]);
    }

    [Fact]
    public void The_old_background_fades_over_the_new_one()
    {
        test.SetScene("SceneCardList");
        var bg = test.SceneManager.GetPart<PartsBg>("PartsBg")!;
        bg.UpdateBg("SceneHomeMyPage");
        Assert.Equal("1", TallyVisiblePictures());
        bg.UpdateBg("SceneHomeCard");
        test.RunSeconds(0.1);
        Assert.Equal("1 1", TallyVisiblePictures());
        // In the middle of one fade the next begins.
        bg.UpdateBg("SceneHomeShop");
        test.RunSeconds(0.3);
        Assert.Equal("1", TallyVisiblePictures());
        bg.UpdateBg("SceneCardList");
        Assert.Equal("", TallyVisiblePictures());

        string TallyVisiblePictures() => string.Join(' ', bg.Node.Find("Areas")!.Children.Where(picture => picture.ActiveInTree).Select(_ => 1));
    }

    [Fact]
    public void A_screen_opens_with_its_own_background_and_the_others_load_later()
    {
        test.Define("SceneTacticsList", node => new ScreenWithBars(node, steps));
        test.SceneManager.SetScene("SceneTacticsList");
        test.RunUntil(() => test.Screen is { Node.Active: true });
        var grounds = test.SceneManager.GetPart<PartsBg>("PartsBg")!.Node.Find("Areas")!.Children.Select(ground => ground.Get<Image>()!).ToArray();
        Assert.Equal("img_bg002", Assert.Single(grounds, ground => ground.Sprite is not null).Node.Name);
        test.RunUntil(() => grounds.All(ground => ground.Sprite is not null));
    }

    sealed class ScreenWithBars(Node node, List<string> steps) : SceneBase(node)
    {
        protected override async Task BeforeInitializeScreen()
        {
            await LoadPartsAsync();
            SceneManager.SetParts(PARTSTYPE.TITLE, SceneID);
        }

        public override Task OnBack()
        {
            steps.Add("back");
            return Task.CompletedTask;
        }
    }

    /// <summary>A home screen with empty tabs.</summary>
    sealed class Hub : SceneBase
    {
        readonly Dictionary<string, SampleScreen> tabs;
        SampleScreen current;

        public Hub(Node node) : base(node)
        {
            tabs = new[] { "SceneHomeMyPage", "SceneHomeCard", "SceneHomeShop" }.ToDictionary(
                id => id, id => new SampleScreen(new Node(id, node).Fill()) { SceneID = id, IsLoaded = true });
            current = tabs["SceneHomeMyPage"];
        }

        protected override async Task BeforeInitializeScreen()
        {
            await LoadPartsAsync();
            foreach (var tab in tabs.Values)
            {
                tab.Node.Hide();
                await tab.PrepareAsync();
                tab.SetSceneHomeComplete();
            }
            var menu = (Argument as MENUPARAM)?.menu ?? PARTSMENUTYPE.HOME;
            SceneManager.SetMenu(menu);
            var shown = menu switch { PARTSMENUTYPE.CARD => "SceneHomeCard", PARTSMENUTYPE.SHOP => "SceneHomeShop", _ => "SceneHomeMyPage" };
            SetCurrentSceneHome(shown, needupdate: false);
        }

        public override void SetCurrentSceneHome(string currentscenehomename, bool needupdate)
        {
            foreach (var tab in tabs.Values)
                tab.Node.Active = tab.SceneID == currentscenehomename;
            current = tabs[currentscenehomename];
        }

        public override SceneBase GetCurrentSceneHome() => current;
    }
}
