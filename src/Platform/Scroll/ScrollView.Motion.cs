using System.Numerics;

namespace Morvesk.Platform;

// How the content follows the finger, glides on and springs back.
public sealed partial class ScrollView
{
    /// <summary>Fraction of the speed that is left after a second.</summary>
    const float SpeedRetention = 0.135f;

    /// <summary>How quickly a pulled end springs back, as an exponential rate per second.</summary>
    const float Spring = 14;

    /// <summary>How quickly the measured speed follows the finger, as a rate per second. A finger that has rested must not fling.</summary>
    const float VelocitySmoothing = 20;

    const float MinGlideSpeed = 5;
    const float WheelStep = 90;

    Vector2 dragStart;
    Vector2 contentStart;

    /// <summary>How far the finger has moved the content since the last frame. Other movements must not fling it.</summary>
    Vector2 dragDelta;

    public void OnPotentialDrag(Pointer pointer) => Velocity = Vector2.Zero;

    public void OnDragStart(Pointer pointer)
    {
        if (Node.ToLocal(pointer.Point) is not { } point)
            return;
        IsDragged = true;
        dragStart = point;
        for (var axis = 0; axis < 2; axis++)
            contentStart = contentStart.WithElement(axis, RubberBand.Unstretch(Content.Position[axis], GetRange(axis), Node.Size[axis]));
    }

    public void OnDrag(Pointer pointer)
    {
        if (!IsDragged || Node.ToLocal(pointer.Point) is not { } point)
            return;
        dragDelta -= Content.Position;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!IsAxisEnabled(axis))
                continue;
            var range = GetRange(axis);
            var target = contentStart[axis] + point[axis] - dragStart[axis];
            Move(axis, IsElastic ? RubberBand.Stretch(target, range, Node.Size[axis]) : Math.Clamp(target, range.Min, range.Max));
        }
        dragDelta += Content.Position;
    }

    public void OnDragEnd(Pointer pointer)
    {
        // In its last frame, the finger moves only part of the time. That may be half of a quick swipe, but must not slow a longer one down.
        if (IsDragged && dragDelta.Length() > Velocity.Length() * Stage.Clock.RealDelta)
            MeasureVelocity();
        IsDragged = false;
    }

    public void OnWheel(Pointer pointer)
    {
        if (PageSnap is not null)
        {
            PageSnap.TurnByWheel(pointer.Wheel);
            return;
        }
        var axis = Vertical ? 1 : 0;
        if (IsDragged || !IsAxisEnabled(axis))
            return;
        var (min, max) = GetRange(axis);
        var notches = Vertical ? -pointer.Wheel : pointer.Wheel;
        Move(axis, Math.Clamp(Content.Position[axis] + notches * WheelStep, min, max));
        Stop(axis);
    }

    void MeasureVelocity()
    {
        var seconds = Stage.Clock.RealDelta; // the whole frame; otherwise a slow drag would fling after a long frame
        if (seconds > 0)
            Velocity = Vector2.Lerp(dragDelta / seconds, Velocity, MathF.Exp(-VelocitySmoothing * seconds));
    }

    void Glide(float seconds)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            if (IsAxisEnabled(axis))
                Glide(axis, seconds);
            else
                Stop(axis);
        }
    }

    void Glide(int axis, float seconds)
    {
        var (position, speed) = (Content.Position[axis], Velocity[axis]);
        var (min, max) = GetRange(axis);
        var edge = Math.Clamp(position, min, max);
        if (edge != position && IsElastic)
        {
            (position, speed) = SpringBack(position - edge, speed, seconds);
            position += edge;
        }
        else
        {
            speed = HasInertia && Math.Abs(speed) > MinGlideSpeed ? speed * MathF.Pow(SpeedRetention, seconds) : 0;
            position += speed * seconds;
            if (!IsElastic)
                position = Math.Clamp(position, min, max);
        }
        Move(axis, position);
        Velocity = Velocity.WithElement(axis, speed);
    }

    /// <summary>A spring that never overshoots, solved exactly so that long frames don't make it shake.</summary>
    static (float Offset, float Speed) SpringBack(float offset, float speed, float seconds)
    {
        var fade = MathF.Exp(-Spring * seconds);
        var pull = speed + Spring * offset;
        (offset, speed) = ((offset + pull * seconds) * fade, (speed - Spring * pull * seconds) * fade);
        return Math.Abs(offset) < 0.5f && Math.Abs(speed) < MinGlideSpeed ? (0, 0) : (offset, speed);
    }
}
