namespace Morvesk;

partial class DebugViewImage
{
    readonly Node cutinNode, cardNode, backgroundNode, flavourNode;
    readonly Image thumbImage, cutinImage, cardImage;
    readonly Text idText, pictureIdText, nameText, readingText, flavourText;

    public DebugViewImage(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        var page = layer.Inside(0, 0, 0, 0).Board();
        page.RoundButton("Button_Close", "close", Cancel, style: ButtonStyle.Red, size: 64).At(Anchor.TopRight);
        var foot = page.Bottom(92);
        foot.RoundButton("Button_Prev", "back", () => Turn(-1)).At(Anchor.Left, 20);
        foot.RoundButton("Button_Next", "next", () => Turn(1)).At(Anchor.Right, -20);

        thumbImage = page.Picture(130, 130).At(Anchor.TopLeft, 10, -10);
        var words = page.Column(gap: 4).At(Anchor.TopLeft, 160, -8);
        nameText = words.Heading().Within(330);
        readingText = words.Label("", 20).Within(330);
        idText = words.Label("", 20);
        pictureIdText = words.Label("", 20);

        backgroundNode = page.Inside(0, 140, 0, 92, "Ground");
        backgroundNode.Tray();
        cardNode = Tappable("Card", 288, 404, 115, Enlarged.Card, out cardImage);
        cutinNode = Tappable("Cutin", 540, 540, -200, Enlarged.Cutin, out cutinImage);
        cutinNode.Scale = new(0.5f, 0.5f, 1);
        flavourNode = page.Place(560, 130, "Words").At(Anchor.Bottom, 0, 104);
        flavourText = flavourNode.Sheet().Sentence("", 500, 20);
        backgroundNode.Hide();
        flavourNode.Hide();

        Node Tappable(string name, float width, float height, float y, Enlarged which, out Image image)
        {
            var place = page.Place(width, height, name);
            place.Position = new(0, y);
            _ = new Zone(place);
            place.OnTap(() => Enlarge(which));
            image = place.Picture(width, height);
            return place;
        }
    }
}
