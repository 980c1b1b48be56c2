using System.Numerics;

namespace Morvesk;

/// <summary>Holds a cell out of the dark for as long as it can be chosen.</summary>
sealed class TargetLight
{
    /// <summary>In cells, as the marks are painted.</summary>
    const float Filling = 0.95f, Bracket = 1.2f;

    readonly Node light;
    readonly Image cursor, mark;
    readonly Canvas lifted;

    public TargetLight(BoardCell cell)
    {
        lifted = new(cell.Node) { Order = ChoiceScreen.Lit };
        light = new Node("Target", cell.Node) { Size = Vector2.One };
        new Image(new Node("Light", light) { Size = new(Filling) }).Show("", "cell-target");
        cursor = Mark("mark-cursor-green");
        mark = Mark("mark-chosen");
    }

    public bool IsPointedAt { set => cursor.Node.Active = value; }

    public bool IsChosen { set => mark.Node.Active = value; }

    public void Destroy()
    {
        lifted.Destroy();
        light.Destroy();
    }

    Image Mark(string picture)
    {
        var image = new Image(new Node(picture, light) { Size = new(Bracket), Active = false }) { TakesInput = false };
        return image.Show("", picture);
    }
}
