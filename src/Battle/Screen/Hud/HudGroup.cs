using System.Numerics;

namespace Morvesk;

/// <summary>Parts of the interface that come and go together. Hidden at first.</summary>
sealed class HudGroup : Component
{
    public const float Seconds = 0.25f;

    readonly Vector2 away;
    readonly Group look;
    Tween? slide, fade;

    /// <param name="away">Where the group slides to hide.</param>
    public HudGroup(Node parent, string name, Vector2 away = default) : base(new(name, parent) { Size = parent.Size, Position = away })
    {
        this.away = away;
        look = new Group(Node) { Opacity = 0, BlocksInput = false };
    }

    public void View(bool show)
    {
        slide?.Kill();
        fade?.Kill();
        look.BlocksInput = show;
        slide = Node.Move(show ? Vector2.Zero : away, Seconds, Ease.OutCirc);
        fade = look.Fade(show ? 1 : 0, Seconds);
    }
}
