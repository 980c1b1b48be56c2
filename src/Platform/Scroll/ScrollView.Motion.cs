using System.Numerics;

namespace Morvesk.Platform;

// How the content follows the finger, glides on and springs back.
public sealed partial class ScrollView
{
    /// <summary>Fraction of the speed that is left after a second.</summary>
    const float Friction = 0.135f;

    /// <summary>How quickly a pulled end springs back, as an exponential rate per second.</summary>
    const float Spring = 14;

    /// <summary>How quickly the measured speed follows the finger, as a rate per second. A finger that has rested must not fling.</summary>
    const float Measuring = 20;

    const float SlowestGlide = 5;
    const float WheelStep = 90;

    Vector2 grabbedAt;
    Vector2 grabbed;

    /// <summary>How far the finger has moved the content since the last frame. Other movements must not fling it.</summary>
    Vector2 dragged;

    public void OnPotentialDrag(Pointer pointer) => Velocity = Vector2.Zero;

    public void OnDragStart(Pointer pointer)
    {
        if (Node.ToLocal(pointer.Point) is not { } point)
            return;
        IsDragged = true;
        grabbedAt = point;
        for (var axis = 0; axis < 2; axis++)
            grabbed = grabbed.WithElement(axis, Rubber.Relax(Content.Position[axis], RangeOf(axis), Node.Size[axis]));
    }

    public void OnDrag(Pointer pointer)
    {
        if (!IsDragged || Node.ToLocal(pointer.Point) is not { } point)
            return;
        dragged -= Content.Position;
        for (var axis = 0; axis < 2; axis++)
        {
            if (!Moves(axis))
                continue;
            var range = RangeOf(axis);
            var wanted = grabbed[axis] + point[axis] - grabbedAt[axis];
            Move(axis, IsElastic ? Rubber.Stretch(wanted, range, Node.Size[axis]) : Math.Clamp(wanted, range.Min, range.Max));
        }
        dragged += Content.Position;
    }

    public void OnDragEnd(Pointer pointer)
    {
        // In its last frame, the finger moves only part of the time. That may be half of a quick swipe, but must not slow a longer one down.
        if (IsDragged && dragged.Length() > Velocity.Length() * Stage.Clock.RealDelta)
            Measure();
        IsDragged = false;
    }

    public void OnWheel(Pointer pointer)
    {
        if (Pages is not null)
        {
            Pages.Turn(pointer.Wheel);
            return;
        }
        var axis = Vertical ? 1 : 0;
        if (IsDragged || !Moves(axis))
            return;
        var (min, max) = RangeOf(axis);
        var way = Vertical ? -pointer.Wheel : pointer.Wheel;
        Move(axis, Math.Clamp(Content.Position[axis] + way * WheelStep, min, max));
        Stop(axis);
    }

    void Measure()
    {
        var seconds = Stage.Clock.RealDelta; // the whole frame; otherwise a slow drag would fling after a long frame
        if (seconds > 0)
            Velocity = Vector2.Lerp(dragged / seconds, Velocity, MathF.Exp(-Measuring * seconds));
    }

    void Glide(float seconds)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            if (Moves(axis))
                Glide(axis, seconds);
            else
                Stop(axis);
        }
    }

    void Glide(int axis, float seconds)
    {
        var (position, speed) = (Content.Position[axis], Velocity[axis]);
        var (min, max) = RangeOf(axis);
        var edge = Math.Clamp(position, min, max);
        if (edge != position && IsElastic)
        {
            (position, speed) = SpringBack(position - edge, speed, seconds);
            position += edge;
        }
        else
        {
            speed = Glides && Math.Abs(speed) > SlowestGlide ? speed * MathF.Pow(Friction, seconds) : 0;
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
        return Math.Abs(offset) < 0.5f && Math.Abs(speed) < SlowestGlide ? (0, 0) : (offset, speed);
    }
}
