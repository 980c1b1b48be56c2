using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Starts tweens. By default they are fast at first and then slow down: <see cref="Ease.OutQuad"/>.</summary>
public static class TweenExtensions
{
    /// <summary>Moves to a position relative to the anchor.</summary>
    public static Tween Move(this Node node, Vector2 to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.Position, static (node, value) => node.Position = value, Vector2.Lerp, to, seconds, ease);

    /// <summary>Moves to an x relative to the anchor, and leaves y to others.</summary>
    public static Tween MoveX(this Node node, float to, float seconds, Ease? ease = null) =>
        node.Tween(static node => node.Position.X, static (node, x) => node.Position = node.Position with { X = x }, to, seconds, ease);

    /// <summary>Moves to a y relative to the anchor, and leaves x to others.</summary>
    public static Tween MoveY(this Node node, float to, float seconds, Ease? ease = null) =>
        node.Tween(static node => node.Position.Y, static (node, y) => node.Position = node.Position with { Y = y }, to, seconds, ease);

    public static Tween MoveDepth(this Node node, float to, float seconds, Ease? ease = null) =>
        node.Tween(static node => node.Depth, static (node, depth) => node.Depth = depth, to, seconds, ease);

    /// <summary>Moves to a point relative to the parent's pivot.</summary>
    public static Tween MoveLocal(this Node node, Vector3 to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.LocalPosition, static (node, value) => node.LocalPosition = value, Vector3.Lerp, to, seconds, ease);

    /// <summary>Moves to a point of the stage, also while the parent moves.</summary>
    public static Tween MoveWorld(this Node node, Vector3 to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.WorldPosition, static (node, value) => node.WorldPosition = value, Vector3.Lerp, to, seconds, ease);

    /// <summary>Scales all axes.</summary>
    public static Tween ScaleTo(this Node node, float to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.Scale, static (node, value) => node.Scale = value, Vector3.Lerp, new(to), seconds, ease);

    public static Tween ScaleX(this Node node, float to, float seconds, Ease? ease = null) =>
        node.Tween(static node => node.Scale.X, static (node, x) => node.Scale = node.Scale with { X = x }, to, seconds, ease);

    public static Tween ScaleY(this Node node, float to, float seconds, Ease? ease = null) =>
        node.Tween(static node => node.Scale.Y, static (node, y) => node.Scale = node.Scale with { Y = y }, to, seconds, ease);

    /// <summary>Turns to these angles, about each axis the shortest way.</summary>
    public static Tween RotateTo(this Node node, Vector3 to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.Rotation, static (node, value) => node.Rotation = value, MixAngles, to, seconds, ease);

    /// <summary>Turns through all angles in between: from 0 to 360 is one full turn, from 0 to 720 two.</summary>
    public static Tween Spin(this Node node, Vector3 to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.Rotation, static (node, value) => node.Rotation = value, Vector3.Lerp, to, seconds, ease);

    public static Tween Resize(this Node node, Vector2 to, float seconds, Ease? ease = null) =>
        Start(node, static node => node.Size, static (node, value) => node.Size = value, Vector2.Lerp, to, seconds, ease);

    public static Tween Recolor(this Visual visual, Color to, float seconds, Ease? ease = null) =>
        Start(visual, static visual => visual.Tint, static (visual, value) => visual.Tint = value, Color.Lerp, to, seconds, ease);

    /// <summary>Changes the opacity and leaves the colour to others.</summary>
    public static Tween Fade(this Visual visual, float to, float seconds, Ease? ease = null) =>
        visual.Tween(static visual => visual.Tint.A, static (visual, a) => visual.Tint = visual.Tint with { A = a }, to, seconds, ease);

    public static Tween Fade(this Group group, float to, float seconds, Ease? ease = null) =>
        group.Tween(static group => group.Opacity, static (group, opacity) => group.Opacity = opacity, to, seconds, ease);

    /// <summary>Shows more or less of an image, from 0 to 1.</summary>
    public static Tween FillTo(this Image image, float to, float seconds, Ease? ease = null) =>
        image.Tween(static image => image.FillAmount, static (image, amount) => image.FillAmount = amount, to, seconds, ease);

    /// <summary>Animates any number: <c>animator.Tween(a => a.Speed, (a, speed) => a.Speed = speed, to: 0.1f, seconds: 2)</c>.</summary>
    public static Tween Tween<T>(
        this T target, Func<T, float> get, Action<T, float> set, float to, float seconds, Ease? ease = null) where T : Owner =>
        Start(target, get, set, float.Lerp, to, seconds, ease);

    /// <summary>Counts from one number to another: <c>this.Tween(0, score, 1, value => label.Value = $"{value:N0}")</c>.</summary>
    public static Tween Tween(this Owner owner, float from, float to, float seconds, Action<float> set, Ease? ease = null) =>
        owner.Tween(_ => from, (_, value) => set(value), to, seconds, ease);

    /// <summary>Starts a sequence that ends with this owner. Add to it at once: an empty one is over in the next frame.</summary>
    public static Sequence Sequence(this Owner owner) => new(owner);

    static ValueTween<TTarget, T> Start<TTarget, T>(
        TTarget target, Func<TTarget, T> get, Action<TTarget, T> set, Func<T, T, float, T> mix, T to, float seconds, Ease? ease)
        where TTarget : Owner => new(target, get, set, mix, to, seconds, ease);

    static Vector3 MixAngles(Vector3 from, Vector3 to, float fraction) =>
        from + new Vector3(GetShortestTurn(to.X - from.X), GetShortestTurn(to.Y - from.Y), GetShortestTurn(to.Z - from.Z)) * fraction;

    static float GetShortestTurn(float degrees)
    {
        var turn = degrees % 360;
        return turn > 180 ? turn - 360 : turn < -180 ? turn + 360 : turn;
    }
}
