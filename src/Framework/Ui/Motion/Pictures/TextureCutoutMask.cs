namespace Morvesk;

/// <summary>
/// Uncovers what lies below its node, or covers it: <c>await mask.FadeIn(0.5f)</c>. The opacity of a picture says in which order.
/// </summary>
public sealed class TextureCutoutMask : Component
{
    readonly Mask mask;
    Tween? fade;

    /// <param name="shape">A picture of the interface, which is uncovered from where it is opaque.</param>
    public TextureCutoutMask(Node node, string shape = "wipe") : base(node)
    {
        mask = new(node);
        RangeSet(1);
        var loading = Run(async () => mask.Sprite = await Stage.Assets.Load<Sprite>("", shape));
        node.GetAbove<SceneBase>()?.WaitFor(loading);
    }

    /// <summary>From 0, when nothing is seen, to 1.</summary>
    public float cutoutRange { get; private set; }

    public void RangeSet(float range)
    {
        cutoutRange = Math.Clamp(range, 0, 1);
        mask.Threshold = 1 - cutoutRange;
        // An open mask would cost as much as a closed one.
        mask.Enabled = cutoutRange < 1;
    }

    /// <param name="time">Seconds for the whole way; what is uncovered already saves time.</param>
    /// <returns>Tells whether it came to its end, or another fade came before.</returns>
    public Tween FadeIn(float time) => Fade(1, time);

    /// <inheritdoc cref="FadeIn"/>
    public Tween FadeOut(float time) => Fade(0, time);

    Tween Fade(float range, float time)
    {
        fade?.Kill();
        return fade = this.Tween(cutoutRange, range, time * Math.Abs(range - cutoutRange), RangeSet, Ease.Linear);
    }
}
