using System.Numerics;

namespace Morvesk;

partial class SceneMix
{
    const float TitleBarHeight = 80, StageHeight = 640, CardWidth = 210, NextWidth = 150;

    /// <summary>Where the treasure hangs, seen from the middle of the canvas. The painted room has its fire below it.</summary>
    static readonly Vector2 Heart = new(-112, 314), Middle = new(0, 170);

    readonly Backdrop ground;
    readonly Group viewcanvas;
    readonly Group mixcanvas;
    readonly Node heart;
    readonly Node cords;
    readonly Image glow;
    readonly Image rays;
    readonly Group hearth;
    readonly Node fire;
    readonly MixingLights lights;
    readonly CardInformation cardbase;
    readonly CardInformation cardnext;
    readonly Node promise;
    readonly Text successrate;
    readonly RankGauge gauge;
    readonly Node content;
    readonly PushButton buttonmix;
    readonly PushButton buttoncontinue;
    readonly Node buttonskip;
    readonly Text textresult;

    public SceneMix(Node node) : base(node)
    {
        ground = new(node, "", "ground-forge");
        var layer = Layer(SceneTweenType.NONE);
        var stage = layer.Place(640, 1136, "Stage");
        rays = stage.Picture("rays", 760, 760);
        (rays.Blend, rays.Node.Position) = (Blend.Additive, Middle);
        rays.SetAlpha(0);

        var hearth = stage.Place(0, 0, "Hearth");
        this.hearth = new(hearth);
        fire = hearth.Picture("forge-fire", 480, 280).Node;
        (fire.Pivot, fire.Position) = (new(0.5f, 0.3f), new(Heart.X, 88));
        hearth.Picture("forge-vessel", 340, 300).Node.Position = new(Heart.X, 0);

        cords = stage.Place(CardWidth, 190, "Cords");
        cords.Position = Heart + new Vector2(0, 230);
        foreach (var x in (float[])[-71, 71])
            cords.Picture("mask-white", 4, 190).At(x, 0).SetColor(Colours.Gold);
        heart = stage.Place(CardWidth, CardWidth * 4 / 3, "Heart");
        heart.Position = Heart;
        glow = heart.Picture("glow-lamp", 460, 520);
        (glow.Blend, glow.Tint) = (Blend.Additive, Color.White with { A = 0.25f });
        lights = new(heart);
        cardbase = new(heart, CardWidth);
        cardbase.Node.Name = "Button_CardBase";

        var around = layer.Inside(0, 0, 0, 0, "View");
        viewcanvas = new(around);
        promise = around.Place(250, StageHeight, "Promise");
        promise.Position = new(185, 200);
        promise.Icon("next", 46).At(-113, 154);
        cardnext = new CardInformation(promise, NextWidth).At(0, 154);
        promise.RoundButton("Button_Detail", "search", size: 64).At(0, 0);
        var board = promise.Place(250, 186, "Chance").At(Anchor.Middle, 0, -146).Covered("panel-lacquer", Ground.Kind.Lacquer);
        board.Label(Home("MIX_SUCCESS_RATE"), 25).At(0, 60);
        successrate = board.Label("", 58).At(0, 6);
        successrate.Tint = Colours.Heading;
        gauge = new(board.Gauge("gold", 200).At(0, -50));

        var foot = around.Bottom(108, gap: 0).Row(10);
        foot.DarkButton("Button_Shop", "Shop", "shop", width: 218);
        buttonmix = foot.GoldButton("Button_Mix", "Mix", "burning", width: 380);
        // The fire stays where the room is painted, so the rows begin below it.
        var rows = new Node("Rows", around) { Anchor = new(Vector2.Zero, new(1, 0.5f)), SizeDelta = new(0, -108 - 148), Position = new(0, (108 - 148) / 2f) };
        content = rows.Scroll(gap: 8);

        var end = layer.Inside(0, 0, 0, 0, "Result");
        mixcanvas = new(end) { Opacity = 0 };
        textresult = end.Title().Within(560).At(0, -140);
        var ways = end.Bottom(150, gap: 0).Row(12);
        ways.DarkButton("Button_Base", "Other treasures", width: 280);
        buttoncontinue = ways.GoldButton("Button_Continue", "Mix again", "burning", width: 300);
        end.Hide();

        buttonskip = layer.Place(180, 92, "Skip").At(Anchor.Bottom, 0, 40);
        buttonskip.DarkButton("Button_Skip", "Skip", "skip", width: 180);
        buttonskip.Hide();
    }

    /// <summary>It flickers as long as it is seen.</summary>
    async Task Flicker()
    {
        while (true)
        {
            await fire.GrowY(1.08f, 0.33f, Ease.InOutSine);
            await fire.GrowY(0.95f, 0.41f, Ease.InOutSine);
        }
    }
}
