using static Morvesk.MissionParts;

namespace Morvesk;

partial class MissionMSItem
{
    const float Width = 600, BaseHeight = 230, LineHeight = 30, GiftWidth = 158;

    readonly Node panel;
    readonly Node lit;
    readonly Node dark;
    readonly Image litGift;
    readonly Image darkGift;
    readonly Image itemIcon;
    readonly Text itemNumText;
    readonly Text descText;
    readonly Image descIcon;
    readonly PushButton submitBtn;
    readonly Image clearDisp;
    readonly Text progText;
    readonly Image progressGauge;
    readonly Image complete;
    readonly Group progressGroup;
    readonly Text limitText;
    readonly Image timerIcon;
    readonly TimeLimitView timeLimitView;
    readonly Group timeLimitGroup;

    /// <param name="claim">Called with the id of the mission.</param>
    public MissionMSItem(Node list, MissionType tab, Func<int, Task> claim) : base(list.Box(Width, BaseHeight, "Mission"))
    {
        this.tab = tab;
        panel = Node.Inset(0, 0, 0, 10, "Strip");
        (lit, dark) = (panel.Panel("panel-parchment", Ground.Kind.Parchment), panel.Panel("panel-lacquer", Ground.Kind.Lacquer));

        var content = panel.Inset(22, 18, 22, 28);
        _ = new Ground(content, Ground.Kind.Lacquer);
        var gift = content.Left(GiftWidth, gap: 18);
        (litGift, darkGift) = (AddBackground(gift, "gift"), AddBackground(gift, "gift-dark"));
        itemIcon = gift.Picture(104, 104).At(Anchor.Top, 0, -10);
        itemNumText = gift.Label("", 34).FitWidth(GiftWidth - 24).At(Anchor.Bottom, 0, 12);
        itemNumText.Outline = new(Colours.Lacquer, 3);

        var textArea = content.RemainingSpace();
        descText = textArea.Paragraph("", 330, 25).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -6);
        descText.Face = FontFace.Serif;
        descText.LineHeight = 1.2f;
        descIcon = textArea.Picture(32, 32).At(Anchor.TopRight, -2, -4);

        var limit = textArea.Box(180, 28, "Limit").At(Anchor.BottomLeft, 0, 82);
        timeLimitGroup = new(limit);
        timerIcon = limit.Picture("icon-timer@26", 26, 26).At(Anchor.Left);
        limitText = limit.Label("", 20).At(Anchor.Left, 32);
        timeLimitView = new(limitText);

        var progress = textArea.Box(200, 60, "Progress").At(Anchor.BottomLeft, 0, 6);
        progressGroup = new(progress);
        progressGauge = progress.Gauge("gold", 200).At(Anchor.Bottom);
        complete = progressGauge.Node.Parent!.Picture("gauge-jade", 200, 24);
        progText = progress.Label("", 23).FitWidth(196).At(Anchor.Top, 0, 2);

        submitBtn = textArea.DarkButton("MissionReceipt", "Take", "", () => claim(missionData!.mid), width: 150).At(Anchor.BottomRight, 2, -4);
        clearDisp = textArea.Picture("seal-done", 84, 92).At(Anchor.BottomRight, -20, 0);
    }

    static Image AddBackground(Node parent, string picture) => new Image(new Node(picture, parent).Fill()) { TakesInput = false }.Show("", picture);

    /// <summary>Fits up to three lines of text.</summary>
    void FrameSizeChange(int lines)
    {
        Node.Size = new(Width, BaseHeight + LineHeight * (Math.Min(lines, 3) - 1));
        panel.Position = panel.Position with { X = 0 };
    }

    /// <summary>Claimable missions are bright, all others dark.</summary>
    void SetHighlighted(bool isHighlighted)
    {
        (lit.Active, dark.Active) = (isHighlighted, !isHighlighted);
        (litGift.Enabled, darkGift.Enabled) = (isHighlighted, !isHighlighted);
        itemIcon.SetAlpha(isHighlighted ? 1 : 0.6f);
        itemNumText.Tint = isHighlighted ? Colours.Bone : Colours.Disabled;
        descText.Tint = isHighlighted ? Colours.Ink : Colours.Bone;
        progText.Tint = isHighlighted ? Colours.Jade : Colours.Bone;
        limitText.Tint = timerIcon.Tint = isHighlighted ? Colours.Vermilion : Colours.Heading;
    }
}
