namespace Morvesk;

/// <summary>Asks whether to go into battle with the chosen fixed deck.</summary>
public sealed class SceneSelectDeckConfirm : SceneBase
{
    readonly Text deckText;

    public SceneSelectDeckConfirm(Node node) : base(node)
    {
        var window = Window("To battle?", 380);
        window.CloseButton(Cancel);
        window.Content.Bottom(92).GoldButton("Button_Accept", "Go on", "check", Continue, width: 380);
        deckText = window.Content.RemainingSpace().Label("", 34).AsPlainText().FitWidth(480);
    }

    protected override Task BeforeInitializeScreen()
    {
        deckText.Value = RPCDeck.GetDeckParam(Stage.BattleSettings.deckplayer)?.deckname.Value ?? "";
        return Task.CompletedTask;
    }

    void Continue()
    {
        Stage.BattleSettings.UseFixedDecks(Stage, Stage.BattleSettings.deckplayer);
        SoundManager.PlaySE(SE.SpecialAccept);
        SceneManager.AddScene(SceneName.SceneSelectBoard);
    }
}
