namespace Morvesk;

partial class SceneDownload
{
    const float SecondsPerTip = 8;

    readonly Text progressText;
    readonly DownloadGauge gauge;
    readonly PageScroller tipsScroller;

    public SceneDownload(Node node) : base(node)
    {
        var size = WindowArea.MaxCanvasSize;
        node.Picture("title-stage", size.X, size.Y);
        node.Picture("valance", size.X, 170).At(Anchor.Top);

        // Contains everything else, so that a swipe can begin anywhere.
        var page = new Node("Button_Bg", Layer()).Fill();
        _ = new HitArea(page);
        _ = new CustomButtonEvent(page) { use_OnEndDrag = true };
        page.Box(460, 84).At(Anchor.Top, 0, -104).Board().Title("The stage is being set");
        tipsScroller = new(page.Inset(0, 0, 0, 120, "Tips")) { autoupdatetime = SecondsPerTip };
        var turn = page.Row(gap: 380).At(Anchor.Bottom, 0, 210);
        turn.RoundButton("Button_Prev", "back", () => OnPageButton(isNext: false));
        turn.RoundButton("Button_Next", "next", () => OnPageButton(isNext: true));

        var footer = page.Box(560, 130).At(Anchor.Bottom, 0, 50).Board();
        var numbers = footer.Top(36);
        progressText = numbers.Label();
        progressText.At(Anchor.Left, 10);
        var percent = numbers.Label();
        percent.At(Anchor.Right, -10);
        gauge = new(footer.Bottom(24).Gauge(width: 500), percent);
    }
}
