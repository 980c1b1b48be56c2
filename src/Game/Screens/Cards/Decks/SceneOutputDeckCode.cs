namespace Morvesk;

/// <summary>The code by which others can build the same deck.</summary>
public sealed class SceneOutputDeckCode : SceneBase
{
    readonly Text textcode;

    public SceneOutputDeckCode(Node node) : base(node)
    {
        var window = Window("Deck code", 420);
        window.CloseButton();
        var buttons = window.Inside.Bottom(92).Row();
        buttons.DarkButton("Button_Ok", "Done", "check", width: 220);
        buttons.GoldButton("Button_Copy", "Copy", "copy", width: 250);
        window.Inside.Top(60).Sentence("Whoever enters it gets a deck with these cards.", 480);
        textcode = window.Inside.Rest().Place(460, 84, "Code").Board().Label("", 38).Within(400);
        textcode.Tint = Colours.Heading;
    }

    protected override Task BeforeInitializeScreen()
    {
        textcode.Value = DATA.deck_code ?? "";
        return Task.CompletedTask;
    }

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Ok" or "Button_Close" or "Button_Back":
                Cancel();
                break;
            case "Button_Copy":
                SoundManager.PlaySE(SE.Tap);
                Stage.Clipboard.Text = textcode.Value;
                await DialogManager.SetCommonAsync("DECKCODE_COPY2CLIPBOARD");
                break;
        }
    }
}
