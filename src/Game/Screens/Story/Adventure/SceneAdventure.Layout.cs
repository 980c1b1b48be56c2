namespace Morvesk;

partial class SceneAdventure
{
    readonly AdventureStage stage;
    readonly AdventurePlayer advPlayer;
    readonly Node menuButton, subMenuObj;
    readonly ADVAutoPlay auto;
    readonly TipsViewController tips;

    public SceneAdventure(Node node) : base(node)
    {
        var layer = Layer(SceneTweenType.NONE);
        var touch = new Node("TouchArea", layer).Fill();
        _ = new Zone(touch);
        touch.OnTap(Touch);
        var night = new Node("Night", layer).Fill();
        stage = new(new Node("Stage", touch).Fill(), night);

        menuButton = new Node("Buttons", layer).Fill();
        var foot = menuButton.Place(600, 92).At(Anchor.Middle, 0, -512);
        foot.DarkButton("SkipButton", "Skip", "skip", AskToSkip, width: 292).At(Anchor.Left);
        var autoButton = foot.DarkButton("AutoPlayButton", "Auto", "play", SwitchAuto, width: 292).At(Anchor.Right);
        auto = new(autoButton.Node.Place(0, 0, "Lamp").At(Anchor.Right, -36, 4));
        subMenuObj = menuButton.RoundButton("SubMenuButton", "menu", OpenMenu, size: 76).At(Anchor.Middle, 266, 422).Node;

        tips = new(new Node("Tips", layer).Fill());
        night.MoveToFront();
        advPlayer = new(stage, new(stage.Line, tips));
    }
}
