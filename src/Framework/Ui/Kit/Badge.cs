namespace Morvesk;

/// <summary>A red number at the upper right corner of an element: how many things wait there. It is hidden at 0.</summary>
public sealed class Badge : Component
{
    const float Height = 40;

    readonly Text number;

    internal Badge(Node parent) : base(new("Badge", parent) { Size = new(Height) })
    {
        Node.At(Anchor.TopRight, 8, 8);
        new Image(Node) { TakesInput = false }.Show("", "badge");
        _ = new Ground(Node, Ground.Kind.Lacquer);
        number = Node.Label("", 20);
        number.Node.Position = new(0, 1);
        Count = 0;
    }

    public int Count
    {
        get;
        set
        {
            field = value;
            number.Value = $"{value}";
            Node.Size = new(Math.Max(Height, number.PreferredWidth + 22), Height);
            Node.Active = value > 0;
        }
    }
}
