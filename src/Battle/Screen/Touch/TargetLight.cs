using System.Numerics;

namespace Morvesk;

/// <summary>Lifts a cell out of the dark while it can be chosen.</summary>
sealed class TargetLight
{
    /// <summary>Sizes of the marks, in cells.</summary>
    const float Filling = 0.95f, Bracket = 1.2f;

    readonly Node light, marks;
    readonly Image cursor, mark;
    readonly Canvas lifted;

    public TargetLight(BoardCell cell)
    {
        lifted = new(cell.Node) { Order = ChoiceScreen.Lit };
        // Just above the ground, below the marks that show who would be hit.
        light = new Node("Target", cell.Node) { Size = new(Filling), Index = 1 };
        new Image(light).Show("", "cell-target");
        marks = new Node("Marks", cell.Node) { Size = Vector2.One };
        cursor = Mark("mark-cursor-green");
        mark = Mark("mark-chosen");
    }

    public bool IsPointedAt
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
        light.Destroy();
        marks.Destroy();
    }

    Image Mark(string picture)
    {
        var image = new Image(new Node(picture, marks) { Size = new(Bracket), Active = false }) { TakesInput = false };
        return image.Show("", picture);
    }
}
