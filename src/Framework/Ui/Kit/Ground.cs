namespace Morvesk;

/// <summary>Tells the texts on a node and below it what background they have, so that they choose readable colours.</summary>
sealed class Ground(Node node, Ground.Kind kind) : Component(node)
{
    public enum Kind { Picture, Parchment, Lacquer }

    public static Kind Below(Node node) => node.GetAbove<Ground>()?.Is ?? Kind.Picture;

    Kind Is => kind;
}
