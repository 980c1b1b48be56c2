using System.Numerics;

namespace Morvesk;

/// <summary>Lifts a cell out of the dark while it can be chosen.</summary>
sealed class TargetHighlight
{
    /// <summary>Sizes of the marks, in cells.</summary>
    const float LightSize = 0.95f, BracketSize = 1.2f;

    readonly Node highlight, marks;
    readonly Image cursor, mark;
    readonly Canvas lifted;

    public TargetHighlight(BoardCell cell)
    {
        lifted = new(cell.Node) { Order = ChoiceScreen.LiftedOrder };
        // Just above the ground, below the marks that show who would be hit.
        highlight = new Node("Target", cell.Node) { Size = new(LightSize), Index = 1 };
        new Image(highlight).Show("", "cell-target");
        marks = new Node("Marks", cell.Node) { Size = Vector2.One };
        cursor = CreateMark("mark-cursor-green");
        mark = CreateMark("mark-chosen");
    }

    public bool IsHovered
    {
        set
        {
            cursor.Node.Active = value;
            marks.MoveToFront();
        }
    }

    public bool IsChosen { set => mark.Node.Active = value; }

    public void Destroy()
    {
        lifted.Destroy();
        highlight.Destroy();
        marks.Destroy();
    }

    Image CreateMark(string picture)
    {
        var image = new Image(new Node(picture, marks) { Size = new(BracketSize), Active = false }) { TakesInput = false };
        return image.Show("", picture);
    }
}
