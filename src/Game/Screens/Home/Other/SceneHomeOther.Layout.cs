namespace Morvesk;

partial class SceneHomeOther
{
    const float Width = 600, Height = 140, High = 176, Gap = 12;

    public SceneHomeOther(Node node) : base(node, "Other", top: PuppetWorkshop.Height)
    {
        new PuppetWorkshop(node).Node.MoveToBack();
        var cabinet = Room.Rest().Scroll(Gap);
        var top = cabinet.Row(Gap);
        Front(top, "Button_Profile", "profile", "Profile", () => SceneManager.SetScene(SceneName.SceneOtherProfile, Here));
        Front(top, "Button_Ranking", "ranking", "Ranking", OpenRanking);

        // Only three rows fit below the figures.
        var columns = Stage.Achievement.IsOffered ? 4 : 3;
        var drawers = cabinet.Grid(Share(columns), Height, columns, Gap);
        Drawer(drawers, "Button_Friends", "friends", "Friends", () => SceneManager.SetScene(SceneName.SceneOtherFriend));
        Drawer(drawers, "Button_Present", "present", "Received", () => SceneManager.SetScene(SceneName.SceneItemHistory, Here));
        if (Stage.Achievement.IsOffered)
            Drawer(drawers, "Button_Achievement", "star", "Achievements", OpenAchievements);
        Drawer(drawers, "Button_Information", "letter", "News", () => SceneManager.AddScene(SceneName.SceneInformation));
        Drawer(drawers, "Button_Help", "help", "Help", () => SceneManager.AddScene(SceneName.SceneHelpTop));
        Drawer(drawers, "Button_Settings", "settings", "Settings", () => SceneManager.AddScene(SceneName.SceneSettings));
        Drawer(drawers, "Button_Support", "chat", "Support", () => SceneManager.AddScene(SceneName.SceneWebView, Stage.SupportPage()));
        Drawer(drawers, "Button_DataTransfer", "copy", "Transfer", TakeDataAlong);
        if (Stage.Achievement.IsOffered)
            Drawer(drawers, "Button_Android_Signin", "gate", "Sign in", () => Launch(SignIn));
        Drawer(drawers, "Button_Term", "book", "Terms", () => SceneManager.AddScene(SceneName.SceneMenuList, new SceneMenuList.MENULIST("TITLE_VIEWTERMS")));
        Drawer(drawers, "Button_Title", "back", "To the title", () => DialogManager.SetCommon("RETURN_TO_TITLE"));
    }

    void Front(Node row, string name, string picture, string words, Action act)
    {
        var front = Part(row, name, Share(2), High, $"tile-{picture}", act);
        front.Label(words, 32).At(Anchor.BottomRight, -28, 26);
    }

    void Drawer(Node drawers, string name, string icon, string words, Action act)
    {
        var width = drawers.Get<Grid>()!.Cell.X;
        var drawer = Part(drawers, name, width, Height, "drawer", act);
        drawer.Icon(icon, 54).At(0, 25);
        var label = drawer.Label(words, 21).Within(width - 46).At(0, -30);
        (label.Tint, label.Outline) = (Colours.Ink, null);
    }

    static float Share(int columns) => (Width - (columns - 1) * Gap) / columns;

    Node Part(Node place, string name, float width, float height, string picture, Action act)
    {
        var part = place.Place(width, height, name);
        part.Picture($"{picture}@{width:0}x{height:0}", width, height).TakesInput = true;
        _ = new Button(part) { WhenPressed = new() { Scale = 0.97f } };
        part.OnTap(() =>
        {
            SoundManager.PlaySE(SE.Tap);
            act();
        });
        return part;
    }
}
