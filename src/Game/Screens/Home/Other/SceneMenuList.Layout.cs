namespace Morvesk;

partial class SceneMenuList
{
    readonly Window window;
    readonly Node buttons;

    public SceneMenuList(Node node) : base(node)
    {
        window = Window("", 640);
        window.CloseButton();
        buttons = window.Inside.Column(gap: 18);
    }

    void Show(MENULIST list)
    {
        window.Title.Value = Home(list.title);
        switch (list.title)
        {
            case "TITLE_VIEWTERMS":
                AddSeal();
                Add("Button_Term", Home("TITLE_TERM"), "book");
                Add("Button_Policy", Home("TITLE_POLICY"), "bound");
                Add("Button_License", Home("TITLE_LICENSE"), "mission");
                break;
            case "TITLE_WEBPAGE":
                AddSeal();
                Add("Button_Website", "The game", "home");
                Add("Button_Portalsite", "All our games", "gate");
                break;
            case "TITLE_NEWDECK":
                window.Height = 740;
                buttons.Sentence(Home("MESSAGE_NEWDECK"));
                buttons.Picture("divider", 480, 16);
                Add("Button_Newdeck_Create", "Choose every card", "edit");
                Add("Button_Newdeck_Auto", "Build it for me", "cards");
                Add("Button_Newdeck_Copy", "Copy another deck", "copy");
                Add("Button_Newdeck_InputCode", "Enter a code", "letter");
                break;
        }
    }

    void AddSeal() => buttons.Picture("seal-lamp-shadow", 72, 134);

    void Add(string name, string label, string icon) => buttons.FlatButton(name, label, icon, width: 420, height: 88);
}
