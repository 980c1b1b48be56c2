using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Explains the far rows for the selected unit: where it could break through or would only turn back, where its next turn would have more
/// points, and that a leader may never enter the last one. For an opponent's unit on its way there, it shows whether the unit will break through.
/// </summary>
sealed class PPBonus : BattlePart, IPPBonus
{
    const float SignSize = 36, Height = 40;

    /// <summary>Size of the label about points, which fits on one cell.</summary>
    static readonly Vector2 OnCell = new(98, 54);

    readonly Node labels;
    readonly List<Image> panels = [];

    public PPBonus(Node node) : base(node)
    {
        Stage.Put<IPPBonus>(this);
        Stage.Put(this);
        labels = new("FarRow", node) { Active = false };
        // The labels cover the heads in the first rows.
        var look = new Group(labels) { BlocksInput = false };
        _ = new DoScale(labels) { sizeT = 1, canvasgroup = look, alphaS = 1, alphaT = 0.6f, looptime = 1, pingpong = true };
    }

    public void SetView(QaUnitParam unit, IEnumerable<Position> moves)
    {
        ReleaseView();
        var board = GameManager.game.data.board;
        var row = unit.owner == Actor.PLAYER ? 0 : board.boardSize.y - 1;
        if (unit is { role: UNIT_ROLE.LEADER, actCnt: > 0 })
        {
            // It can still attack a unit there.
            var closed = board.boardData.Select(cell => cell.pos).Where(cell => cell.y == row && !BattleField.CheckMove(cell));
            panels.AddRange(closed.Select(cell => Panel(cell, "mark-closed", BoardCell.Filling)));
        }
        foreach (var cells in moves.GroupBy(cell => cell.y))
        {
            if (cells.Key == row)
                ShowEdge([.. cells], unit, isOwn: true);
            else if (board.BonusPP(unit.owner, cells.Key) is > 0 and var points)
                ShowPoints([.. cells], points);
        }
        labels.Active = labels.Children.Any();
    }

    public void SetGoal(QaUnitParam unit, Position cell)
    {
        ReleaseView();
        if (!unit.IsFarEdge(cell))
            return;
        ShowEdge([cell], unit, isOwn: false);
        labels.Active = true;
    }

    void ShowEdge(Position[] cells, QaUnitParam unit, bool isOwn)
    {
        // Opponents come the other way, to an edge as wide as the screen.
        var (way, angle, beside) = isOwn ? (1, 0, 28) : (-1, 180, 0);
        var (sign, words, width) = unit switch
        {
            { BreaksThrough: false } => ("mark-back", "FIELD_TURN_BACK", 272f),
            _ when unit.Bousou() => ("mark-closed", "FIELD_DIES", 272),
            _ when isOwn && unit.DrawsTooMany(TriggerType.RETURN) => ("mark-closed", "FIELD_DECK_EMPTY", 272),
            _ => ("mark-break", "FIELD_BOUNCE_DECK", 174),
        };
        // In the corner the label covers nobody: leaders stand in the middle.
        var columns = GameManager.game.data.board.boardSize.x;
        var corner = BattleField.GetBattleFiledPosition(cells[0]) with { X = -way * columns * BattleField.CellSize / 2 };
        var edge = CameraUtil.Get3DTo2DPoint(corner + new Vector3(0, 0, way * BattleField.CellSize / 2));
        var label = new Node("Label", labels) { Position = edge + way * new Vector2(width / 2 - beside, Height / 2), Size = new(width, Height) };
        var plate = label.Covered("tooltip", Ground.Kind.Lacquer);
        var picture = plate.Picture(sign, SignSize, SignSize).Node;
        (picture.Position, picture.Angle) = (new((SignSize - width) / 2 + 4, 0), angle);
        plate.Label(Game(words), 19).Within(width - SignSize - 26).Node.Position = new(SignSize / 2, 0);
        panels.AddRange(cells.Select(cell => Panel(cell, sign, 0.5f, angle)));
    }

    void ShowPoints(Position[] cells, int points)
    {
        var label = new Node("Label", labels) { Position = CameraUtil.Get3DTo2DPoint(BattleField.GetBattleFiledPosition(cells[0])), Size = OnCell };
        var words = label.Covered("tooltip", Ground.Kind.Lacquer).Sentence(Game("FIELD_NEXT_PP", points), OnCell.X - 10, 18).Aligned(TextAlign.Center);
        words.LineSpacing = 1.1f;
        panels.AddRange(cells.Skip(1).Select(cell => Panel(cell, "points-lit", 0.5f)));
    }

    public void ReleaseView()
    {
        labels.Active = false;
        foreach (var label in labels.Children.ToArray())
            label.Destroy();
        foreach (var panel in panels)
            panel.Node.Destroy();
        panels.Clear();
    }

    Image Panel(Position cell, string sign, float size, float angle = 0) =>
        new Image(new Node(sign, BattleField.GetField(cell)!.Node) { Size = new(size), Angle = angle }) { TakesInput = false }.Show("", sign);
}
