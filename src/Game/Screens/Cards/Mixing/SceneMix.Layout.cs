using System.Numerics;

namespace Morvesk;

partial class SceneMix
{
    const float NextWidth = 150;

    readonly Backdrop ground;
    readonly MixingShow show;
    readonly Group viewGroup;
    readonly Group mixGroup;
    readonly CardInformation nextCard;
    readonly Node promise;
    readonly Text successRate;
    readonly RankGauge gauge;
    readonly Node content;
    readonly PushButton mixButton;
    readonly PushButton continueButton;
    readonly Group skipButton;
    readonly Text resultText;

    public SceneMix(Node node) : base(node)
    {
        // Visible when the room goes dark.
        new Image(new Node("Night", node) { Size = WindowArea.LargestCanvas }) { TakesInput = false }.SetColor(Colours.Lacquer);
        ground = new(node, "", "ground-forge");
        var layer = Layer(SceneTweenType.NONE);
        var end = new Node("Result", layer).Fill();
        show = new(layer, end.Place(580, 190).At(Anchor.Middle, 0, -236));
        show.Card.Node.Name = "Button_CardBase";

        var around = layer.Inside(0, 0, 0, 0, "View");
        viewGroup = new(around);
        promise = around.Place(250, 640, "Promise");
        promise.Position = new(185, 200);
        promise.Icon("next", 46).At(-113, 154);
        nextCard = new CardInformation(promise, NextWidth).At(0, 154);
        promise.RoundButton("Button_Detail", "search", () => ShowDetail(nextCard), size: 64).At(0, 0);
        var board = promise.Place(250, 186, "Chance").At(Anchor.Middle, 0, -146).Covered("panel-lacquer", Ground.Kind.Lacquer);
        board.Label(Home("MIX_SUCCESS_RATE"), 25).At(0, 60);
        successRate = board.Label("", 58).At(0, 6);
        successRate.Tint = Colours.Heading;
        gauge = new(board.Gauge("gold", 200).At(0, -50));

        var foot = around.Bottom(108, gap: 0).Row(10);
        foot.DarkButton("Button_Shop", "Shop", "shop", GoShopping, width: 218);
        mixButton = foot.GoldButton("Button_Mix", "Mix", "burning", Mix, width: 380);
        // The fire is at a fixed place in the painted room, so the rows begin below it.
        var rows = new Node("Rows", around) { Anchor = new(Vector2.Zero, new(1, 0.5f)), SizeDelta = new(0, -108 - 148), Position = new(0, (108 - 148) / 2f) };
        content = rows.Scroll(gap: 8);

        end.MoveToFront();
        mixGroup = new(end) { Opacity = 0 };
        resultText = end.Title().Within(560).At(0, -100);
        var ways = end.Bottom(150, gap: 0).Row(12);
        ways.DarkButton("Button_Base", "Other treasures", "", ChooseOther, width: 280);
        continueButton = ways.GoldButton("Button_Continue", "Mix again", "burning", Continue, width: 300);
        end.Hide();

        var corner = layer.Place(180, 92, "Skip").At(Anchor.Bottom, 0, 40);
        skipButton = new(corner) { Opacity = 0 };
        corner.DarkButton("Button_Skip", "Skip", "skip", Skip, width: 180);
        corner.Hide();
    }
}
