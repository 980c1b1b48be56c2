namespace Morvesk;

partial class SceneSelectBoardConfirm
{
    const float Height = 880, StageWidth = 572, StageHeight = 434, FigureSize = 0.95f;

    readonly Text deckText;
    readonly Text enemyText;
    readonly Text boardSizeText;
    readonly Text stageText;
    readonly Image stageImage;
    readonly Image boardImage;
    readonly SleeveFan sleeveImage;
    readonly Node own;
    readonly Node other;
    readonly Node otherRibbon;
    readonly LivingCutin ownLeader;
    readonly LivingCutin otherLeader;
    readonly Node seal;
    readonly Node menu;
    readonly Node deck;
    readonly Node stage;
    readonly Window window;

    public SceneSelectBoardConfirm(Node node) : base(node)
    {
        window = Window("To battle?", Height);
        window.CloseButton(Cancel);
        window.Inside.Bottom(98).GoldButton("Button_Accept", "Begin", "multiplayer", Begin, width: 460);

        // Two leaders face each other, each on a half that slides in.
        stage = window.Inside.Parent!.Place(StageWidth, StageHeight, "Stage").At(Anchor.Top, 0, -64);
        stage.MoveToBack();
        var view = stage.Place(StageWidth, StageHeight, "View");
        _ = new Clip(view);
        other = Half(view, "duel-other");
        own = Half(view, "duel-own");
        ownLeader = new(own.Place(0, 0, "Floor").At(Anchor.BottomLeft, 136, -82), FigureSize);
        otherLeader = new(other.Place(0, 0, "Floor").At(Anchor.BottomRight, -136, -82), FigureSize);
        _ = Ribbon("ribbon-red", Anchor.BottomLeft, -6, out deckText);
        otherRibbon = Ribbon("ribbon-blue", Anchor.BottomRight, 6, out enemyText);
        seal = stage.Picture("seal-march", 66, 112).At(Anchor.Bottom, 0, -24).Node;

        menu = window.Inside.Bottom(190).Row(28);
        deck = menu.Place(130, 186, "Button_Detail");
        _ = new Zone(deck);
        _ = new Button(deck) { WhenPressed = new() { Scale = 0.96f } };
        deck.OnTap(ShowDeck);
        sleeveImage = new SleeveFan(deck, 84).At(0, 18);
        deck.Label("Your deck", 21).At(Anchor.Bottom, 0, 8);
        var board = menu.Place(140, 186, "Board");
        boardImage = board.Picture(132, 154).At(0, 18);
        boardSizeText = board.Label("", 21).Within(140).At(Anchor.Bottom, 0, 8);
        var field = menu.Place(214, 186, "Field");
        stageImage = field.Picture(200, 116).At(0, 20);
        field.Picture("frame-picture@216x134", 216, 134).At(0, 17);
        stageText = field.Label("", 21).Within(210).At(Anchor.Bottom, 0, 8);

        static Node Half(Node view, string picture) => view.Picture(picture, StageWidth, StageHeight).Node;

        Node Ribbon(string picture, Anchor side, float x, out Text words)
        {
            var ribbon = stage.Place(300, 84, "Ribbon").At(side, x, -38);
            words = ribbon.Covered(picture, Ground.Kind.Lacquer).Label("", 27).Typed().Within(210).At(0, 6);
            return ribbon;
        }
    }
}
