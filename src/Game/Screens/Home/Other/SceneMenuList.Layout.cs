namespace Morvesk;

partial class SceneMenuList
{
    readonly Window window;
    readonly Node buttons;

    public SceneMenuList(Node node) : base(node)
    {
        window = Window("", 640);
        window.CloseButton(Cancel);
        buttons = window.Content.Column(gap: 18);
    }

    void Show(MENULIST list)
    {
        window.Title.Value = GetHomeText(list.title);
        switch (list.title)
        {
            case "TITLE_VIEWTERMS":
                AddSeal();
                Add("Button_Term", GetHomeText("TITLE_TERM"), "book", () => ShowPage("TITLE_TERM", DefineURL.TERM_URL));
                Add("Button_Policy", GetHomeText("TITLE_POLICY"), "bound", () => ShowPage("TITLE_POLICY", DefineURL.POLICY_URL));
                Add("Button_License", GetHomeText("TITLE_LICENSE"), "mission", () => ShowPage("TITLE_LICENSE", DefineURL.LICENSE_URL));
                break;
            case "TITLE_WEBPAGE":
                AddSeal();
                Add("Button_Website", "The game", "home", () => Stage.Device.Open(DefineURL.WEBSITE_URL));
                Add("Button_Portalsite", "All our games", "gate", () => Stage.Device.Open(DefineURL.PORTALSITE_URL));
                break;
            case "TITLE_NEWDECK":
                window.Height = 740;
                buttons.Paragraph(GetHomeText("MESSAGE_NEWDECK"));
                buttons.Picture("divider", 480, 16);
                Add("Button_Newdeck_Create", "Choose each card", "edit", () => ChooseLeader(SceneSelectLeader.SelectLeader.NEW_DECK));
                Add("Button_Newdeck_Auto", "Build it for me", "cards", () => ChooseLeader(SceneSelectLeader.SelectLeader.AUTO_DECK));
                Add("Button_Newdeck_Copy", "Copy another deck", "copy", ChooseDeckToCopy);
                Add("Button_Newdeck_InputCode", "Enter a code", "letter", () => AskForCode(""));
                break;
        }
    }

    void AddSeal() => buttons.Picture("seal-lamp-shadow", 72, 134);

    void Add(string name, string label, string icon, Action onTap) => buttons.FlatButton(name, label, icon, () =>
    {
        SoundManager.PlaySE(SE.Tap);
        onTap();
    }, width: 420, height: 88);
}
