using System.Numerics;

namespace Morvesk;

/// <summary>Shows whose turn begins, on a ribbon across the board. The last turns are counted down.</summary>
sealed class TurnScene : Cutscene
{
    const float OffScreenX = 680, Step = 46, CenterY = 4;

    readonly Node own, other, plate;
    readonly Text caption;
    readonly Group previousNumber;

    public TurnScene(Node parent) : base(parent)
    {
        own = CreateRibbon("ribbon-red", "Your turn");
        other = CreateRibbon("ribbon-blue", "Your opponent's turn");
        plate = Node.Box(230, 76, "Count");
        var board = plate.Board();
        caption = board.Label("", 24);
        Texts[0] = CreateNumber(board);
        Texts[1] = CreateNumber(board);
        previousNumber = new(Texts[0].Node);
        Objects[0] = Texts[0].Node;
    }

    protected override Sequence Play()
    {
        var (isOwn, isLast) = (IsSet("PlayerTurn"), IsSet("LastTurn"));
        (own.Active, other.Active) = (isOwn, !isOwn);
        var (ribbon, from) = isOwn ? (own, -OffScreenX) : (other, OffScreenX);
        (ribbon.Position, plate.Position) = (new(from, 40), new(-from, -40));

        (caption.Value, caption.Node.Position) = (isLast ? "Turns left" : "Turn", new(-18, CenterY));
        var numberX = isLast ? 66 : 34;
        var (last, next) = (Texts[0].Node, Texts[1].Node);
        (last.Position, next.Position) = (new(numberX, CenterY), new(numberX, CenterY + Step));
        (previousNumber.Opacity, next.Scale) = (1, Vector3.Zero);

        return this.Sequence()
            .At(0, ribbon.MoveX(0, 0.22f, Ease.OutCubic)).With(plate.MoveX(0, 0.22f, Ease.OutCubic))
            .At(0.28f, last.MoveY(CenterY - Step, 0.16f, Ease.InCubic)).With(previousNumber.Fade(0, 0.14f))
            .With(next.MoveY(CenterY, 0.26f, Ease.OutBack)).With(next.ScaleTo(1, 0.1f))
            .At(0.78f, ribbon.MoveX(-from, 0.2f, Ease.InCubic)).With(plate.MoveX(from, 0.2f, Ease.InCubic));
    }

    Node CreateRibbon(string picture, string message)
    {
        var ribbon = Node.Box(600, 116, "Ribbon");
        var text = ribbon.Panel(picture, Ground.Kind.Lacquer).Label(message, 46).FitWidth(470);
        text.Node.Position = new(0, 8);
        return ribbon;
    }

    static Text CreateNumber(Node board)
    {
        var number = board.Label("", 30);
        number.Tint = Colours.Heading;
        return number;
    }
}
