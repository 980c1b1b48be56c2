namespace Morvesk;

/// <summary>
/// Reveals or covers what lies below its node: <c>await mask.FadeIn(0.5f)</c>. The opacity of a picture sets the order.
/// </summary>
public sealed class TextureCutoutMask : Component
{
    readonly Mask mask;
    Tween? fade;

    /// <param name="shape">A picture of the interface. Uncovering begins where it is opaque.</param>
    public TextureCutoutMask(Node node, string shape = "wipe") : base(node)
    {
        mask = new(node);
        RangeSet(1);
        var loading = Run(async () => mask.Sprite = await Stage.Assets.Load<Sprite>("", shape));
        node.GetInParents<SceneBase>()?.DelayOpeningUntil(loading);
    }

    /// <summary>From 0 (all covered) to 1 (all visible).</summary>
    public float cutoutRange { get; private set; }

    public void RangeSet(float range)
    {
        cutoutRange = Math.Clamp(range, 0, 1);
        mask.Threshold = 1 - cutoutRange;
        // An open mask would cost as much as a closed one.
        mask.Enabled = cutoutRange < 1;
    }

    /// <param name="time">Seconds for a full fade. One that starts halfway takes half the time.</param>
    /// <returns>Whether the fade reached its end. If not, another one came first.</returns>
    public Tween FadeIn(float time) => Fade(1, time);

    /// <inheritdoc cref="FadeIn"/>
    public Tween FadeOut(float time) => Fade(0, time);

    Tween Fade(float range, float time)
    {
        fade?.Kill();
        return fade = this.Tween(cutoutRange, range, time * Math.Abs(range - cutoutRange), RangeSet, Ease.Linear);
    }
}
