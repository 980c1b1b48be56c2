namespace Morvesk;

partial class DebugViewImage
{
    readonly Node cutinNode, cardNode, zoomBackgroundNode, flavourNode;
    readonly Image thumbImage, cutinImage, cardImage;
    readonly Text idText, pictureIdText, nameText, readingText, flavourText;

    public DebugViewImage(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        var page = layer.Inset(0, 0, 0, 0).Board();
        page.RoundButton("Button_Close", "close", Cancel, style: ButtonStyle.Red, size: 64).At(Anchor.TopRight);
        var footer = page.Bottom(92);
        footer.RoundButton("Button_Prev", "back", () => Step(-1)).At(Anchor.Left, 20);
        footer.RoundButton("Button_Next", "next", () => Step(1)).At(Anchor.Right, -20);

        thumbImage = page.Picture(130, 130).At(Anchor.TopLeft, 10, -10);
        var texts = page.Column(gap: 4).At(Anchor.TopLeft, 160, -8);
        nameText = texts.Heading().FitWidth(330);
        readingText = texts.Label("", 20).FitWidth(330);
        idText = texts.Label("", 20);
        pictureIdText = texts.Label("", 20);

        zoomBackgroundNode = page.Inset(0, 140, 0, 92, "Ground");
        zoomBackgroundNode.Tray();
        cardNode = AddTappable("Card", 288, 404, 115, Enlarged.Card, out cardImage);
        cutinNode = AddTappable("Cutin", 540, 540, -200, Enlarged.Cutin, out cutinImage);
        cutinNode.Scale = new(0.5f, 0.5f, 1);
        flavourNode = page.Box(560, 130, "Words").At(Anchor.Bottom, 0, 104);
        flavourText = flavourNode.Sheet().Paragraph("", 500, 20);
        zoomBackgroundNode.Hide();
        flavourNode.Hide();

        Node AddTappable(string name, float width, float height, float y, Enlarged picture, out Image image)
        {
            var box = page.Box(width, height, name);
            box.Position = new(0, y);
            _ = new HitArea(box);
            box.OnTap(() => ToggleEnlarged(picture));
            image = box.Picture(width, height);
            return box;
        }
    }
}
