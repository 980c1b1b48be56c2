using R3;

namespace Morvesk;

partial class SceneInputText
{
    readonly Window window;
    readonly Text textmessage1;
    readonly Text textmessage2;
    readonly TextField inputfield;
    readonly PushButton buttonaccept;
    readonly PushButton buttonclose;
    readonly CustomButtonClickEvent bgbutton;

    public SceneInputText(Node node) : base(node)
    {
        window = Window("", height: 480);
        buttonclose = window.CloseButton(Cancel);
        bgbutton = window.Shade.OnTap(() => SceneManager.RemoveScene(SceneID));
        buttonaccept = window.Inside.Bottom(92).GoldButton("Button_Accept", "Done", "check", Accept);

        var sheet = window.Inside.Rest().Column(20);
        textmessage1 = sheet.Sentence();
        inputfield = sheet.Input();
        textmessage2 = sheet.Note();
        // Names come from people, also the one that is proposed.
        inputfield.Placeholder.IsPlain = true;
        // Half of a character, as of a pictograph: servers and other players could not show it.
        inputfield.Accepts = static character => !char.IsSurrogate(character);
        inputfield.Value.Subscribe(Follow).EndWith(this);
    }
}
