namespace Morvesk;

partial class SceneLeaderRecord
{
    const float BetweenLeaders = 280, StageHeight = 600;

    readonly Backdrop ground;
    readonly Text nameText;
    readonly Text pointText;
    readonly Text resultText;
    readonly Text monthResultText;

    public SceneLeaderRecord(Node node) : base(node)
    {
        ground = new(node, "", "ground-lamp");
        var layer = Layer();
        layer.Bottom(120, gap: 16); // space for the menu

        var plate = layer.Bottom(232, gap: 0).Place(616, 232);
        var records = plate.Covered("panel-parchment", Ground.Kind.Parchment).Inside(24, 64, 24, 40);
        pointText = Record("Battle points", "attack");
        resultText = Record("Ranked battles", "ranking");
        monthResultText = Record("Ranked this month", "calendar");
        var ribbon = plate.Place(540, 104, "Ribbon").At(Anchor.Top, 0, 50);
        nameText = ribbon.Covered("ribbon-blue", Ground.Kind.Lacquer).Label("", 38).Within(420).At(0, 8);
        nameText.Tint = Colours.Heading;

        // The pages circle the middle of the light, with the arrows beside it.
        var stage = layer.Rest();
        var pages = stage.Place(852, StageHeight, "Leaders").At(Anchor.Bottom, 0, 70);
        var bar = stage.Place(612, 76, "Arrows").At(Anchor.Bottom, 0, 276);
        scrollsnap = new(pages, place => LeaderPage.Make(place, BetweenLeaders, StageHeight), BetweenLeaders, bar);
        scrollsnap.viewpage.dotparent!.Hide();
        bar.MoveToFront();

        Text Record(string caption, string sign)
        {
            var place = records.Left(184, gap: 8);
            place.Icon($"{sign}-dark", 46).At(Anchor.Top, 0, 10);
            place.Note(caption, 184).Aligned(TextAlign.Center).At(Anchor.Bottom, 0, -4);
            return place.Label("", 30).Within(180).At(0, -12);
        }
    }

    protected override ScrollSnapController scrollsnap { get; }
}
