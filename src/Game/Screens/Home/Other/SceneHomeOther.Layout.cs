namespace Morvesk;

partial class SceneHomeOther
{
    const float Width = 600, Height = 140, TopRowHeight = 176, Gap = 12;

    public SceneHomeOther(Node node) : base(node, "Other", top: WorkshopBackdrop.Height)
    {
        new WorkshopBackdrop(node).Node.MoveToBack();
        var content = ContentArea.RemainingSpace().ScrollList(Gap);
        var top = content.Row(Gap);
        AddLargeButton(top, "Button_Profile", "profile", "Profile", () => SceneManager.SetScene(SceneName.SceneOtherProfile, ReturnTab));
        AddLargeButton(top, "Button_Ranking", "ranking", "Ranking", OpenRanking);

        // Only three rows fit below the figures.
        var columns = Stage.Achievement.HasService ? 4 : 3;
        var grid = content.Grid(GetColumnWidth(columns), Height, columns, Gap);
        AddSmallButton(grid, "Button_Friends", "friends", "Friends", () => SceneManager.SetScene(SceneName.SceneOtherFriend));
        AddSmallButton(grid, "Button_Present", "present", "Received", () => SceneManager.SetScene(SceneName.SceneItemHistory, ReturnTab));
        if (Stage.Achievement.HasService)
            AddSmallButton(grid, "Button_Achievement", "star", "Achievements", OpenAchievements);
        AddSmallButton(grid, "Button_Information", "letter", "News", () => SceneManager.AddScene(SceneName.SceneInformation));
        AddSmallButton(grid, "Button_Help", "help", "Help", () => SceneManager.AddScene(SceneName.SceneHelpTop));
        AddSmallButton(grid, "Button_Settings", "settings", "Settings", () => SceneManager.AddScene(SceneName.SceneSettings));
        AddSmallButton(grid, "Button_Support", "chat", "Support", () => SceneManager.AddScene(SceneName.SceneWebView, Stage.GetSupportPage()));
        AddSmallButton(grid, "Button_DataTransfer", "copy", "Transfer", OpenAccountTransfer);
        if (Stage.Achievement.HasService)
            AddSmallButton(grid, "Button_Android_Signin", "gate", "Sign in", () => RunGuarded(SignIn));
        AddSmallButton(grid, "Button_Term", "book", "Terms", () => SceneManager.AddScene(SceneName.SceneMenuList, new SceneMenuList.MENULIST("TITLE_VIEWTERMS")));
        AddSmallButton(grid, "Button_Title", "back", "To the title", () => DialogManager.SetCommon("RETURN_TO_TITLE"));
    }

    void AddLargeButton(Node row, string name, string picture, string label, Action onTap)
    {
        var front = AddButton(row, name, GetColumnWidth(2), TopRowHeight, $"tile-{picture}", onTap);
        front.Label(label, 32).At(Anchor.BottomRight, -28, 26);
    }

    void AddSmallButton(Node grid, string name, string icon, string text, Action onTap)
    {
        var width = grid.Get<Grid>()!.CellSize.X;
        var drawer = AddButton(grid, name, width, Height, "drawer", onTap);
        drawer.Icon(icon, 54).At(0, 25);
        var label = drawer.Label(text, 21).FitWidth(width - 46).At(0, -30);
        (label.Tint, label.Outline) = (Colours.Ink, null);
    }

    static float GetColumnWidth(int columns) => (Width - (columns - 1) * Gap) / columns;

    Node AddButton(Node parent, string name, float width, float height, string picture, Action onTap)
    {
        var part = parent.Box(width, height, name);
        part.Picture($"{picture}@{width:0}x{height:0}", width, height).TakesInput = true;
        _ = new Button(part) { PressedLook = new() { Scale = 0.97f } };
        part.OnTap(() =>
        {
            SoundManager.PlaySE(SE.Tap);
            onTap();
        });
        return part;
    }
}
