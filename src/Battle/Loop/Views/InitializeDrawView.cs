using System.Numerics;

namespace Morvesk;

/// <summary>The opening hand: its cards in front of a veil, the buttons for them, and the time left.</summary>
sealed class InitializeDrawView : BattlePart, IInitializeDrawView
{
    const float Step = 150, CardScale = 1.6f, EnemyScale = 1.5f, CardHeight = -390, EnemyHeight = 300;

    /// <summary>The lower edge of the board. The cards below have their own background.</summary>
    const float Edge = -254;

    const int CAUTION_COUNT = 20, SCALE_COUNT = 10;

    readonly Node cardParent;
    readonly Image veil;
    readonly Node band, status, clock;
    readonly Text changeCardMessage, selectCardMessage, mariganCount, order;
    readonly PushButton acceptButton;
    readonly Group visibleUI, uiGroup;
    int slots;
    Tween? countTw;

    public InitializeDrawView(Node node) : base(node)
    {
        Stage.Put<IInitializeDrawView>(this);
        Stage.Put(this);
        var screen = new Node("InitializeDraw", node) { Active = false }.Fill();
        visibleUI = new Group(screen);
        veil = new Image(new Node("Veil", screen) { Size = WindowArea.LargestCanvas }) { Tint = Colours.Lacquer with { A = 0 }, TakesInput = false };
        var panels = new Node("Panels", screen).Fill();
        uiGroup = new Group(panels);
        _ = new Image(new Node("Ground", panels) { Size = new(900, 400), Pivot = new(0.5f, 1), Position = new(0, Edge) })
        {
            Tint = Colours.Lacquer,
            TakesInput = false,
        };
        band = panels.Place(700, 74, "Message");
        band.Position = new(0, Edge - 30); // below the numbers of the home row
        changeCardMessage = band.Covered("panel-red", Ground.Kind.Lacquer).Label("", 26).Within(600);
        (changeCardMessage.Tint, changeCardMessage.Node.Position) = (Colours.Heading, new(0, 4));
        status = screen.Place(380, 62, "Status"); // stays when the panels leave
        status.Position = new(0, 477);
        selectCardMessage = status.Covered("panel-lacquer", Ground.Kind.Lacquer).Label("", 22).Within(330).At(0, 3);
        acceptButton = panels.GoldButton("Button_InitializeDrawAccept", "Ready", "check", () => InitializeDraw.Accept());
        acceptButton.Node.Position = new(174, -520);
        clock = panels.Place(150, 60, "Clock");
        clock.Position = new(-230, -518);
        clock.Icon("timer", 58).Node.Position = new(-32, 0);
        mariganCount = clock.Heading("");
        (mariganCount.Size, mariganCount.Node.Position) = (44, new(36, 0));
        order = screen.Place(360, 84, "Order").Covered("ribbon-red", Ground.Kind.Lacquer).Label("", 25).Within(260).At(0, 5);
        order.Node.Parent!.Parent!.Position = new(0, 42);
        cardParent = new Node("Cards", screen);
    }

    public void Open(int slots, bool canAccept, bool isTimed)
    {
        this.slots = slots;
        visibleUI.Node.Active = true;
        visibleUI.Opacity = 0;
        visibleUI.Fade(1, 0.5f);
        veil.Fade(0.5f, 0.5f);
        clock.Active = isTimed;
        acceptButton.Node.Active = band.Active = status.Active = canAccept;
        SetExplanation(Game("MARIGAN_EXPLAIN"));
        SlideIn(band, -320);
        SlideIn(acceptButton.Node, 320);
    }

    public void SetOrder(bool isFirst) => order.Value = Game(isFirst ? "ORDER_FIRST" : "ORDER_SECOND");

    public void SetExplanation(string text) => changeCardMessage.Value = text;

    public void SetStatus(string text) => selectCardMessage.Value = text;

    public void DrawCard(UnitParams unit, int slot) => Deal(unit, new(PlaceOf(slot), CardHeight), CardScale);

    public void DrawEnemyCard(UnitParams unit, int slot)
    {
        unit.SetCardBackFace(true);
        Deal(unit, new(PlaceOf(slot), EnemyHeight), EnemyScale);
    }

    public void ReturnCard(UnitParams unit)
    {
        var card = unit.Look().Node;
        card.Move(new(250, -420), 0.25f, Ease.OutCirc);
        card.Turn(new(0, 180, 0), 0.4f, Ease.OutCirc);
        card.Grow(1, 0.25f, Ease.OutCirc);
    }

    public void SetMariganCount(int seconds)
    {
        if (seconds <= CAUTION_COUNT)
            mariganCount.Tint = Colours.Vermilion;
        if (seconds <= SCALE_COUNT)
            countTw ??= mariganCount.Node.Grow(1.3f, 0.5f).Swing();
        mariganCount.Value = $"{seconds}";
    }

    public void EndMariganCount() => countTw?.Kill();

    public void HideAccept() => acceptButton.Node.Active = false;

    public void HidePanels()
    {
        uiGroup.Fade(0, 0.5f);
        veil.Fade(0, 0.5f);
    }

    public void Close() => Run(async () =>
    {
        if (await visibleUI.Fade(0, 0.5f))
            visibleUI.Node.Active = false;
    });

    float PlaceOf(int slot) => (slot - (slots - 1) / 2f) * Step;

    void Deal(UnitParams unit, Vector2 place, float scale)
    {
        var card = unit.Look().Node;
        card.MoveTo(cardParent, keepPlace: true);
        card.Scale = Vector3.One;
        card.Active = true;
        card.Move(place, 0.25f, Ease.OutCirc);
        card.Turn(default, 0.4f, Ease.OutCirc);
        card.Grow(scale, 0.25f, Ease.OutCirc);
    }

    static void SlideIn(Node node, float from)
    {
        var x = node.Position.X;
        node.Position += new Vector2(from, 0);
        node.MoveX(x, 0.5f);
    }
}
