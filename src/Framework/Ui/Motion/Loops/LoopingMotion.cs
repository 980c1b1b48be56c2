namespace Morvesk;

/// <summary>Moves its node to and fro for as long as it is visible.</summary>
public abstract class LoopingMotion(Node node) : Component(node)
{
    const float MinLoopTime = 0.1f;

    double totalTime;

    /// <summary>Fades along with the motion.</summary>
    public Group? canvasgroup { get; init; }

    public float alphaS { get; init; } = 1;
    public float alphaT { get; init; } = 0.8f;

    /// <summary>Seconds for one swing; below 0.1 it doesn't move.</summary>
    public float looptime { get; init; } = 0.6f;

    /// <summary>Whether it swings back. If not, it jumps back.</summary>
    public bool pingpong { get; init; }

    /// <summary>The time from which the pose is computed.</summary>
    protected virtual double Now => totalTime;

    /// <param name="fraction">Fraction of the swing, from 0 to 1.</param>
    protected abstract void Pose(float fraction);

    protected sealed override void OnUpdate()
    {
        if (looptime < MinLoopTime)
            return;
        totalTime += Stage.Clock.Delta;
        var phase = (float)(Now / looptime % 2);
        var fraction = Ease.InOutSine.At(pingpong ? 1 - Math.Abs(1 - phase) : phase % 1);
        Pose(fraction);
        if (canvasgroup is not null)
            canvasgroup.Opacity = float.Lerp(alphaS, alphaT, fraction);
    }
}
