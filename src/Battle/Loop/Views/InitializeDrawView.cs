using System.Numerics;

namespace Morvesk;

/// <summary>The opening hand: its cards in front of a veil, the buttons for them, and the time left.</summary>
sealed class InitializeDrawView : BattlePart, IInitializeDrawView
{
    const float CardSpacing = 150, CardScale = 1.6f, EnemyScale = 1.5f, CardY = -390, EnemyY = 300;

    /// <summary>The lower edge of the board. The cards below have their own background.</summary>
    const float BoardBottomY = -254;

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
        Stage.Register<IInitializeDrawView>(this);
        Stage.Register(this);
        var screen = new Node("InitializeDraw", node) { Active = false }.Fill();
        visibleUI = new Group(screen);
        veil = new Image(new Node("Veil", screen) { Size = WindowArea.MaxCanvasSize }) { Tint = Colours.Lacquer with { A = 0 }, TakesInput = false };
        var panels = new Node("Panels", screen).Fill();
        uiGroup = new Group(panels);
        _ = new Image(new Node("Ground", panels) { Size = new(900, 400), Pivot = new(0.5f, 1), Position = new(0, BoardBottomY) })
        {
            Tint = Colours.Lacquer,
            TakesInput = false,
        };
        band = panels.Box(700, 74, "Message");
        band.Position = new(0, BoardBottomY - 30); // below the numbers of the home row
        changeCardMessage = band.Panel("panel-red", Ground.Kind.Lacquer).Label("", 26).FitWidth(600);
        (changeCardMessage.Tint, changeCardMessage.Node.Position) = (Colours.Heading, new(0, 4));
        status = screen.Box(380, 62, "Status"); // stays when the panels leave
        status.Position = new(0, 477);
        selectCardMessage = status.Panel("panel-lacquer", Ground.Kind.Lacquer).Label("", 22).FitWidth(330).At(0, 3);
        acceptButton = panels.GoldButton("Button_InitializeDrawAccept", "Ready", "check", () => InitializeDraw.Accept());
        acceptButton.Node.Position = new(174, -520);
        clock = panels.Box(150, 60, "Clock");
        clock.Position = new(-230, -518);
        clock.Icon("timer", 58).Node.Position = new(-32, 0);
        mariganCount = clock.Heading("");
        (mariganCount.Size, mariganCount.Node.Position) = (44, new(36, 0));
        order = screen.Box(360, 84, "Order").Panel("ribbon-red", Ground.Kind.Lacquer).Label("", 25).FitWidth(260).At(0, 5);
        order.Node.Parent!.Parent!.Position = new(0, 42);
        cardParent = new Node("Cards", screen);
    }

    public void Open(int slots, bool canExchange, bool isTimed)
    {
        this.slots = slots;
        visibleUI.Node.Active = true;
        visibleUI.Opacity = 0;
        visibleUI.Fade(1, 0.5f);
        veil.Fade(0.5f, 0.5f);
        clock.Active = isTimed;
        acceptButton.Node.Active = band.Active = status.Active = canExchange;
        SetExplanation(GetGameText("MARIGAN_EXPLAIN"));
        SlideIn(band, -320);
        SlideIn(acceptButton.Node, 320);
    }

    public void SetOrder(bool isFirst) => order.Value = GetGameText(isFirst ? "ORDER_FIRST" : "ORDER_SECOND");

    public void SetExplanation(string text) => changeCardMessage.Value = text;

    public void SetStatus(string text) => selectCardMessage.Value = text;

    public void DrawCard(UnitParams unit, int slot) => Deal(unit, new(GetSlotX(slot), CardY), CardScale);

    public void DrawEnemyCard(UnitParams unit, int slot)
    {
        unit.SetCardBackFace(true);
        Deal(unit, new(GetSlotX(slot), EnemyY), EnemyScale);
    }

    public void ReturnToDeck(UnitParams unit)
    {
        var card = unit.GetView().Node;
        card.Move(new(250, -420), 0.25f, Ease.OutCirc);
        card.RotateTo(new(0, 180, 0), 0.4f, Ease.OutCirc);
        card.ScaleTo(1, 0.25f, Ease.OutCirc);
    }

    public void SetMariganCount(int seconds)
    {
        if (seconds <= CAUTION_COUNT)
            mariganCount.Tint = Colours.Vermilion;
        if (seconds <= SCALE_COUNT)
            countTw ??= mariganCount.Node.ScaleTo(1.3f, 0.5f).PingPong();
        mariganCount.Value = $"{seconds}";
    }

    public void EndMariganCount() => countTw?.Kill();

    public void HideAcceptButton() => acceptButton.Node.Active = false;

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

    float GetSlotX(int slot) => (slot - (slots - 1) / 2f) * CardSpacing;

    void Deal(UnitParams unit, Vector2 position, float scale)
    {
        var card = unit.GetView().Node;
        card.SetParent(cardParent, keepWorldTransform: true);
        card.Scale = Vector3.One;
        card.Active = true;
        card.Move(position, 0.25f, Ease.OutCirc);
        card.RotateTo(default, 0.4f, Ease.OutCirc);
        card.ScaleTo(scale, 0.25f, Ease.OutCirc);
    }

    static void SlideIn(Node node, float from)
    {
        var x = node.Position.X;
        node.Position += new Vector2(from, 0);
        node.MoveX(x, 0.5f);
    }
}
