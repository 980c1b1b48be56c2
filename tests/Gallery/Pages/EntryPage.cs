namespace Morvesk.Gallery;

/// <summary>Opens the windows in which the player writes a name, or enters a number.</summary>
static class EntryPage
{
    public static void Build(Node page)
    {
        var sheet = page.Box(560, 500).Parchment().Column(24);
        var answer = sheet.Heading("No answer yet");
        Open("Button_Deck", "Deck name", SceneName.SceneInputText, new()
        {
            title = "Name the deck", message1 = "What should your army be called?", message2 = "Up to 10 characters.", holdertext = "Red Cliff", limitnum = 10,
            action = ShowAnswer,
        });
        Open("Button_Name", "Your name", SceneName.SceneInputText, new()
        {
            title = "Your name", message1 = "What should they call you?", message2 = "Up to 12 characters. You can change it later.", limitnum = 12, acceptonly = 1,
            action = ShowAnswer,
        });
        Open("Button_Password", "Password", SceneName.SceneInputCode, new() { action = ShowAnswer });

        void ShowAnswer(string text) => answer.Value = Markup.Escape(text);

        void Open(string name, string label, string sceneid, ParamInputText param) =>
            sheet.DarkButton(name, label, "", () => page.Stage.Instance<SceneManager>().AddScene(sceneid, param));
    }
}
