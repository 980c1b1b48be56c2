using System.Numerics;

namespace Morvesk;

partial class SceneOtherRanking
{
    const float Above = 206, Menu = 120, Shelf = 148;

    readonly Text headerText;
    readonly Text limitText;
    readonly Text updateText;
    readonly Vigil note;
    readonly Node view;
    readonly ScrollController scon;
    readonly Node selfView;
    readonly RankingItemView self;

    public SceneOtherRanking(Node node) : base(node)
    {
        var layer = Layer();
        var heading = layer.Place(RankingItemView.Width, 112, "Heading").At(Anchor.Top, 0, -88).Sheet();
        heading.Right(182).DarkButton("ConfigButton", "Boards", "sort", ChooseBoard, width: 182);
        var words = heading.Rest();
        headerText = words.Heading().Within(384).At(Anchor.TopLeft, 4, 2);
        limitText = Small(-2);
        updateText = Small(-28);

        view = new Node("View", layer) { Anchor = new(new(0.5f, 0), new(0.5f, 1)) };
        scon = new(view, list => new RankingItem(list, row => board.ranking[row], ShowPlayer)) { totalItem = 0 };
        note = new(layer, "board", "");

        // The player's own row is always visible on a shelf below the list.
        selfView = new Node("Self", layer) { Anchor = Anchor.AcrossBottom, Pivot = new(0.5f, 0), Position = new(0, Menu), SizeDelta = new(0, Shelf) };
        new Image(selfView) { Tint = Colours.Lacquer with { A = 0.8f } }.TakesInput = true;
        _ = new Image(new Node("Edge", selfView) { Anchor = Anchor.AcrossTop, SizeDelta = new(0, 3) }) { Tint = Colours.Gold };
        self = new(selfView.Place(RankingItemView.Width, RankingItemView.Height, "Row"));
        MakeRoom(hasShelf: false);

        Text Small(float y) => words.Note("", 390).Aligned(TextAlign.Left).At(Anchor.Left, 4, y - 6);
    }

    /// <summary>Fits the list to the space above the shelf.</summary>
    void MakeRoom(bool hasShelf)
    {
        selfView.Active = hasShelf;
        var below = Menu + (hasShelf ? Shelf : 4);
        (view.SizeDelta, view.Position) = (new(RankingItemView.Width + 12, -Above - below), new Vector2(0, (below - Above) / 2));
    }
}
