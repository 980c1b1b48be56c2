namespace Morvesk;

partial class DialogCommon
{
    const float HeightWithoutMessage = 260;

    readonly Group group;
    readonly Window window;
    readonly Node seal;
    readonly Text message;
    readonly PushButton closeButton;
    readonly PushButton[] buttons;

    public DialogCommon(Node node) : base(node, DrawingOrder.Dialog)
    {
        SceneID = DialogManager.DIALOG_ID;
        group = new(node);
        window = new(node) { Enabled = false }; // it enters when all of it is ready
        window.Shade.OnTap(() => DialogManager.Press("Button_Bg"));
        closeButton = window.CloseButton(() => DialogManager.Press("Button_Close"));

        var row = window.Content.Bottom(92).Row(12);
        buttons = [AddButton("Button_L"), AddButton("Button_C"), AddButton("Button_R")];
        var body = window.Content.RemainingSpace().Column(gap: 24);
        seal = body.Picture("seal-warning", 72, 80).Node;
        message = body.Paragraph(width: 490, size: 26);
        message.BreaksLongWords = true; // the name of a file can be longer than a line
        node.Hide();

        PushButton AddButton(string name) => row.DarkButton(name, "-", "", () => DialogManager.Press(name));
    }
}
