using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Marks the cells that a unit could enter if no enemy taunted it.</summary>
sealed class ClosedPanelView : BattlePart, IClosedPanelView
{
    readonly List<Image> closedRectList = [];

    public ClosedPanelView(Node node) : base(node)
    {
        Stage.Register<IClosedPanelView>(this);
        Stage.Register(this);
    }

    public void SetView(QaUnitParam unit)
    {
        ResetView();
        var board = GameManager.game.data.board;
        foreach (var entry in unit.EnableRange().ToArray().Where(entry => entry.view == RANGE_VIEW.LOCK && board.IsMovePosition(entry.Pos, unit)))
        {
            var marker = new Image(new Node("Closed", BattleField.GetField(entry.Pos)!.Node) { Size = new(BoardCell.GroundFraction) }) { TakesInput = false };
            closedRectList.Add(marker.Show("", "mark-closed"));
        }
    }

    public void ResetView()
    {
        foreach (var marker in closedRectList)
            marker.Node.Destroy();
        closedRectList.Clear();
    }
}
