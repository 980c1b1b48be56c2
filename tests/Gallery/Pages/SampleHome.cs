namespace Morvesk.Gallery;

/// <summary>The shell at work without a server: tabs, bars, backdrops, dialogs, overlays.</summary>
sealed class SampleHome : SceneBase
{
    static readonly (string Id, string Heading)[] Tabs =
    [
        (SceneName.SceneHomeMyPage, "The stage is yours."), (SceneName.SceneHomeSoloPlay, "Battles against the computer"),
        (SceneName.SceneHomeMulti, "Battles against each other"), (SceneName.SceneHomeCard, "Cards and decks"),
        (SceneName.SceneHomeShop, "What is for sale"), (SceneName.SceneHomeOther, "Everything else"),
    ];

    readonly SceneBase[] tabs;
    SceneBase currentTab;

    public SampleHome(Node node) : base(node)
    {
        tabs = [.. Tabs.Select(tab => new Tab(new Node(tab.Id, node).Fill(), tab.Heading) { SceneID = tab.Id })];
        currentTab = tabs[0];
    }

    public static void ReplaceHomeScreen(Stage stage)
    {
        stage.Scenes.Define(SceneName.SceneHome, static node => new SampleHome(node));
        stage.Scenes.Define(SceneName.SceneSettings, static node => new Overlay(node, SceneName.SceneHelp));
        stage.Scenes.Define(SceneName.SceneHelp, static node => new Overlay(node, ""));
    }

    public override SceneBase GetCurrentSceneHome() => currentTab;

    public override void SetCurrentSceneHome(string currentscenehomename, bool needupdate)
    {
        currentTab.Node.Hide();
        currentTab = Array.Find(tabs, tab => tab.SceneID == currentscenehomename) ?? currentTab;
        currentTab.Node.Show();
        SceneManager.SetParts(SceneManager.PARTSTYPE.HOME, currentTab.SceneID);
    }

    protected override async Task BeforeInitializeScreen()
    {
        foreach (var tab in tabs)
        {
            (tab.IsLoaded, tab.Node.Active) = (true, false);
            await tab.PrepareAsync();
        }
        await LoadPartsAsync();
        SetCurrentSceneHome(currentTab.SceneID, needupdate: false);
    }

    sealed class Tab : SceneBase
    {
        public Tab(Node node, string heading) : base(node)
        {
            var sheet = Page().Box(600, 560).Parchment();
            sheet.Top(50).Heading(heading);
            var row = sheet.Bottom(92).Row();
            row.DarkButton("Button_Dialog", "A dialog", "", ShowDialog, width: 230);
            row.GoldButton("Button_Overlay", "A window", "", ShowWindow, width: 230);
            sheet.RemainingSpace().Paragraph("Choose another tab below, or see what lies over this page.", width: 460);
        }

        public override Task OnBack()
        {
            SoundManager.PlaySE(SE.Tap);
            SceneManager.SetScene(nameof(SceneGallery));
            return Task.CompletedTask;
        }

        void ShowWindow()
        {
            SoundManager.PlaySE(SE.Tap);
            SceneManager.AddScene(SceneName.SceneSettings);
        }

        async Task ShowDialog()
        {
            SoundManager.PlaySE(SE.Tap);
            await DialogManager.SetCommonAsync("RETURN_TO_TITLE", buttonR: static () => { });
        }
    }

    sealed class Overlay : SceneBase
    {
        readonly string next;

        public Overlay(Node node, string next) : base(node)
        {
            this.next = next;
            var window = Window(next.Length > 0 ? "A window" : "Another one", next.Length > 0 ? 700 : 460);
            window.CloseButton(Cancel);
            if (next.Length > 0)
                window.Content.Bottom(92).GoldButton("Button_Next", "One more", "", OpenNext);
            window.Content.RemainingSpace().Paragraph("It lies over everything before it, and closes without a trace.", width: 460);
        }

        void OpenNext()
        {
            SoundManager.PlaySE(SE.Cancel);
            SceneManager.AddScene(next);
        }
    }
}
