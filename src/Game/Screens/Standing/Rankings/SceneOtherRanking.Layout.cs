using System.Numerics;

namespace Morvesk;

partial class SceneOtherRanking
{
    const float TopMargin = 206, MenuHeight = 120, ShelfHeight = 148;

    readonly Text headerText;
    readonly Text limitText;
    readonly Text updateText;
    readonly EmptyListView emptyView;
    readonly Node view;
    readonly ScrollController scon;
    readonly Node selfView;
    readonly RankingItemView self;

    public SceneOtherRanking(Node node) : base(node)
    {
        var layer = Layer();
        var heading = layer.Box(RankingItemView.Width, 112, "Heading").At(Anchor.Top, 0, -88).Sheet();
        heading.Right(182).DarkButton("ConfigButton", "Boards", "sort", OpenFilter, width: 182);
        var textArea = heading.RemainingSpace();
        headerText = textArea.Heading().FitWidth(384).At(Anchor.TopLeft, 4, 2);
        limitText = AddSmallText(-2);
        updateText = AddSmallText(-28);

        view = new Node("View", layer) { Anchor = new(new(0.5f, 0), new(0.5f, 1)) };
        scon = new(view, list => new RankingItem(list, row => board.ranking[row], ShowPlayer)) { totalItem = 0 };
        emptyView = new(layer, "board", "");

        // The player's own row is always visible on a shelf below the list.
        selfView = new Node("Self", layer) { Anchor = Anchor.StretchBottom, Pivot = new(0.5f, 0),
            Position = new(0, MenuHeight), SizeDelta = new(0, ShelfHeight) };
        new Image(selfView) { Tint = Colours.Lacquer with { A = 0.8f } }.TakesInput = true;
        _ = new Image(new Node("Edge", selfView) { Anchor = Anchor.StretchTop, SizeDelta = new(0, 3) }) { Tint = Colours.Gold };
        self = new(selfView.Box(RankingItemView.Width, RankingItemView.Height, "Row"));
        UpdateLayout(hasOwnRow: false);

        Text AddSmallText(float y) => textArea.Note("", 390).Aligned(TextAlign.Left).At(Anchor.Left, 4, y - 6);
    }

    /// <summary>Fits the list to the space above the shelf.</summary>
    void UpdateLayout(bool hasOwnRow)
    {
        selfView.Active = hasOwnRow;
        var bottomMargin = MenuHeight + (hasOwnRow ? ShelfHeight : 4);
        (view.SizeDelta, view.Position) = (new(RankingItemView.Width + 12, -TopMargin - bottomMargin), new Vector2(0, (bottomMargin - TopMargin) / 2));
    }
}
