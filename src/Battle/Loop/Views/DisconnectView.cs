namespace Morvesk;

sealed class DisconnectView : BattlePart, IDisconnectView
{
    readonly Group waitCanvas;
    readonly Text text, disconnectText;
    Tween? fade;

    public DisconnectView(Node node) : base(node)
    {
        Stage.Register<IDisconnectView>(this);
        Stage.Register(this);
        var screen = new Node("Disconnect", node) { Active = false }.Fill();
        waitCanvas = new(screen);
        _ = new Image(new Node("Veil", screen).Fill()) { Tint = Colours.Lacquer with { A = 0.66f } };
        var sheet = screen.Box(540, 300, "Sheet").Parchment().Column(gap: 18);
        sheet.Icon("timer-dark", 60);
        text = sheet.Paragraph("", 460);
        disconnectText = sheet.Heading();
    }

    public void Show(string message)
    {
        text.Value = message;
        waitCanvas.Node.Active = true;
        Fade(1);
    }

    public void SetTime(string text) => disconnectText.Value = text;

    public void Hide() => _ = Run(async () =>
    {
        if (await Fade(0))
            waitCanvas.Node.Active = false;
    });

    Tween Fade(float opacity)
    {
        fade?.Kill();
        return fade = waitCanvas.Fade(opacity, 0.2f);
    }
}
