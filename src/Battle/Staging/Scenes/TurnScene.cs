using System.Numerics;

namespace Morvesk;

/// <summary>Shows whose turn begins, on a ribbon across the board. The last turns are counted down.</summary>
sealed class TurnScene : Cutscene
{
    const float Away = 680, Step = 46, Middle = 4;

    readonly Node own, other, plate;
    readonly Text caption;
    readonly Group before;

    public TurnScene(Node shows) : base(shows)
    {
        own = Ribbon("ribbon-red", "Your turn");
        other = Ribbon("ribbon-blue", "Your opponent's turn");
        plate = Node.Place(230, 76, "Count");
        var board = plate.Board();
        caption = board.Label("", 24);
        Texts[0] = Number(board);
        Texts[1] = Number(board);
        before = new(Texts[0].Node);
        Objects[0] = Texts[0].Node;
    }

    protected override Sequence Play()
    {
        var (isOwn, isLast) = (Is("PlayerTurn"), Is("LastTurn"));
        (own.Active, other.Active) = (isOwn, !isOwn);
        var (ribbon, from) = isOwn ? (own, -Away) : (other, Away);
        (ribbon.Position, plate.Position) = (new(from, 40), new(-from, -40));

        (caption.Value, caption.Node.Position) = (isLast ? "Turns left" : "Turn", new(-18, Middle));
        var column = isLast ? 66 : 34;
        var (last, next) = (Texts[0].Node, Texts[1].Node);
        (last.Position, next.Position) = (new(column, Middle), new(column, Middle + Step));
        (before.Opacity, next.Scale) = (1, Vector3.Zero);

        return this.Sequence()
            .At(0, ribbon.MoveX(0, 0.22f, Ease.OutCubic)).With(plate.MoveX(0, 0.22f, Ease.OutCubic))
            .At(0.28f, last.MoveY(Middle - Step, 0.16f, Ease.InCubic)).With(before.Fade(0, 0.14f))
            .With(next.MoveY(Middle, 0.26f, Ease.OutBack)).With(next.Grow(1, 0.1f))
            .At(0.78f, ribbon.MoveX(-from, 0.2f, Ease.InCubic)).With(plate.MoveX(from, 0.2f, Ease.InCubic));
    }

    Node Ribbon(string picture, string words)
    {
        var ribbon = Node.Place(600, 116, "Ribbon");
        var text = ribbon.Covered(picture, Ground.Kind.Lacquer).Label(words, 46).Within(470);
        text.Node.Position = new(0, 8);
        return ribbon;
    }

    static Text Number(Node board)
    {
        var number = board.Label("", 30);
        number.Tint = Colours.Heading;
        return number;
    }
}
