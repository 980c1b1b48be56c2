namespace Morvesk;

/// <summary>Lets several things come in whenever it is shown.</summary>
public sealed class CustomTweenController(Node node) : Component(node)
{
    Sequence? running;

    public CustomTween[] customtween { get; init; } = [];

    /// <summary>When each of them starts, in seconds. Those without a time, or with 0, start together with the one before.</summary>
    public float[] waitframes { get; init; } = [];

    /// <summary>Seconds for all of them; 0 for their own.</summary>
    public float frames { get; init; }

    /// <summary>For all of them; none for their own.</summary>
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
