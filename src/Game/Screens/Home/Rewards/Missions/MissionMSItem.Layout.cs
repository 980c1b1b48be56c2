using static Morvesk.MissionParts;

namespace Morvesk;

partial class MissionMSItem
{
    const float Width = 600, OneLine = 230, LineHeight = 30, GiftWidth = 158;

    readonly Node strip;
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
    readonly Image running;
    readonly Image complete;
    readonly Group progressGroup;
    readonly Text limitText;
    readonly Image sandglass;
    readonly TimeLimitView timeLimitView;
    readonly Group timeLimitGroup;

    /// <param name="take">Called with the id of the mission.</param>
    public MissionMSItem(Node list, MissionType tab, Func<int, Task> take) : base(list.Place(Width, OneLine, "Mission"))
    {
        this.tab = tab;
        strip = Node.Inside(0, 0, 0, 10, "Strip");
        (lit, dark) = (strip.Covered("panel-parchment", Ground.Kind.Parchment), strip.Covered("panel-lacquer", Ground.Kind.Lacquer));

        var inside = strip.Inside(22, 18, 22, 28);
        _ = new Ground(inside, Ground.Kind.Lacquer);
        var gift = inside.Left(GiftWidth, gap: 18);
        (litGift, darkGift) = (Cover(gift, "gift"), Cover(gift, "gift-dark"));
        itemIcon = gift.Picture(104, 104).At(Anchor.Top, 0, -10);
        itemNumText = gift.Label("", 34).Within(GiftWidth - 24).At(Anchor.Bottom, 0, 12);
        itemNumText.Outline = new(Colours.Lacquer, 3);

        var words = inside.Rest();
        descText = words.Sentence("", 330, 25).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -6);
        descText.Face = Face.Serif;
        descText.LineSpacing = 1.2f;
        descIcon = words.Picture(32, 32).At(Anchor.TopRight, -2, -4);

        var limit = words.Place(180, 28, "Limit").At(Anchor.BottomLeft, 0, 82);
        timeLimitGroup = new(limit);
        sandglass = limit.Picture("icon-timer@26", 26, 26).At(Anchor.Left);
        limitText = limit.Label("", 20).At(Anchor.Left, 32);
        timeLimitView = new(limitText);

        var progress = words.Place(200, 60, "Progress").At(Anchor.BottomLeft, 0, 6);
        progressGroup = new(progress);
        running = progress.Gauge("gold", 200).At(Anchor.Bottom);
        complete = running.Node.Parent!.Picture("gauge-jade", 200, 24);
        progText = progress.Label("", 23).Within(196).At(Anchor.Top, 0, 2);

        submitBtn = words.DarkButton("MissionReceipt", "Take", "", () => take(missionData!.mid), width: 150).At(Anchor.BottomRight, 2, -4);
        clearDisp = words.Picture("seal-done", 84, 92).At(Anchor.BottomRight, -20, 0);
    }

    static Image Cover(Node place, string picture) => new Image(new Node(picture, place).Fill()) { TakesInput = false }.Show("", picture);

    /// <summary>Fits up to three lines of text.</summary>
    void FrameSizeChange(int lines)
    {
        Node.Size = new(Width, OneLine + LineHeight * (Math.Min(lines, 3) - 1));
        strip.Position = strip.Position with { X = 0 };
    }

    /// <summary>Claimable missions are bright, all others dark.</summary>
    void Light(bool isLit)
    {
        (lit.Active, dark.Active) = (isLit, !isLit);
        (litGift.Enabled, darkGift.Enabled) = (isLit, !isLit);
        itemIcon.SetAlpha(isLit ? 1 : 0.6f);
        itemNumText.Tint = isLit ? Colours.Bone : Colours.Off;
        descText.Tint = isLit ? Colours.Ink : Colours.Bone;
        progText.Tint = isLit ? Colours.Jade : Colours.Bone;
        limitText.Tint = sandglass.Tint = isLit ? Colours.Vermilion : Colours.Heading;
    }
}
