namespace Morvesk;

/// <summary>Swings about its pivot, like a lantern on its rope.</summary>
public sealed class DoSwing(Node node) : LoopingMotion(node)
{
    /// <summary>Degrees to each side, beginning anticlockwise.</summary>
    public float angle { get; init; } = 2;

    protected override void Pose(float fraction) => Node.Angle = float.Lerp(angle, -angle, fraction);
}
