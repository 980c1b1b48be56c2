using System.Numerics;

namespace Morvesk;

partial class SceneMix
{
    const float NextCardWidth = 150;

    readonly Backdrop backdrop;
    readonly MixingShow show;
    readonly Group choiceGroup;
    readonly Group resultGroup;
    readonly CardInformation nextCard;
    readonly Node preview;
    readonly Text successRate;
    readonly RankGauge gauge;
    readonly Node content;
    readonly PushButton mixButton;
    readonly PushButton mixAgainButton;
    readonly Group skipButton;
    readonly Text resultText;

    public SceneMix(Node node) : base(node)
    {
        // Visible when the room goes dark.
        new Image(new Node("Night", node) { Size = WindowArea.MaxCanvasSize }) { TakesInput = false }.SetColor(Colours.Lacquer);
        backdrop = new(node, "", "ground-forge");
        var layer = Layer(SceneTweenType.NONE);
        var end = new Node("Result", layer).Fill();
        show = new(layer, end.Box(580, 190).At(Anchor.Middle, 0, -236));
        show.Card.Node.Name = "Button_CardBase";

        var around = layer.Inset(0, 0, 0, 0, "View");
        choiceGroup = new(around);
        preview = around.Box(250, 640, "Promise");
        preview.Position = new(185, 200);
        preview.Icon("next", 46).At(-113, 154);
        nextCard = new CardInformation(preview, NextCardWidth).At(0, 154);
        preview.RoundButton("Button_Detail", "search", () => ShowDetail(nextCard), size: 64).At(0, 0);
        var board = preview.Box(250, 186, "Chance").At(Anchor.Middle, 0, -146).Panel("panel-lacquer", Ground.Kind.Lacquer);
        board.Label(GetHomeText("MIX_SUCCESS_RATE"), 25).At(0, 60);
        successRate = board.Label("", 58).At(0, 6);
        successRate.Tint = Colours.Heading;
        gauge = new(board.Gauge("gold", 200).At(0, -50));

        var footer = around.Bottom(108, gap: 0).Row(10);
        footer.DarkButton("Button_Shop", "Shop", "shop", OpenShop, width: 218);
        mixButton = footer.GoldButton("Button_Mix", "Mix", "burning", ConfirmMix, width: 380);
        // The fire is at a fixed place in the painted room, so the rows begin below it.
        var rows = new Node("Rows", around) { Anchor = new(Vector2.Zero, new(1, 0.5f)), SizeDelta = new(0, -108 - 148), Position = new(0, (108 - 148) / 2f) };
        content = rows.ScrollList(gap: 8);

        end.MoveToFront();
        resultGroup = new(end) { Opacity = 0 };
        resultText = end.Title().FitWidth(560).At(0, -100);
        var resultButtons = end.Bottom(150, gap: 0).Row(12);
        resultButtons.DarkButton("Button_Base", "Other treasures", "", ChooseOther, width: 280);
        mixAgainButton = resultButtons.GoldButton("Button_Continue", "Mix again", "burning", ReopenWithResult, width: 300);
        end.Hide();

        var corner = layer.Box(180, 92, "Skip").At(Anchor.Bottom, 0, 40);
        skipButton = new(corner) { Opacity = 0 };
        corner.DarkButton("Button_Skip", "Skip", "skip", Skip, width: 180);
        corner.Hide();
    }
}
