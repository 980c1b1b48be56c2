namespace Morvesk;

partial class SceneMissionProgress
{
    const int Rewards = 3;

    const float Width = 560, RewardHeight = 68, BaseHeight = 450;

    readonly Node card;
    readonly Group canvasGroup;
    readonly Image descIcon;
    readonly Text missionTypeText;
    readonly Text descText;
    readonly Text progText;
    readonly Image progress;
    readonly Text rewardText;
    readonly Text noteText;
    readonly ResultItem[] rewardRows;
    readonly Node seal;

    public SceneMissionProgress(Node node) : base(node)
    {
        var page = new Node("Button_Close", node).Fill();
        new Image(page).Show("", "mask-dim");
        page.OnTap(() => isCloseRequested = true);

        card = node.Box(Width, BaseHeight, "Mission");
        canvasGroup = new(card) { Opacity = 0, CatchesPointer = false };
        var sheet = card.Panel("dialog", Ground.Kind.Parchment).Inset(40, 84, 40, 44);
        var heading = card.Box(380, 62, "Heading").At(Anchor.Top, 0, -3);
        _ = new Ground(heading, Ground.Kind.Lacquer);
        missionTypeText = heading.Heading("").FitWidth(340);

        var header = sheet.Top(100);
        descIcon = header.Picture(84, 84).At(Anchor.Left, 4);
        descText = header.Paragraph("", 350, 26).Aligned(TextAlign.Left).At(Anchor.Left, 104);
        var bar = sheet.Top(94).Board();
        progText = bar.Label("", 26).At(Anchor.Top, 0, 4);
        progress = bar.Gauge("gold", bar.Size.X).At(Anchor.Bottom, 0, -4);
        rewardText = sheet.Top(34).Label("", 23);
        rewardRows = [.. Enumerable.Range(0, Rewards).Select(_ => new ResultItem(sheet.Top(RewardHeight, gap: 0)))];
        noteText = sheet.Bottom(34).Paragraph("", 460, 22).Aligned(TextAlign.Center);
        seal = card.Picture("seal-done", 92, 101).At(Anchor.TopRight, 22, 40).Node;
    }
}
