namespace Morvesk;

partial class SceneTitle
{
    readonly TitleStage stage;
    readonly Text version;
    readonly Text userId;
    readonly PushButton transferButton;

    public SceneTitle(Node node) : base(node)
    {
        stage = new(node);

        var start = new Node("Button_Start", node).Fill();
        _ = new HitArea(start);
        start.OnTap(Begin);
        var begin = start.Box(420, 60).At(Anchor.Bottom, 0, 46);
        foreach (var side in (int[])[-1, 1])
            new Image(begin.Box(66, 2)) { Tint = Colours.Gold, TakesInput = false }.At(side * 152, 0);
        var prompt = new Group(begin.Label("Tap to begin", 33).Node);
        prompt.Fade(0.6f, 1.1f, Ease.InOutSine).PingPong();

        var footer = node.Row(gap: 16).At(Anchor.Bottom, 0, 12);
        userId = footer.Label("", 19);
        version = footer.Label("", 19);

        // These buttons are on the cloth above the stage.
        var left = node.Row(gap: 24).At(Anchor.TopLeft, 22, -8);
        left.RoundButton("Button_Support", "chat", OpenSupport, "Support", size: 76);
        transferButton = left.RoundButton("Button_DataTransfer", "copy", OpenTransfer, "Transfer", size: 76);
        var right = node.Row(gap: 24).At(Anchor.TopRight, -22, -8);
        right.RoundButton("Button_CacheClear", "retry", ConfirmCacheClear, "Refresh", size: 76);
        right.RoundButton("Button_Back", "close", ConfirmQuit, "Leave", size: 76);
    }
}
