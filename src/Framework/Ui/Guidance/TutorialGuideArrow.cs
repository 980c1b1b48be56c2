using System.Numerics;

namespace Morvesk;

/// <summary>An arrow from one point to another, both relative to the middle of its node, and a hand that runs along it.</summary>
public sealed class TutorialGuideArrow : Component
{
    const float Width = 64;

    readonly Node arrow;
    readonly DoTutorialSwipe swipe;

    public TutorialGuideArrow(Node node) : base(node)
    {
        arrow = node.Picture("guide-arrow", Width, 0).Node;
        arrow.Name = "Arrow";
        arrow.Pivot = new(0.5f, 0);
        arrow.Hide();
        swipe = new(node.Box(0, 0, "Hand"));
    }

    public void UpdatePosition(Vector2 posS, Vector2 posT, bool viewarrow)
    {
        swipe.UpdatePosition(posS, posT);
        var offset = posT - posS;
        arrow.Size = new(Width, offset.Length());
        arrow.Angle = -MathF.Atan2(offset.X, offset.Y) * 180 / MathF.PI;
        arrow.Position = posS;
        if (viewarrow)
            arrow.Show();
    }

    /// <param name="viewarrow">Whether to show the arrow as well as the hand.</param>
    public void Play(bool viewarrow)
    {
        arrow.Active = viewarrow;
        swipe.Play();
    }

    public void Stop()
    {
        swipe.Stop();
        arrow.Hide();
    }
}
