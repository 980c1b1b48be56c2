using System.Numerics;

namespace Morvesk;

/// <summary>A lantern, blade or heart with its number on it.</summary>
sealed class StatPlate
{
    readonly Text number;

    public StatPlate(Node parent, string picture, float size = 33)
    {
        Node = parent.Picture(picture, size, size).Node;
        number = new Text(new Node("Number", Node).Fill())
        {
            Face = Face.Serif, Size = 0.47f * size, Outline = new(Colours.Ink, 0.055f * size), TakesInput = false,
        };
    }

    public Node Node { get; }

    public Vector2 Place
    {
        set => Node.Position = value;
    }

    /// <summary>Whether a point of the canvas lies on it. Its corners are empty.</summary>
    public bool Covers(Vector2 point) => Vector2.Distance(point, Node.Bounds.Center) < 0.4f * Node.Bounds.Width;

    /// <param name="printed">What stands on the card itself: other numbers take another colour.</param>
    public void Show(int value, int printed, bool isCost = false)
    {
        number.Value = $"{value}";
        UnitParamHelper.SetTextColor(number, value, printed, isCost);
    }
}
