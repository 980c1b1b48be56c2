using System.Numerics;

namespace Morvesk;

/// <summary>Two lots are shuffled and dealt: whoever gets the red one goes first.</summary>
sealed class OrderScene : Cutscene
{
    const float Swap = 0.13f, HalfTurn = 0.1f, Apart = 90, Dealt = 210;

    readonly Lot own, other;
    readonly Node ribbon;
    readonly Text message;

    public OrderScene(Node shows) : base(shows)
    {
        (own, other) = (new(Node), new(Node));
        (Images[0], Images[1]) = (own.Back, other.Back);
        ribbon = Node.Place(430, 96, "Words");
        message = ribbon.Covered("ribbon-red", Ground.Kind.Lacquer).Heading().Within(320);
        message.Node.Position = new(0, 6);
    }

    protected override Sequence Play()
    {
        var isFirst = Is("Player");
        message.Value = Game(isFirst ? "ORDER_FIRST" : "ORDER_SECOND");
        ribbon.Scale = new(0, 1, 1);
        own.Take(isFirst, -Apart);
        other.Take(!isFirst, Apart);

        var show = this.Sequence();
        for (var (swap, side) = (0, 1); swap < 3; (swap, side) = (swap + 1, -side))
            show.At(swap * Swap, own.Node.MoveX(side * Apart, Swap, Ease.InOutSine)).With(other.Node.MoveX(-side * Apart, Swap, Ease.InOutSine));
        show.Then(own.Node.Move(new(0, -Dealt), 0.2f, Ease.OutCubic)).With(other.Node.Move(new(0, Dealt), 0.2f, Ease.OutCubic));
        own.TurnOver(show, 0.5f);
        other.TurnOver(show, 0.5f);
        return show.At(0.68f, ribbon.GrowX(1, 0.2f, Ease.OutBack)).Pause(0.42f);
    }

    /// <summary>A card that shows on its face who goes first.</summary>
    sealed class Lot : Component
    {
        readonly Node face;
        readonly Text sign;

        public Lot(Node parent) : base(new("Lot", parent) { Size = new(150, 200) })
        {
            face = new Node("Face", Node).Fill();
            sign = face.Covered("panel-parchment", Ground.Kind.Parchment).Label("", 82);
            sign.Node.Position = new(0, 8);
            Back = new(new Node("Back", Node).Fill()) { TakesInput = false };
        }

        public Image Back { get; }

        public void Take(bool isFirst, float x)
        {
            (sign.Value, sign.Tint) = isFirst ? ("先", Colours.Vermilion) : ("後", Colours.Indigo);
            (Node.Position, Node.Rotation) = (new(x, 0), default);
            (face.Active, Back.Node.Active) = (false, true);
        }

        public void TurnOver(Sequence show, float start) => show
            .At(start, Node.Turn(new(0, 90, 0), HalfTurn, Ease.InSine))
            .At(start + HalfTurn, () => (face.Active, Back.Node.Active) = (true, false))
            .At(start + HalfTurn, Node.Turn(Vector3.Zero, HalfTurn, Ease.OutSine));
    }
}
