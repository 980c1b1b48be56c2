namespace Morvesk;

/// <summary>A line of the battle log: the player's on the left, the opponent's on the right, with the face of the unit concerned.</summary>
sealed class BattleLogTableCell : TableViewCell<BattleLog>
{
    const float Width = 536, Height = 68, FaceSize = 62, TextWidth = 410;

    readonly Line own, other;
    readonly Node ownTurn, otherTurn;

    public BattleLogTableCell(Node list) : base(list.Box(Width, Height, "Line"))
    {
        own = new(Node, Anchor.Left);
        other = new(Node, Anchor.Right);
        ownTurn = CreateTurnLabel("panel-red", "Your turn");
        otherTurn = CreateTurnLabel("panel-blue", "Your opponent's turn");
    }

    GameManager GameManager => Stage.Get<GameManager>();

    public override void UpdateContent(BattleLog item)
    {
        var isOwn = item.actor == GameManager.BattleData.myActor;
        (ownTurn.Active, otherTurn.Active) = (item.turnstart && isOwn, item.turnstart && !isOwn);
        (own.Container.Active, other.Container.Active) = (!item.turnstart && isOwn, !item.turnstart && !isOwn);
        if (item.turnstart)
            return;
        // One side's action often affects a unit of the other.
        var unit = GameManager.GetAllUnitParamID(item.uid) ?? GameManager.GetLeader(item.actor);
        (isOwn ? own : other).Show(item.text, unit.GetCardData(), unit.Owner == GameManager.BattleData.myActor);
    }

    Node CreateTurnLabel(string picture, string text)
    {
        var turn = Node.Box(300, 56, "Turn");
        turn.Panel(picture, Ground.Kind.Lacquer).Label(text, 22).Node.Position = new(0, 5);
        return turn;
    }

    sealed class Line
    {
        readonly Image face;
        readonly Text label;

        public Line(Node cell, Anchor side)
        {
            var sign = side == Anchor.Left ? 1 : -1;
            Container = cell.Box(TextWidth + FaceSize, Height, "Words").At(side);
            var sheet = Container.Box(TextWidth, 60, "Sheet").At(side, sign * FaceSize / 2);
            label = sheet.Panel("row", Ground.Kind.Parchment).Paragraph("", TextWidth - 60, 20);
            (label.LineHeight, label.Node.Position) = (1.15f, new(sign * 12, 2));
            face = Container.Picture(FaceSize, FaceSize).At(side);
        }

        public Node Container { get; }

        public void Show(string text, staticdata.Card card, bool isOwn)
        {
            label.Value = text;
            face.Load(card.AssetBundleThumb(), card.AssetFace(isOwn));
        }
    }
}
