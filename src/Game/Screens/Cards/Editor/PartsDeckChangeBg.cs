namespace Morvesk;

/// <summary>The banner of a deck: its leader in their own scenery, and a board with its name.</summary>
public sealed class PartsDeckChangeBg : GameComponent
{
    /// <summary>The picture is wider than the banner, and its figure is left of the middle.</summary>
    const float PictureWidth = 740, PictureHeight = 208, PictureOffset = 142;

    const float LeaderWidth = 204, NameWidth = 222;

    readonly Text deckNameText;
    readonly Image leaderImage;

    public PartsDeckChangeBg(Node node) : base(node)
    {
        var window = node.Inset(8, 6, 8, 12);
        _ = new Clip(window);
        leaderImage = window.Picture(PictureWidth, PictureHeight).At(Anchor.Left, -PictureOffset, 0);
        new Image(new Node("Frame", node).Fill()) { TakesInput = false }.Show("", "frame-picture");
        Board = node.Inset(LeaderWidth, 5, 6, 2).Board();
        deckNameText = Board.Label("", 27).AsPlainText().FitWidth(NameWidth).At(Anchor.TopLeft, 0, 2);
    }

    /// <summary>Has free space beside the name and below it.</summary>
    public Node Board { get; }

    /// <summary>Completes when the picture is loaded.</summary>
    public async Task Initialize(user_decks paramdeck)
    {
        SetName(paramdeck.deck_name);
        if (Data.Card.GetCardData(paramdeck.general_card_id) is { } leader)
            await leaderImage.Load(leader.AssetBundleCutin(), leader.AssetWidePicture());
    }

    public void SetName(string name) => deckNameText.Value = name;
}
