namespace Morvesk;

partial class SceneSelectBoardConfirm
{
    const float Height = 880, StageWidth = 572, StageHeight = 434, FigureScale = 0.95f;

    readonly Text deckText;
    readonly Text enemyText;
    readonly Text boardSizeText;
    readonly Text stageText;
    readonly Image stageImage;
    readonly Image boardImage;
    readonly SleeveFan sleeveImage;
    readonly Node ownHalf;
    readonly Node enemyHalf;
    readonly Node enemyRibbon;
    readonly AnimatedCutin ownLeader;
    readonly AnimatedCutin enemyLeader;
    readonly Node seal;
    readonly Node menu;
    readonly Node deck;
    readonly Node stage;
    readonly Window window;

    public SceneSelectBoardConfirm(Node node) : base(node)
    {
        window = Window("To battle?", Height);
        window.CloseButton(Cancel);
        window.Content.Bottom(98).GoldButton("Button_Accept", "Begin", "multiplayer", StartBattleOrSearch, width: 460);

        // Two leaders face each other, each on a half that slides in.
        stage = window.Content.Parent!.Box(StageWidth, StageHeight, "Stage").At(Anchor.Top, 0, -64);
        stage.MoveToBack();
        var view = stage.Box(StageWidth, StageHeight, "View");
        _ = new Clip(view);
        enemyHalf = AddHalf(view, "duel-other");
        ownHalf = AddHalf(view, "duel-own");
        ownLeader = new(ownHalf.Box(0, 0, "Floor").At(Anchor.BottomLeft, 136, -82), FigureScale);
        enemyLeader = new(enemyHalf.Box(0, 0, "Floor").At(Anchor.BottomRight, -136, -82), FigureScale);
        _ = AddRibbon("ribbon-red", Anchor.BottomLeft, -6, out deckText);
        enemyRibbon = AddRibbon("ribbon-blue", Anchor.BottomRight, 6, out enemyText);
        seal = stage.Picture("seal-march", 66, 112).At(Anchor.Bottom, 0, -24).Node;

        menu = window.Content.Bottom(190).Row(28);
        deck = menu.Box(130, 186, "Button_Detail");
        _ = new HitArea(deck);
        _ = new Button(deck) { PressedLook = new() { Scale = 0.96f } };
        deck.OnTap(OpenDeckCardList);
        sleeveImage = new SleeveFan(deck, 84).At(0, 18);
        deck.Label("Your deck", 21).At(Anchor.Bottom, 0, 8);
        var board = menu.Box(140, 186, "Board");
        boardImage = board.Picture(132, 154).At(0, 18);
        boardSizeText = board.Label("", 21).FitWidth(140).At(Anchor.Bottom, 0, 8);
        var field = menu.Box(214, 186, "Field");
        stageImage = field.Picture(200, 116).At(0, 20);
        field.Picture("frame-picture@216x134", 216, 134).At(0, 17);
        stageText = field.Label("", 21).FitWidth(210).At(Anchor.Bottom, 0, 8);

        static Node AddHalf(Node view, string picture) => view.Picture(picture, StageWidth, StageHeight).Node;

        Node AddRibbon(string picture, Anchor side, float x, out Text label)
        {
            var ribbon = stage.Box(300, 84, "Ribbon").At(side, x, -38);
            label = ribbon.Panel(picture, Ground.Kind.Lacquer).Label("", 27).AsPlainText().FitWidth(210).At(0, 6);
            return ribbon;
        }
    }
}
