using System.Numerics;

namespace Morvesk;

/// <summary>Parts of the interface that come and go together. Hidden at first.</summary>
sealed class HudGroup : Component
{
    public const float FadeSeconds = 0.25f;

    readonly Vector2 hiddenPosition;
    readonly Group group;
    Tween? slide, fade;

    /// <param name="hiddenPosition">Where the group slides to hide.</param>
    public HudGroup(Node parent, string name, Vector2 hiddenPosition = default) : base(new(name, parent) { Size = parent.Size, Position = hiddenPosition })
    {
        this.hiddenPosition = hiddenPosition;
        group = new Group(Node) { Opacity = 0, CatchesPointer = false };
    }

    public void SetVisible(bool show)
    {
        slide?.Kill();
        fade?.Kill();
        group.CatchesPointer = show;
        slide = Node.Move(show ? Vector2.Zero : hiddenPosition, FadeSeconds, Ease.OutCirc);
        fade = group.Fade(show ? 1 : 0, FadeSeconds);
    }
}
