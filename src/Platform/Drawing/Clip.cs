namespace Morvesk.Platform;

/// <summary>Cuts off what a node and everything below it show outside its rectangle. Nothing is hit there either.</summary>
public sealed class Clip(Node node) : Component(node)
{
    internal override bool IsLook => true;
}
