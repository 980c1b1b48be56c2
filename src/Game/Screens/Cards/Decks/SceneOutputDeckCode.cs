namespace Morvesk;

/// <summary>The code with which others can build the same deck.</summary>
public sealed class SceneOutputDeckCode : SceneBase
{
    readonly Text codeText;

    public SceneOutputDeckCode(Node node) : base(node)
    {
        var window = Window("Deck code", 420);
        window.CloseButton(Cancel);
        var buttons = window.Content.Bottom(92).Row();
        buttons.DarkButton("Button_Ok", "Done", "check", Cancel, width: 220);
        buttons.GoldButton("Button_Copy", "Copy", "copy", Copy, width: 250);
        window.Content.Top(60).Paragraph("Anyone who enters it on this server gets this deck, but only the cards they own.");
        codeText = window.Content.RemainingSpace().Box(460, 84, "Code").Board().Label("", 38).FitWidth(400);
        codeText.Tint = Colours.Heading;
    }

    protected override Task BeforeInitializeScreen()
    {
        codeText.Value = DATA.deck_code ?? "";
        return Task.CompletedTask;
    }

    async Task Copy()
    {
        SoundManager.PlaySE(SE.Tap);
        Stage.Clipboard.Text = codeText.Value;
        await DialogManager.SetCommonAsync("DECKCODE_COPY2CLIPBOARD");
    }
}
