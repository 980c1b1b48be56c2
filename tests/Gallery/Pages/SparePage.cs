namespace Morvesk.Gallery;

/// <summary>Screens that no way of the game leads to.</summary>
static class SparePage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.DATA.pc = new();
        stage.DATA.user_decks = [];
        stage.BattleSettings.Initialize();
        stage.BattleSettings.deckplayer = 1;
        var column = page.Column();
        Add("Decks", SceneName.SceneSelectDeck);
        Add("Deck", SceneName.SceneSelectDeckConfirm);
        Add("Text", SceneName.SceneTextViewer, new SceneTextViewer.TextViewerParams("Of war", 24, string.Join("\n\n", Enumerable.Repeat(
            "War is a matter of vital importance to the state; a matter of life and death, the road either to survival or to ruin.", 12))));

        void Add(string name, string screen, object? argument = null) =>
            column.DarkButton($"Button_{name}", name).Node.Get<Button>()!.Clicked += () => stage.Instance<SceneManager>().AddScene(screen, argument);
    }
}
