namespace Morvesk;

partial class SceneHomeOther
{
    const float Width = 192, Height = 160, Wide = 294, High = 190, Gap = 12;

    public SceneHomeOther(Node node) : base(node, "Other")
    {
        var cabinet = Room.Scroll(Gap);
        var top = cabinet.Row(Gap);
        Front(top, "Button_Profile", "profile", "Profile", () => SceneManager.SetScene(SceneName.SceneOtherProfile, Here));
        Front(top, "Button_Ranking", "ranking", "Ranking", OpenRanking);

        var drawers = cabinet.Grid(Width, Height, columns: 3, Gap);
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
        var front = Part(row, name, Wide, High, $"tile-{picture}", act);
        front.Label(words, 32).At(Anchor.BottomRight, -28, 26);
    }

    void Drawer(Node drawers, string name, string icon, string words, Action act)
    {
        var drawer = Part(drawers, name, Width, Height, "panel-lacquer", act);
        drawer.Icon(icon, 60).At(0, 26);
        drawer.Label(words, 21).Within(Width - 52).At(0, -32);
    }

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
