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
    static readonly Vector2 PointsLabelSize = new(98, 54);

    readonly Node labels;
    readonly List<Image> panels = [];

    public PPBonus(Node node) : base(node)
    {
        Stage.Register<IPPBonus>(this);
        Stage.Register(this);
        labels = new("FarRow", node) { Active = false };
        // The labels cover the heads in the first rows.
        var group = new Group(labels) { CatchesPointer = false };
        _ = new DoScale(labels) { sizeT = 1, canvasgroup = group, alphaS = 1, alphaT = 0.6f, looptime = 1, pingpong = true };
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
            panels.AddRange(closed.Select(cell => CreatePanel(cell, "mark-closed", BoardCell.GroundFraction)));
        }
        foreach (var cells in moves.GroupBy(cell => cell.y))
        {
            if (cells.Key == row)
                AddEdgeLabel([.. cells], unit, isOwn: true);
            else if (board.BonusPP(unit.owner, cells.Key) is > 0 and var points)
                AddPointsLabel([.. cells], points);
        }
        labels.Active = labels.Children.Any();
    }

    public void ShowEdgeOutcome(QaUnitParam unit, Position cell)
    {
        ReleaseView();
        if (!unit.IsFarEdge(cell))
            return;
        AddEdgeLabel([cell], unit, isOwn: false);
        labels.Active = true;
    }

    void AddEdgeLabel(Position[] cells, QaUnitParam unit, bool isOwn)
    {
        // Opponents come the other way, to an edge as wide as the screen.
        var (direction, angle, overhang) = isOwn ? (1, 0, 28) : (-1, 180, 0);
        var (sign, textId, width) = unit switch
        {
            { CanBreakThrough: false } => ("mark-back", "FIELD_TURN_BACK", 272f),
            _ when unit.Bousou() => ("mark-closed", "FIELD_DIES", 272),
            _ when isOwn && unit.WouldDeckOut(TriggerType.RETURN) => ("mark-closed", "FIELD_DECK_EMPTY", 272),
            _ => ("mark-break", "FIELD_BOUNCE_DECK", 174),
        };
        // In the corner the label covers nobody: leaders stand in the middle.
        var columns = GameManager.game.data.board.boardSize.x;
        var corner = BattleField.GetBattleFiledPosition(cells[0]) with { X = -direction * columns * BattleField.CellSize / 2 };
        var edge = CameraUtil.Get3DTo2DPoint(corner + new Vector3(0, 0, direction * BattleField.CellSize / 2));
        var label = new Node("Label", labels) { Position = edge + direction * new Vector2(width / 2 - overhang, Height / 2), Size = new(width, Height) };
        var plate = label.Panel("tooltip", Ground.Kind.Lacquer);
        var picture = plate.Picture(sign, SignSize, SignSize).Node;
        (picture.Position, picture.Angle) = (new((SignSize - width) / 2 + 4, 0), angle);
        plate.Label(GetGameText(textId), 19).FitWidth(width - SignSize - 26).Node.Position = new(SignSize / 2, 0);
        panels.AddRange(cells.Select(cell => CreatePanel(cell, sign, 0.5f, angle)));
    }

    void AddPointsLabel(Position[] cells, int points)
    {
        var label = new Node("Label", labels) { Position = CameraUtil.Get3DTo2DPoint(BattleField.GetBattleFiledPosition(cells[0])), Size = PointsLabelSize };
        var text = label.Panel("tooltip", Ground.Kind.Lacquer)
            .Paragraph(GetGameText("FIELD_NEXT_PP", points), PointsLabelSize.X - 10, 18).Aligned(TextAlign.Center);
        text.LineHeight = 1.1f;
        panels.AddRange(cells.Skip(1).Select(cell => CreatePanel(cell, "points-lit", 0.5f)));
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

    Image CreatePanel(Position cell, string sign, float size, float angle = 0) =>
        new Image(new Node(sign, BattleField.GetField(cell)!.Node) { Size = new(size), Angle = angle }) { TakesInput = false }.Show("", sign);
}
