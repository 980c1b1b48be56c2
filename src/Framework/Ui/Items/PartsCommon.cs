namespace Morvesk;

/// <summary>A group that a screen moves and fades as a whole, such as a stamp.</summary>
public sealed class PartsCommon(Node node) : Component(node)
{
    public Group canvasgroup { get; } = node.Get<Group>() ?? new(node);
}
