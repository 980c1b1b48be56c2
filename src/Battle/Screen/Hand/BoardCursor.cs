using System.Numerics;

namespace Morvesk;

/// <summary>A pulsing frame around a cell: green where the player may go, red around an enemy.</summary>
sealed class BoardCursor
{
    const float cursorHeight = 0.05f, MarkWidth = 2.4f, CellWidth = 1.86f;

    readonly Node node;
    readonly Image cursor, cursorPanel;
    bool? isGreen;

    public BoardCursor(Node world)
    {
        node = new Node("BoardCursor", world) { Rotation = new(90, 0, 0), Active = false };
        cursorPanel = CreateImage("Panel", CellWidth);
        cursor = CreateImage("Mark", MarkWidth);
        _ = new DoScale(cursor.Node) { sizeS = 1.12f, sizeT = 1, looptime = 0.35f, pingpong = true };
        SetColor(green: true);

        Image CreateImage(string name, float width) => new(new Node(name, node) { Size = new(width) }) { TakesInput = false };
    }

    public bool Active
    {
        get => node.Active;
        set
        {
            node.Active = value;
            // Later nodes are drawn on top, and the board is built after the cursor.
            node.MoveToFront();
        }
    }

    public void SetColor(bool green)
    {
        if (isGreen == green)
            return;
        isGreen = green;
        cursor.Show("", green ? "mark-cursor-green" : "mark-cursor-red");
        cursorPanel.Show("", green ? "cell-move" : "cell-attack");
    }

    public void MoveTo(Vector3 cell) => node.WorldPosition = cell + new Vector3(0, cursorHeight, 0);
}
