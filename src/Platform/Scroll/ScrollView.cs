using System.Numerics;
using R3;

namespace Morvesk.Platform;

/// <summary>
/// Scrolls content that is larger than its node. The content's vertical position is 0 at the top and grows on the way down; the
/// horizontal one is 0 at the start and falls. Drags that began elsewhere may be passed on to it and ended early.
/// </summary>
public sealed partial class ScrollView : Component, IDrag, IWheel
{
    readonly Subject<Vector2> moved = new();
    (Vector2 Position, Vector2 Content, Vector2 View) told;

    /// <param name="isHorizontal">Whether it scrolls sideways instead of up and down. Both are possible too.</param>
    public ScrollView(Node node, bool isHorizontal = false) : base(node)
    {
        (Horizontal, Vertical) = (isHorizontal, !isHorizontal);
        // Without it, a drag could begin on a row, but not between two rows.
        _ = new Zone(node);
        _ = new Clip(node);
        Content = isHorizontal
            ? new("Content", node) { Anchor = Anchor.AlongLeft, Pivot = new(0, 0.5f) }
            : new("Content", node) { Anchor = Anchor.AcrossTop, Pivot = new(0.5f, 1) };
        Stage.One(static stage => new ScrollViews(stage)).Add(this);
    }

    /// <summary>The caller sets its size, or a layout group does.</summary>
    public Node Content { get; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; }

    /// <summary>Whether it glides on after a swipe.</summary>
    public bool Glides { get; set; } = true;

    /// <summary>Whether it can be pulled past its ends and springs back. If not, it stops there.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Speed of the content in units per second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragged { get; private set; }

    /// <summary>From 1 at the top to 0 at the bottom. 1 when everything fits.</summary>
    public float VerticalShare
    {
        get => ShareOf(1) ?? 1;
        set => MoveToShare(1, value);
    }

    /// <summary>From 0 at the start to 1 at the end. 0 when everything fits.</summary>
    public float HorizontalShare
    {
        get => ShareOf(0) ?? 0;
        set => MoveToShare(0, value);
    }

    /// <summary>
    /// Reports both shares: at once on subscription, then once in every frame in which position or sizes have changed for any reason. This
    /// happens before drawing, so rows that are moved and filled here are never seen in their old state.
    /// </summary>
    public Observable<Vector2> Scrolled => moved.Prepend(() => Shares);

    /// <summary>Shows the end at once when the content has become shorter, instead of springing back from beyond it.</summary>
    public void StayInside()
    {
        for (var axis = 0; axis < 2; axis++)
        {
            var ((min, max), position) = (RangeOf(axis), Content.Position[axis]);
            if (position >= min && position <= max)
                continue;
            Move(axis, Math.Clamp(position, min, max));
            Stop(axis);
        }
    }

    internal PageSnap? Pages { get; set; }

    internal void Step(float seconds)
    {
        // The element that passed a drag on may be gone before it ends.
        IsDragged &= Stage.Pointer.IsDown;
        if (IsDragged)
            Measure();
        else if (Pages is null)
            Glide(seconds);
        if (Pages is { IsActive: true })
            Pages.Step(seconds);
        dragged = default;
        Tell();
    }

    Vector2 Shares => new(HorizontalShare, VerticalShare);

    void Tell()
    {
        var now = (Content.Position, Content.Size, Node.Size);
        if (now == told)
            return;
        told = now;
        moved.OnNext(Shares);
    }

    float? ShareOf(int axis)
    {
        var (min, max) = RangeOf(axis);
        return max > min ? Math.Clamp((max - Content.Position[axis]) / (max - min), 0, 1) : null;
    }

    void MoveToShare(int axis, float share)
    {
        var (min, max) = RangeOf(axis);
        Move(axis, max - Math.Clamp(share, 0, 1) * (max - min));
        Stop(axis);
    }

    /// <summary>The range of positions in which the content fills the view. Content that fits stays where its anchor holds it.</summary>
    (float Min, float Max) RangeOf(int axis)
    {
        if (Pages is not null)
            return axis == 0 ? Pages.Range : (0, 0);
        var (view, content) = (Node.Size[axis], Content.Size[axis]);
        if (content <= view)
            return (0, 0);
        var anchor = Vector2.Lerp(Content.Anchor.Min, Content.Anchor.Max, Content.Pivot)[axis];
        var max = content * Content.Pivot[axis] - view * anchor;
        return (max + view - content, max);
    }

    bool Moves(int axis) => axis == 0 ? Horizontal : Vertical;

    void Move(int axis, float position) => Content.Position = Content.Position.WithElement(axis, position);

    void Stop(int axis) => Velocity = Velocity.WithElement(axis, 0);
}
