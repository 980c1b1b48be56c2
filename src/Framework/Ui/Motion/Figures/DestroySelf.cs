namespace Morvesk;

/// <summary>Lets a clip remove what it has animated: <c>motion.Call(1, "Des")</c>.</summary>
public sealed class DestroySelf(Node node) : Component(node)
{
    public void Des() => Node.Destroy();
}
