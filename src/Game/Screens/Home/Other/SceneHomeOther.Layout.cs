namespace Morvesk;

partial class SceneHomeOther
{
    const float Width = 192, Height = 160, Wide = 294, High = 190, Gap = 12;

    public SceneHomeOther(Node node) : base(node, "Other")
    {
        var cabinet = Room.Scroll(Gap);
        var top = cabinet.Row(Gap);
        Front(top, "Button_Profile", "profile", "Profile");
        Front(top, "Button_Ranking", "ranking", "Ranking");

        var drawers = cabinet.Grid(Width, Height, columns: 3, Gap);
        Drawer(drawers, "Button_Friends", "friends", "Friends");
        Drawer(drawers, "Button_Present", "present", "Received");
        Drawer(drawers, "Button_Achievement", "star", "Achievements");
        Drawer(drawers, "Button_Information", "letter", "News");
        Drawer(drawers, "Button_Help", "help", "Help");
        Drawer(drawers, "Button_Settings", "settings", "Settings");
        Drawer(drawers, "Button_Support", "chat", "Support");
        Drawer(drawers, "Button_DataTransfer", "copy", "Transfer");
        Drawer(drawers, "Button_Android_Signin", "gate", "Sign in");
        Drawer(drawers, "Button_Term", "book", "Terms");
        Drawer(drawers, "Button_Webpage", "eye", "Web pages");
        Drawer(drawers, "Button_Title", "back", "To the title");
    }

    static void Front(Node row, string name, string picture, string words)
    {
        var front = Part(row, name, Wide, High, $"tile-{picture}");
        front.Label(words, 32).At(Anchor.BottomRight, -28, 26);
    }

    static void Drawer(Node drawers, string name, string icon, string words)
    {
        var drawer = Part(drawers, name, Width, Height, "panel-lacquer");
        drawer.Icon(icon, 60).At(0, 26);
        drawer.Label(words, 22).Within(Width - 36).At(0, -32);
    }

    static Node Part(Node place, string name, float width, float height, string picture)
    {
        var part = place.Place(width, height, name);
        part.Picture($"{picture}@{width:0}x{height:0}", width, height).TakesInput = true;
        _ = new Button(part) { WhenPressed = new() { Scale = 0.97f } };
        _ = new CustomButtonClickEvent(part);
        return part;
    }
}
