using System.Numerics;

namespace Morvesk;

/// <summary>A number on a lantern, blade or heart.</summary>
sealed class StatPlate
{
    readonly Text number;

    public StatPlate(Node parent, string picture, float size = 33)
    {
        Node = parent.Picture(picture, size, size).Node;
        number = new Text(new Node("Number", Node).Fill())
        {
            Face = FontFace.Serif, Size = 0.47f * size, Outline = new(Colours.Ink, 0.055f * size), TakesInput = false,
        };
    }

    public Node Node { get; }

    public Vector2 Position
    {
        set => Node.Position = value;
    }

    /// <summary>Whether a point of the canvas is on the plate. Its corners are empty.</summary>
    public bool Contains(Vector2 point) => Vector2.Distance(point, Node.Bounds.Center) < 0.4f * Node.Bounds.Width;

    /// <param name="printed">The value printed on the card. Other values are shown in another colour.</param>
    public void Show(int value, int printed, bool isCost = false)
    {
        number.Value = $"{value}";
        UnitParamHelper.SetTextColor(number, value, printed, isCost);
    }
}
