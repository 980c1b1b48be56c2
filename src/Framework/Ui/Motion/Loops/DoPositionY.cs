namespace Morvesk;

/// <summary>Bobs up and down: <c>new DoPositionY(arrow) { posT = -12, pingpong = true }</c>.</summary>
public class DoPositionY(Node node) : LoopingMotion(node)
{
    public float posS { get; init; }
    public float posT { get; init; } = -20;

    protected sealed override void Pose(float fraction) => Node.Position = Node.Position with { Y = float.Lerp(posS, posT, fraction) };
}
