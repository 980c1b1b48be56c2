using System.Numerics;

namespace Morvesk;

/// <summary>The entry animation of one element. A <see cref="CustomTweenController"/> plays several together.</summary>
public sealed class CustomTween(Node node) : Component(node)
{
    /// <summary>Fades in along with the movement.</summary>
    public Group? canvasgroup { get; init; }

    public Vector2 posS { get; init; }
    public Vector2 posT { get; init; }
    public float alphaS { get; init; }
    public float alphaT { get; init; } = 1;
    public float scaleS { get; init; } = 1;
    public float scaleT { get; init; } = 1;

    /// <summary>Duration in seconds.</summary>
    public float frames { get; init; } = 0.2f;

    public Ease ease { get; init; } = Ease.OutCubic;

    /// <summary>Moves the element to where the animation starts.</summary>
    public void Initialize()
    {
        (Node.Position, Node.Scale) = (posS, new(scaleS, scaleS, 1));
        if (canvasgroup is not null)
            canvasgroup.Opacity = alphaS;
    }

    /// <param name="frames">Replaces the duration, in seconds; 0 keeps it.</param>
    /// <param name="ease">Replaces the easing; null keeps it.</param>
    public Sequence CreateSequence(float frames = 0, Ease? ease = null)
    {
        Initialize();
        var (seconds, curve) = (frames != 0 ? frames : this.frames, ease ?? this.ease);
        var sequence = this.Sequence();
        if (posS != posT)
            sequence.With(Node.Move(posT, seconds, curve));
        if (scaleS != scaleT)
            sequence.With(Node.ScaleTo(scaleT, seconds, curve));
        if (alphaS != alphaT && canvasgroup is not null)
            sequence.With(canvasgroup.Fade(alphaT, seconds, curve));
        return sequence;
    }
}
