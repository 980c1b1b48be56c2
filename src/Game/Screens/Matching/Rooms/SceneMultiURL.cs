namespace Morvesk;

/// <summary>The invitation to the player's room, for sending to a friend.</summary>
public sealed class SceneMultiURL : SceneBase
{
    readonly Text clipText;
    readonly PushButton copyButton;

    public SceneMultiURL(Node node) : base(node)
    {
        var window = Window("Invite a friend", height: 800);
        window.CloseButton(Cancel);
        copyButton = window.Content.Bottom(92).GoldButton("Button_Copy", "Copy", "copy", Copy, width: 360);
        if (Stage.CurrentServer.IsBuiltIn)
            window.Content.Top(96).Note(GetHomeText("ROOM_SERVER_INSIDE"), 510).Aligned(TextAlign.Center);
        clipText = window.Content.RemainingSpace().Paragraph("", 500, 23).AsPlainText().Aligned(TextAlign.Left);
        (clipText.BreaksLongWords, clipText.Node.Name) = (true, nameof(clipText));
    }

    protected override async Task BeforeInitializeScreen()
    {
        copyButton.Interactable = false;
        try
        {
            await Stage.RPCBattle.CreateURL();
        }
        catch (ReportedFailure failure) when (failure is not SceneTitleException)
        {
            return;
        }
        // A server wrote this, and the friend pastes it into a terminal, where these characters could start programs.
        clipText.Value = string.Concat(
            GetHomeText("MULTI_ROOM_URL_CONTENT", DATA.schema!.url.ReplaceLineEndings(" "), DefineURL.STORE_URL.ReplaceLineEndings(" "))
                .Where(static sign => sign == '\n' || !char.IsControl(sign) && !"$`;|&<>(){}".Contains(sign)));
        copyButton.Interactable = true;
    }

    async Task Copy()
    {
        SoundManager.PlaySE(SE.Tap);
        Stage.Clipboard.Text = clipText.Value;
        await DialogManager.SetCommonAsync("ROOM_MULTI_COPY");
    }
}
