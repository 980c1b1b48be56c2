namespace Morvesk;

partial class SceneStory
{
    const float TitleBar = 80, Head = 110;

    readonly Group look;
    readonly Cover night;
    readonly StoryMapContorller mapController;
    readonly StoryPartsMapDetail mapDetail;
    readonly StoryMenuScrollView scrollView;
    readonly StoryMapArrows mapArrows;
    readonly StoryAction storyAction;
    readonly StoryRewards rewards;
    readonly StoryRunner runner;
    readonly Node menu, inputMask;
    readonly Text storyTitle, subtitleText, menuCountText;
    readonly PushButton mapButton, menuButton;

    public SceneStory(Node node) : base(node)
    {
        var whole = WindowArea.LargestCanvas;
        var layer = Layer(SceneTweenType.NONE);
        look = layer.Get<Group>()!;
        night = new(node, "Night", DrawingOrder.ScreenMask);
        _ = new Image(night.Node) { Tint = Colours.Lacquer };
        _ = new Image(layer.Place(whole.X, whole.Y, "Boards")) { Tint = Colours.LacquerRed };
        mapController = new(new Node("Map", layer).Fill());
        mapDetail = new(mapController);
        _ = new StoryMapCloud(mapController.Sky);
        mapArrows = new(new Node("Arrows", layer).Fill(), mapController);

        var head = layer.Picture("map-head", whole.X, Head + 12).At(Anchor.Top, 0, -TitleBar + 4).Node;
        _ = new Ground(head, Ground.Kind.Lacquer);
        (storyTitle, subtitleText) = (head.Heading().At(0, 18), head.Label("", 25).Within(600).At(0, -24));
        subtitleText.Face = Face.Plain;

        menu = new Node("Menu", layer).Fill();
        scrollView = new(menu.Place(whole.X, 300, "Stages").At(Anchor.Bottom, 0, 12)) { Selected = Select };
        menuCountText = menu.Place(110, 42, "Count").At(Anchor.BottomLeft, 20, 316).Covered("counter", Ground.Kind.Lacquer).Label("", 23);
        mapButton = layer.DarkButton("MapButton", "Map", "search", ShowMap, width: 170).At(Anchor.BottomRight, -14, 330);
        menuButton = layer.DarkButton("StoryMenuBtn", "Stages", "menu", ShowStages, width: 190).At(Anchor.BottomRight, -14, 330);

        inputMask = new Node("Mask", layer).Fill();
        _ = new Zone(inputMask);
        storyAction = new(mapController, mapDetail, new Node("Shows", layer).Fill());
        rewards = new(new Node("Panels", layer).Fill());
        runner = new(this, storyAction, rewards);
    }
}
