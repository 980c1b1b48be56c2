using System.Numerics;

namespace Morvesk;

/// <summary>Holds a cell, and who stands there, out of the dark for as long as it can be chosen.</summary>
sealed class TargetLight
{
    /// <summary>In cells, as the marks are painted.</summary>
    const float Filling = 0.95f, Bracket = 1.2f;

    readonly Node light;
    readonly Image cursor, mark;
    readonly List<Canvas> lifted = [];

    public TargetLight(BoardCell cell, UnitParams? unit)
    {
        light = new Node("Target", cell.Node) { Size = Vector2.One };
        Lift(cell.Node);
        new Image(new Node("Light", light) { Size = new(Filling) }).Show("", "cell-target");
        cursor = Mark("mark-cursor-green");
        mark = Mark("mark-chosen");
        if (unit is null)
            return;
        if (cell.Stage.One<FieldUnitCursor>().StandOf(unit) is { } stand)
            Lift(stand);
        Lift(unit.Figure().Node);
        Lift(unit.Look().Status.Node);
    }

    public bool IsPointedAt { set => cursor.Node.Active = value; }

    public bool IsChosen { set => mark.Node.Active = value; }

    public void Destroy()
    {
        foreach (var canvas in lifted)
            canvas.Destroy();
        light.Destroy();
    }

    void Lift(Node node) => lifted.Add(new(node) { Order = ChoiceScreen.Lit });

    Image Mark(string picture)
    {
        var image = new Image(new Node(picture, light) { Size = new(Bracket), Active = false }) { TakesInput = false };
        return image.Show("", picture);
    }
}
