namespace Morvesk;

partial class DebugViewImage
{
    readonly Node rtcutin, rtcard, rtbg, rtflaver;
    readonly Image imagethumb, imagecutin, imagecard;
    readonly Text textid, textgraid, textname, textkana, textflaver;

    public DebugViewImage(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        var page = layer.Inside(0, 0, 0, 0).Board();
        page.RoundButton("Button_Close", "close", Cancel, style: ButtonStyle.Red, size: 64).At(Anchor.TopRight);
        var foot = page.Bottom(92);
        foot.RoundButton("Button_Prev", "back", () => Turn(-1)).At(Anchor.Left, 20);
        foot.RoundButton("Button_Next", "next", () => Turn(1)).At(Anchor.Right, -20);

        imagethumb = page.Picture(130, 130).At(Anchor.TopLeft, 10, -10);
        var words = page.Column(gap: 4).At(Anchor.TopLeft, 160, -8);
        textname = words.Heading().Within(330);
        textkana = words.Label("", 20).Within(330);
        textid = words.Label("", 20);
        textgraid = words.Label("", 20);

        rtbg = page.Inside(0, 140, 0, 92, "Ground");
        rtbg.Tray();
        rtcard = Tappable("Card", 288, 404, 115, Enlarged.Card, out imagecard);
        rtcutin = Tappable("Cutin", 540, 540, -200, Enlarged.Cutin, out imagecutin);
        rtcutin.Scale = new(0.5f, 0.5f, 1);
        rtflaver = page.Place(560, 130, "Words").At(Anchor.Bottom, 0, 104);
        textflaver = rtflaver.Sheet().Sentence("", 500, 20);
        rtbg.Hide();
        rtflaver.Hide();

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
