namespace Morvesk;

/// <summary>Asks whether to go into battle with the chosen fixed deck.</summary>
public sealed class SceneSelectDeckConfirm : SceneBase
{
    readonly Text deckText;

    public SceneSelectDeckConfirm(Node node) : base(node)
    {
        var window = Window("To battle?", 380);
        window.CloseButton(Cancel);
        window.Inside.Bottom(92).GoldButton("Button_Accept", "Go on", "check", GoOn, width: 380);
        deckText = window.Inside.Rest().Label("", 34).Typed().Within(480);
    }

    protected override Task BeforeInitializeScreen()
    {
        deckText.Value = RPCDeck.GetDeckParam(Stage.BattleSettings.deckplayer)?.deckname.Value ?? "";
        return Task.CompletedTask;
    }

    void GoOn()
    {
        Stage.BattleSettings.TakeFixedDeck(Stage, Stage.BattleSettings.deckplayer);
        SoundManager.PlaySE(SE.ToBattle);
        SceneManager.AddScene(SceneName.SceneSelectBoard);
    }
}
