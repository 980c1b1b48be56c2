namespace Morvesk;

partial class SceneLeaderRecord
{
    const float LeaderSpacing = 280, StageHeight = 600;

    readonly Backdrop backdrop;
    readonly Text nameText;
    readonly Text pointText;
    readonly Text rankedWinsText;
    readonly Text monthlyRankedWinsText;

    public SceneLeaderRecord(Node node) : base(node)
    {
        backdrop = new(node, "", "ground-lamp");
        var layer = Layer();
        layer.Bottom(120, gap: 16); // space for the menu

        var plate = layer.Bottom(232, gap: 0).Box(616, 232);
        var records = plate.Panel("panel-parchment", Ground.Kind.Parchment).Inset(24, 64, 24, 40);
        pointText = AddRecord("Battle points", "attack");
        rankedWinsText = AddRecord("Ranked battles", "ranking");
        monthlyRankedWinsText = AddRecord("Ranked this month", "calendar");
        var ribbon = plate.Box(540, 104, "Ribbon").At(Anchor.Top, 0, 50);
        nameText = ribbon.Panel("ribbon-blue", Ground.Kind.Lacquer).Label("", 38).FitWidth(420).At(0, 8);
        nameText.Tint = Colours.Heading;

        // The pages circle the middle of the light, with the arrows beside it.
        var stage = layer.RemainingSpace();
        var pages = stage.Box(852, StageHeight, "Leaders").At(Anchor.Bottom, 0, 70);
        var bar = stage.Box(612, 76, "Arrows").At(Anchor.Bottom, 0, 276);
        scrollsnap = new(pages, parent => LeaderPage.Create(parent, LeaderSpacing, StageHeight), LeaderSpacing, bar);
        scrollsnap.viewpage.dotparent!.Hide();
        bar.MoveToFront();

        Text AddRecord(string caption, string icon)
        {
            var column = records.Left(184, gap: 8);
            column.Icon($"{icon}-dark", 46).At(Anchor.Top, 0, 10);
            column.Note(caption, 184).Aligned(TextAlign.Center).At(Anchor.Bottom, 0, -4);
            return column.Label("", 30).FitWidth(180).At(0, -12);
        }
    }

    protected override ScrollSnapController scrollsnap { get; }
}
