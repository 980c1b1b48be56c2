namespace Morvesk;

partial class SceneAdventure
{
    readonly AdventureStage stage;
    readonly AdventurePlayer advPlayer;
    readonly Node buttonLayer, subMenuObj;
    readonly ADVAutoPlay autoPlayLamp;
    readonly TipsViewController tips;

    public SceneAdventure(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        var touchArea = new Node("TouchArea", layer).Fill();
        _ = new HitArea(touchArea);
        touchArea.OnTap(Advance);
        var cover = new Node("Night", layer).Fill();
        stage = new(new Node("Stage", touchArea).Fill(), cover);

        buttonLayer = new Node("Buttons", layer).Fill();
        var footer = buttonLayer.Box(600, 92).At(Anchor.Middle, 0, -512);
        footer.DarkButton("SkipButton", "Skip", "skip", ConfirmSkip, width: 292).At(Anchor.Left);
        var autoButton = footer.DarkButton("AutoPlayButton", "Auto", "play", ToggleAutoPlay, width: 292).At(Anchor.Right);
        autoPlayLamp = new(autoButton.Node.Box(0, 0, "Lamp").At(Anchor.Right, -36, 4));
        subMenuObj = buttonLayer.RoundButton("SubMenuButton", "menu", OpenMenu, size: 76).At(Anchor.Middle, 266, 422).Node;

        tips = new(new Node("Tips", layer).Fill());
        cover.MoveToFront();
        advPlayer = new(stage, new(stage.Line, tips));
    }
}
