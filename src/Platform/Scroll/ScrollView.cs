using System.Numerics;
using R3;

namespace Morvesk.Platform;

/// <summary>
/// Scrolls content that is larger than its node. The content's vertical position is 0 at the top and grows on the way down; the
/// horizontal one is 0 at the start and falls. Drags that began elsewhere may be passed on to it and ended early.
/// </summary>
public sealed partial class ScrollView : Component, IDragHandler, IWheelHandler
{
    readonly Subject<Vector2> scrolled = new();
    (Vector2 Position, Vector2 Content, Vector2 View) lastReported;

    /// <param name="isHorizontal">Whether it scrolls sideways instead of up and down. Both are possible too.</param>
    public ScrollView(Node node, bool isHorizontal = false) : base(node)
    {
        (Horizontal, Vertical) = (isHorizontal, !isHorizontal);
        // Without it, a drag could begin on a row, but not between two rows.
        _ = new HitArea(node);
        _ = new Clip(node);
        Content = isHorizontal
            ? new("Content", node) { Anchor = Anchor.StretchLeft, Pivot = new(0, 0.5f) }
            : new("Content", node) { Anchor = Anchor.StretchTop, Pivot = new(0.5f, 1) };
        Stage.GetOrAdd(static stage => new ScrollRunner(stage)).Add(this);
    }

    /// <summary>The caller sets its size, or a layout group does.</summary>
    public Node Content { get; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; }

    /// <summary>Whether it glides on after a swipe.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Whether it can be pulled past its ends and springs back. If not, it stops there.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Speed of the content in units per second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragged { get; private set; }

    /// <summary>From 1 at the top to 0 at the bottom. 1 when everything fits.</summary>
    public float FractionFromBottom
    {
        get => GetFraction(1) ?? 1;
        set => ScrollToFraction(1, value);
    }

    /// <summary>From 0 at the start to 1 at the end. 0 when everything fits.</summary>
    public float FractionFromLeft
    {
        get => GetFraction(0) ?? 0;
        set => ScrollToFraction(0, value);
    }

    /// <summary>
    /// Reports both fractions: at once on subscription, then once in every frame in which position or sizes have changed for any reason. This
    /// happens before drawing, so rows that are moved and filled here are never seen in their old state.
    /// </summary>
    public Observable<Vector2> Scrolled => scrolled.Prepend(() => Fractions);

    /// <summary>Shows the end at once when the content has become shorter, instead of springing back from beyond it.</summary>
    public void ClampPosition()
    {
        for (var axis = 0; axis < 2; axis++)
        {
            var ((min, max), position) = (GetRange(axis), Content.Position[axis]);
            if (position >= min && position <= max)
                continue;
            Move(axis, Math.Clamp(position, min, max));
            Stop(axis);
        }
    }

    internal PageSnap? PageSnap { get; set; }

    internal void Step(float seconds)
    {
        // The element that passed a drag on may be gone before it ends.
        IsDragged &= Stage.Pointer.IsDown;
        if (IsDragged)
            MeasureVelocity();
        else if (PageSnap is null)
            Glide(seconds);
        if (PageSnap is { IsActive: true })
            PageSnap.Step(seconds);
        dragDelta = default;
        ReportScroll();
    }

    Vector2 Fractions => new(FractionFromLeft, FractionFromBottom);

    void ReportScroll()
    {
        var now = (Content.Position, Content.Size, Node.Size);
        if (now == lastReported)
            return;
        lastReported = now;
        scrolled.OnNext(Fractions);
    }

    float? GetFraction(int axis)
    {
        var (min, max) = GetRange(axis);
        return max > min ? Math.Clamp((max - Content.Position[axis]) / (max - min), 0, 1) : null;
    }

    void ScrollToFraction(int axis, float fraction)
    {
        var (min, max) = GetRange(axis);
        Move(axis, max - Math.Clamp(fraction, 0, 1) * (max - min));
        Stop(axis);
    }

    /// <summary>The range of positions in which the content fills the view. Content that fits stays where its anchor holds it.</summary>
    (float Min, float Max) GetRange(int axis)
    {
        if (PageSnap is not null)
            return axis == 0 ? PageSnap.Range : (0, 0);
        var (view, content) = (Node.Size[axis], Content.Size[axis]);
        if (content <= view)
            return (0, 0);
        var anchor = Vector2.Lerp(Content.Anchor.Min, Content.Anchor.Max, Content.Pivot)[axis];
        var max = content * Content.Pivot[axis] - view * anchor;
        return (max + view - content, max);
    }

    bool IsAxisEnabled(int axis) => axis == 0 ? Horizontal : Vertical;

    void Move(int axis, float position) => Content.Position = Content.Position.WithElement(axis, position);

    void Stop(int axis) => Velocity = Velocity.WithElement(axis, 0);
}
