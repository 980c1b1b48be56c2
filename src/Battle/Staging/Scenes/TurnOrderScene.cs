using System.Numerics;

namespace Morvesk;

/// <summary>Two lots are shuffled and dealt: whoever gets the red one goes first.</summary>
sealed class TurnOrderScene : Cutscene
{
    const float SwapSeconds = 0.13f, HalfTurnSeconds = 0.1f, LotOffset = 90, DealDistance = 210;

    readonly Lot own, other;
    readonly Node ribbon;
    readonly Text message;

    public TurnOrderScene(Node parent) : base(parent)
    {
        (own, other) = (new(Node), new(Node));
        (Images[0], Images[1]) = (own.Back, other.Back);
        ribbon = Node.Box(430, 96, "Words");
        message = ribbon.Panel("ribbon-red", Ground.Kind.Lacquer).Heading().FitWidth(320);
        message.Node.Position = new(0, 6);
    }

    protected override Sequence Play()
    {
        var isFirst = IsSet("Player");
        message.Value = GetGameText(isFirst ? "ORDER_FIRST" : "ORDER_SECOND");
        ribbon.Scale = new(0, 1, 1);
        own.SetUp(isFirst, -LotOffset);
        other.SetUp(!isFirst, LotOffset);

        var show = this.Sequence();
        for (var (swap, side) = (0, 1); swap < 3; (swap, side) = (swap + 1, -side))
            show.At(swap * SwapSeconds, own.Node.MoveX(side * LotOffset, SwapSeconds, Ease.InOutSine))
                .With(other.Node.MoveX(-side * LotOffset, SwapSeconds, Ease.InOutSine));
        show.Then(own.Node.Move(new(0, -DealDistance), 0.2f, Ease.OutCubic)).With(other.Node.Move(new(0, DealDistance), 0.2f, Ease.OutCubic));
        own.TurnOver(show, 0.5f);
        other.TurnOver(show, 0.5f);
        return show.At(0.68f, ribbon.ScaleX(1, 0.2f, Ease.OutBack)).Pause(0.42f);
    }

    /// <summary>A card that shows on its face who goes first.</summary>
    sealed class Lot : Component
    {
        readonly Node face;
        readonly Text sign;

        public Lot(Node parent) : base(new("Lot", parent) { Size = new(150, 200) })
        {
            face = new Node("Face", Node).Fill();
            sign = face.Panel("panel-parchment", Ground.Kind.Parchment).Label("", 82);
            sign.Node.Position = new(0, 8);
            Back = new(new Node("Back", Node).Fill());
        }

        public Image Back { get; }

        public void SetUp(bool isFirst, float x)
        {
            (sign.Value, sign.Tint) = isFirst ? ("先", Colours.Vermilion) : ("後", Colours.Indigo);
            (Node.Position, Node.Rotation) = (new(x, 0), default);
            (face.Active, Back.Node.Active) = (false, true);
        }

        public void TurnOver(Sequence show, float start) => show
            .At(start, Node.RotateTo(new(0, 90, 0), HalfTurnSeconds, Ease.InSine))
            .At(start + HalfTurnSeconds, () => (face.Active, Back.Node.Active) = (true, false))
            .At(start + HalfTurnSeconds, Node.RotateTo(Vector3.Zero, HalfTurnSeconds, Ease.OutSine));
    }
}
