namespace Morvesk;

partial class SceneStory
{
    const float TitleBarHeight = 80, HeaderHeight = 110;

    readonly Group group;
    readonly Cover cover;
    readonly StoryMapContorller mapController;
    readonly StoryPartsMapDetail mapDetail;
    readonly StoryMenuScrollView scrollView;
    readonly StoryMapArrows scrollHints;
    readonly StoryAction storyAction;
    readonly StoryRewards rewards;
    readonly StoryRunner runner;
    readonly Node menu, inputMask;
    readonly Text storyTitle, subtitleText, stageNumberText;
    readonly PushButton mapButton, stagesButton;

    public SceneStory(Node node) : base(node)
    {
        var canvasSize = WindowArea.MaxCanvasSize;
        var layer = Layer(SceneTweenType.NONE);
        group = layer.Get<Group>()!;
        cover = new(node, "Night", DrawingOrder.ScreenMask);
        _ = new Image(cover.Node) { Tint = Colours.Lacquer };
        _ = new Image(layer.Box(canvasSize.X, canvasSize.Y, "Boards")) { Tint = Colours.LacquerRed };
        mapController = new(new Node("Map", layer).Fill());
        mapDetail = new(mapController);
        _ = new StoryMapCloud(mapController.SkyLayer);
        scrollHints = new(new Node("Arrows", layer).Fill(), mapController);

        var header = layer.Picture("map-head", canvasSize.X, HeaderHeight + 12).At(Anchor.Top, 0, -TitleBarHeight + 4).Node;
        _ = new Ground(header, Ground.Kind.Lacquer);
        (storyTitle, subtitleText) = (header.Heading().At(0, 18), header.Label("", 25).FitWidth(600).At(0, -24));
        subtitleText.Face = FontFace.Plain;

        menu = new Node("Menu", layer).Fill();
        scrollView = new(menu.Box(canvasSize.X, 300, "Stages").At(Anchor.Bottom, 0, 12)) { SelectedIndexChanged = Select };
        stageNumberText = menu.Box(110, 42, "Count").At(Anchor.BottomLeft, 20, 316).Panel("counter", Ground.Kind.Lacquer).Label("", 23);
        mapButton = layer.DarkButton("MapButton", "Map", "search", ShowMap, width: 170).At(Anchor.BottomRight, -14, 330);
        stagesButton = layer.DarkButton("StoryMenuBtn", "Stages", "menu", ShowStages, width: 190).At(Anchor.BottomRight, -14, 330);

        inputMask = new Node("Mask", layer).Fill();
        _ = new HitArea(inputMask);
        storyAction = new(mapController, mapDetail, new Node("Shows", layer).Fill());
        rewards = new(new Node("Panels", layer).Fill());
        runner = new(this, storyAction, rewards);
    }
}
