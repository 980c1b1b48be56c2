namespace Morvesk;

/// <summary>Tells the texts on a node and below it on what they are written, so that they choose colours that can be read.</summary>
sealed class Ground(Node node, Ground.Kind kind) : Component(node)
{
    public enum Kind { Picture, Parchment, Lacquer }

    public static Kind Below(Node node) => node.GetAbove<Ground>()?.Is ?? Kind.Picture;

    Kind Is => kind;
}
