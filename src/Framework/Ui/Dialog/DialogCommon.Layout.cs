namespace Morvesk;

partial class DialogCommon
{
    /// <summary>Height of everything but the message.</summary>
    const float Frame = 260;

    readonly Group touch;
    readonly Window window;
    readonly Node seal;
    readonly Text message;
    readonly PushButton closeButton;
    readonly PushButton[] buttons;

    public DialogCommon(Node node) : base(node, DrawingOrder.Dialog)
    {
        SceneID = DialogManager.DIALOG_ID;
        touch = new(node);
        window = new(node) { Enabled = false }; // it enters when all of it is ready
        window.Shade.OnTap(() => DialogManager.Press("Button_Bg"));
        closeButton = window.CloseButton(() => DialogManager.Press("Button_Close"));

        var row = window.Inside.Bottom(92).Row(12);
        buttons = [Button("Button_L"), Button("Button_C"), Button("Button_R")];
        var words = window.Inside.Rest().Column(gap: 24);
        seal = words.Picture("seal-warning", 72, 80).Node;
        message = words.Sentence(width: 490, size: 26);
        message.BreaksWords = true; // the name of a file can be longer than a line
        node.Hide();

        PushButton Button(string name) => row.DarkButton(name, "-", "", () => DialogManager.Press(name));
    }
}
