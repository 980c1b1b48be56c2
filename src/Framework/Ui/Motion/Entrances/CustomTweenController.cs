namespace Morvesk;

/// <summary>Plays the entry animations of several elements whenever it is shown.</summary>
public sealed class CustomTweenController(Node node) : Component(node)
{
    Sequence? running;

    public CustomTween[] customtween { get; init; } = [];

    /// <summary>Start of each animation, in seconds. Those without a time, or with 0, start together with the one before.</summary>
    public float[] waitframes { get; init; } = [];

    /// <summary>Duration of all animations, in seconds; 0 for their own.</summary>
    public float frames { get; init; }

    /// <summary>Easing of all animations; null for their own.</summary>
    public Ease? ease { get; init; }

    public void In()
    {
        running?.Kill();
        running = this.Sequence();
        for (var i = 0; i < customtween.Length; i++)
        {
            var tween = customtween[i].CreateSequence(frames, ease);
            if (waitframes.ElementAtOrDefault(i) is not 0 and var start)
                running.At(start, tween);
            else
                running.With(tween);
        }
    }

    protected override void OnEnable() => In();
}
