using R3;

namespace Morvesk;

partial class SceneInputText
{
    readonly Window window;
    readonly Text firstMessageText;
    readonly Text secondMessageText;
    readonly TextField inputField;
    readonly PushButton acceptButton;
    readonly PushButton closeButton;
    readonly CustomButtonClickEvent backgroundButton;

    public SceneInputText(Node node) : base(node)
    {
        window = Window("", height: 480);
        closeButton = window.CloseButton(Cancel);
        backgroundButton = window.Shade.OnTap(() => SceneManager.RemoveScene(SceneID));
        acceptButton = window.Content.Bottom(92).GoldButton("Button_Accept", "Done", "check", Accept);

        var sheet = window.Content.RemainingSpace().Column(20);
        firstMessageText = sheet.Paragraph();
        inputField = sheet.Input();
        secondMessageText = sheet.Note();
        // Names may contain tags, even the suggested one: people have typed them.
        inputField.Placeholder.IsPlain = true;
        // Refuses half a character, such as half an emoji: servers and other players could not show it.
        inputField.Accepts = static character => !char.IsSurrogate(character);
        inputField.Value.Subscribe(UpdateAcceptButton).DisposeWith(this);
    }
}
