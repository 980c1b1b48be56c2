namespace Morvesk;

partial class SceneSelectLeader
{
    const float LeaderSpacing = 280, StageHeight = 600;

    readonly Backdrop backdrop;
    readonly Image clan;
    readonly Node footer;
    readonly Node redRibbon;
    readonly Node blueRibbon;
    readonly Text nameText;
    readonly Text messageText;
    readonly Node difficultyImage;
    readonly Image[] difficulty;
    readonly SelectLeaderAction storyEndBanner;

    public SceneSelectLeader(Node node) : base(node)
    {
        backdrop = new(node, "", "ground-lamp");
        clan = node.Picture(460, 460);
        clan.Node.Position = new(0, 60);

        var layer = Layer();
        layer.Bottom(120, gap: 12); // space for the menu
        footer = layer.Bottom(92, gap: 6);

        var plate = layer.Bottom(204, gap: 0).Box(616, 204);
        var sheet = plate.Panel("panel-parchment", Ground.Kind.Parchment).Inset(30, 30, 30, 34);
        messageText = sheet.Paragraph("", 530, 24).Aligned(TextAlign.Center).At(0, -26);
        var ribbon = plate.Box(540, 104, "Ribbon").At(Anchor.Top, 0, 56);
        redRibbon = ribbon.Panel("ribbon-red", Ground.Kind.Lacquer);
        blueRibbon = ribbon.Panel("ribbon-blue", Ground.Kind.Lacquer);
        _ = new Ground(ribbon, Ground.Kind.Lacquer);
        nameText = ribbon.Label("", 38).FitWidth(420).At(0, 8);
        nameText.Tint = Colours.Heading;

        // The stronger the deck, the more stars.
        difficultyImage = plate.Box(180, 60, "Difficulty").At(Anchor.Top, 0, -42);
        var stars = difficultyImage.Panel("panel-lacquer", Ground.Kind.Lacquer).Row(8);
        stars.Position = new(0, 4);
        difficulty = [.. Enumerable.Range(0, 3).Select(_ => stars.Icon("star", 34))];

        // The pages circle the middle of the light, with the arrows beside it.
        var stage = layer.RemainingSpace();
        var pages = stage.Box(852, StageHeight, "Leaders").At(Anchor.Bottom, 0, 44);
        var bar = stage.Box(612, 76, "Arrows").At(Anchor.Bottom, 0, 250);
        scrollsnap = new(pages, parent => LeaderPage.Create(parent, LeaderSpacing, StageHeight), LeaderSpacing, bar);
        scrollsnap.viewpage.dotparent!.Hide();
        bar.MoveToFront();
        storyEndBanner = new(new Node("Shows", node).Fill());
    }

    protected override ScrollSnapController scrollsnap { get; }
}
