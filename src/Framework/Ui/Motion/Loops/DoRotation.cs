namespace Morvesk;

/// <summary>Turns in steps, like the hand of a clock.</summary>
public sealed class DoRotation(Node node) : Component(node)
{
    const float FullTurn = 360;

    double lastTime;

    /// <summary>Degrees per step, anticlockwise.</summary>
    public int angle { get; init; } = 10;

    /// <summary>Seconds for a full turn.</summary>
    public float time { get; init; } = 1;

    protected override void OnUpdate()
    {
        if (Stage.Clock.Now <= lastTime + time / (FullTurn / Math.Abs(angle)))
            return;
        Node.Angle += angle;
        lastTime = Stage.Clock.Now;
    }
}
