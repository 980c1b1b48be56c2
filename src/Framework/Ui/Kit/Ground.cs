namespace Morvesk;

/// <summary>Tells the texts on a node and below it what background they have, so that they choose readable colours.</summary>
sealed class Ground(Node node, Ground.Kind kind) : Component(node)
{
    public enum Kind { Picture, Parchment, Lacquer }

    public static Kind GetKind(Node node) => node.GetInParents<Ground>()?.Value ?? Kind.Picture;

    Kind Value => kind;
}
