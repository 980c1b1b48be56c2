namespace Morvesk.Platform;

/// <summary>Clips a node and everything below it to its rectangle. The pointer hits nothing outside it either.</summary>
public sealed class Clip(Node node) : Component(node)
{
    internal override bool IsPartOfLook => true;
}
