using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Tells that the chosen unit could break through the far row, and that a leader never gets there.</summary>
sealed class PPBonus : BattlePart, IPPBonus
{
    const float SignSize = 36, Width = 168, Height = 40;

    readonly Node labels;
    readonly List<Image> panels = [];

    public PPBonus(Node node) : base(node)
    {
        Stage.Put<IPPBonus>(this);
        Stage.Put(this);
        labels = new("FarRow", node) { Active = false };
        // They lie before the heads of the first rows.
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
            // He can still strike whoever stands there.
            var closed = board.boardData.Select(cell => cell.pos).Where(cell => cell.y == row && !BattleField.CheckMove(cell));
            panels.AddRange(closed.Select(cell => Panel(cell, "mark-closed", BoardCell.Filling)));
            return;
        }
        var cells = moves.Where(cell => cell.y == row).ToArray();
        // All others only step back from there, and earn nothing.
        if (cells.Length == 0 || !unit.BreaksThrough)
            return;

        // In the corner it hides nobody: leaders stand in the middle.
        var corner = BattleField.GetBattleFiledPosition(cells[0]) with { X = -board.boardSize.x * BattleField.CellSize / 2 };
        var edge = CameraUtil.Get3DTo2DPoint(corner + new Vector3(0, 0, BattleField.CellSize / 2));
        var label = new Node("Label", labels) { Position = edge + new Vector2(Width / 3, Height / 2), Size = new(Width, Height) };
        var plate = label.Covered("tooltip", Ground.Kind.Lacquer);
        plate.Picture("mark-break", SignSize, SignSize).Node.Position = new((SignSize - Width) / 2 + 4, 0);
        plate.Label(Game("FIELD_BOUNCE_DECK"), 19).Within(Width - SignSize - 20).Node.Position = new(SignSize / 2, 0);
        labels.Active = true;
        foreach (var cell in cells)
            panels.Add(Panel(cell, "mark-break", 0.5f));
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

    Image Panel(Position cell, string sign, float size) =>
        new Image(new Node(sign, BattleField.GetField(cell)!.Node) { Size = new(size) }) { TakesInput = false }.Show("", sign);
}
