namespace Morvesk;

/// <summary>A line of the battle log: the player's on the left, the opponent's on the right, with the face of the unit concerned.</summary>
sealed class BattleLogTableCell : TableViewCell<BattleLog>
{
    const float Width = 536, Height = 68, FaceSize = 62, WordsWidth = 410;

    readonly Line own, other;
    readonly Node ownTurn, otherTurn;

    public BattleLogTableCell(Node list) : base(list.Place(Width, Height, "Line"))
    {
        own = new(Node, Anchor.Left);
        other = new(Node, Anchor.Right);
        ownTurn = Turn("panel-red", "Your turn");
        otherTurn = Turn("panel-blue", "Your opponent's turn");
    }

    GameManager GameManager => Stage.One<GameManager>();

    public override void UpdateContent(BattleLog item)
    {
        var isOwn = item.actor == GameManager.BattleData.myActor;
        (ownTurn.Active, otherTurn.Active) = (item.turnstart && isOwn, item.turnstart && !isOwn);
        (own.Place.Active, other.Place.Active) = (!item.turnstart && isOwn, !item.turnstart && !isOwn);
        if (item.turnstart)
            return;
        // One side's action often affects a unit of the other.
        var unit = GameManager.GetAllUnitParamID(item.uid) ?? GameManager.GetLeader(item.actor);
        (isOwn ? own : other).Show(item.text, unit.GetCardData(), unit.Owner == GameManager.BattleData.myActor);
    }

    Node Turn(string picture, string words)
    {
        var turn = Node.Place(300, 56, "Turn");
        turn.Covered(picture, Ground.Kind.Lacquer).Label(words, 22).Node.Position = new(0, 5);
        return turn;
    }

    sealed class Line
    {
        readonly Image face;
        readonly Text words;

        public Line(Node cell, Anchor side)
        {
            var sign = side == Anchor.Left ? 1 : -1;
            Place = cell.Place(WordsWidth + FaceSize, Height, "Words").At(side);
            var sheet = Place.Place(WordsWidth, 60, "Sheet").At(side, sign * FaceSize / 2);
            words = sheet.Covered("row", Ground.Kind.Parchment).Sentence("", WordsWidth - 60, 20);
            (words.LineSpacing, words.Node.Position) = (1.15f, new(sign * 12, 2));
            face = Place.Picture(FaceSize, FaceSize).At(side);
        }

        public Node Place { get; }

        public void Show(string text, staticdata.Card card, bool isOwn)
        {
            words.Value = text;
            face.Load(card.AssetBundleThumb(), card.AssetFace(isOwn));
        }
    }
}
