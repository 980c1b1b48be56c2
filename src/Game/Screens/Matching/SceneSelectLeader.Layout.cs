namespace Morvesk;

partial class SceneSelectLeader
{
    const float BetweenLeaders = 280, StageHeight = 600;

    readonly Backdrop ground;
    readonly Image clan;
    readonly Node foot;
    readonly Node nameBackgroundR;
    readonly Node nameBackgroundB;
    readonly Text nameText;
    readonly Text messageText;
    readonly Node difficultyImage;
    readonly Image[] difficulty;
    readonly SelectLeaderAction selectLeaderAction;

    public SceneSelectLeader(Node node) : base(node)
    {
        ground = new(node, "", "ground-lamp");
        clan = node.Picture(460, 460);
        clan.Node.Position = new(0, 60);

        var layer = Layer();
        layer.Bottom(120, gap: 12); // space for the menu
        foot = layer.Bottom(92, gap: 6);

        var plate = layer.Bottom(204, gap: 0).Place(616, 204);
        var sheet = plate.Covered("panel-parchment", Ground.Kind.Parchment).Inside(30, 30, 30, 34);
        messageText = sheet.Sentence("", 530, 24).Aligned(TextAlign.Center).At(0, -26);
        var ribbon = plate.Place(540, 104, "Ribbon").At(Anchor.Top, 0, 56);
        nameBackgroundR = ribbon.Covered("ribbon-red", Ground.Kind.Lacquer);
        nameBackgroundB = ribbon.Covered("ribbon-blue", Ground.Kind.Lacquer);
        _ = new Ground(ribbon, Ground.Kind.Lacquer);
        nameText = ribbon.Label("", 38).Within(420).At(0, 8);
        nameText.Tint = Colours.Heading;

        // The stronger the deck, the more stars.
        difficultyImage = plate.Place(180, 60, "Difficulty").At(Anchor.Top, 0, -42);
        var stars = difficultyImage.Covered("panel-lacquer", Ground.Kind.Lacquer).Row(8);
        stars.Position = new(0, 4);
        difficulty = [.. Enumerable.Range(0, 3).Select(_ => stars.Icon("star", 34))];

        // The pages circle the middle of the light, with the arrows beside it.
        var stage = layer.Rest();
        var pages = stage.Place(852, StageHeight, "Leaders").At(Anchor.Bottom, 0, 44);
        var bar = stage.Place(612, 76, "Arrows").At(Anchor.Bottom, 0, 250);
        scrollsnap = new(pages, place => LeaderPage.Make(place, BetweenLeaders, StageHeight), BetweenLeaders, bar);
        scrollsnap.viewpage.dotparent!.Hide();
        bar.MoveToFront();
        selectLeaderAction = new(new Node("Shows", node).Fill());
    }

    protected override ScrollSnapController scrollsnap { get; }
}
