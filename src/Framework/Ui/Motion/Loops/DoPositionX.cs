namespace Morvesk;

/// <summary>Sways from side to side.</summary>
public sealed class DoPositionX(Node node) : LoopingMotion(node)
{
    public float posS { get; init; }
    public float posT { get; init; } = -20;

    protected override void Pose(float fraction) => Node.Position = Node.Position with { X = float.Lerp(posS, posT, fraction) };
}
