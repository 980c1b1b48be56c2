using System.Numerics;

namespace Morvesk;

/// <summary>A lantern, blade or heart with its number on it.</summary>
sealed class StatPlate
{
    const float Size = 33;

    readonly Text number;

    public StatPlate(Node parent, string picture)
    {
        Node = parent.Picture(picture, Size, Size).Node;
        number = new Text(new Node("Number", Node).Fill()) { Face = Face.Serif, Size = 15.5f, Outline = new(Colours.Ink, 1.8f), TakesInput = false };
    }

    public Node Node { get; }

    public Vector2 Place
    {
        set => Node.Position = value;
    }

    /// <param name="printed">What stands on the card itself: other numbers take another colour.</param>
    public void Show(int value, int printed, bool isCost = false)
    {
        number.Value = $"{value}";
        UnitParamHelper.SetTextColor(number, value, printed, isCost);
    }
}
