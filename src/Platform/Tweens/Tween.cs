using System.Runtime.CompilerServices;

namespace Morvesk.Platform;

/// <summary>
/// A change that runs by itself, also while its node is hidden. Awaiting it tells whether it ran to its end:
/// <c>if (await panel.MoveY(-120, 0.25f)) panel.Hide();</c>. Tweens of one property may overlap; the younger one is seen.
/// When the target is gone, it ends in silence.
/// </summary>
public abstract class Tween
{
    /// <summary>Sums of frame times miss round numbers by a hair; a tween must not take a frame more for that.</summary>
    const double Hair = 0.0001;

    readonly Owner target;
    readonly long firstFrame;
    double passes = 1;
    int pass;
    bool swings;
    bool isReal;
    bool isAtEnd;
    bool isStopped;
    bool? ranToEnd;
    Action? onStep;
    TaskCompletionSource<bool>? awaited;

    private protected Tween(Owner target)
    {
        this.target = target;
        firstFrame = target.Stage.Clock.Frame;
        target.Stage.One(static stage => new TweenRunner(stage)).Add(this);
    }

    /// <summary>Seconds since its start, all passes together. Several blink in step after <c>other.JumpTo(first.Time)</c>.</summary>
    public double Time { get; private set; }

    public bool IsDone => ranToEnd is not null;

    /// <summary>Whether a sequence moves it.</summary>
    internal bool IsPart { get; set; }

    internal double FullLength => Length > 0 ? Length * passes : 0;

    /// <summary>Seconds of one pass.</summary>
    private protected abstract double Length { get; }

    bool IsBack => swings && pass % 2 == 1;

    /// <summary>Runs again and again from the start, this often in all.</summary>
    public Tween Repeat(float times = float.PositiveInfinity)
    {
        passes = times;
        return this;
    }

    /// <summary>Runs there and back, this often.</summary>
    public Tween Swing(float times = float.PositiveInfinity)
    {
        (passes, swings) = (times * 2, true);
        return this;
    }

    /// <summary>Game speed and long frames don't matter to it.</summary>
    public Tween InRealTime()
    {
        isReal = true;
        return this;
    }

    /// <summary>Does this after every step.</summary>
    public Tween OnStep(Action action)
    {
        onStep += action;
        return this;
    }

    /// <summary>Stops it where it stands.</summary>
    public void Kill()
    {
        isStopped = true;
        Complete(false);
        OnStopped();
    }

    /// <summary>Brings it to its end now; an endless one to the end of its present pass.</summary>
    public void Finish()
    {
        if (IsDone)
            return;
        MoveTo(FullLength);
        Complete(true);
        Kill();
    }

    /// <summary>Goes on from another point of its time.</summary>
    public void JumpTo(double time)
    {
        if (!IsDone)
            MoveTo(time);
    }

    public TaskAwaiter<bool> GetAwaiter() => ((Task<bool>)this).GetAwaiter();

    public static implicit operator Task<bool>(Tween tween)
    {
        if (tween.ranToEnd is { } result)
            return Task.FromResult(result);
        tween.awaited ??= new();
        return Wait.For(tween.awaited.Task);
    }

    /// <summary>Moves it by the time of this frame. Tells whether it goes on.</summary>
    internal bool Step(Clock clock)
    {
        if (IsPart || IsDone)
            return false;
        // What begins in a frame has not run yet in it, just like a wait that begins there.
        MoveTo(clock.Frame == firstFrame ? Time : Time + (isReal ? clock.RealDelta : clock.Delta));
        return !IsDone;
    }

    /// <summary>An error ends this tween and no other.</summary>
    internal void MoveTo(double time)
    {
        if (isStopped || (isAtEnd && time >= FullLength))
            return;
        if (target.IsGone)
        {
            Kill();
            return;
        }
        try
        {
            Show(time);
        }
        catch (Exception error)
        {
            target.Stage.Log.Error($"a tween of {target}", error);
            Kill();
        }
    }

    /// <summary>Makes everything as it was before, for a sequence that runs again.</summary>
    internal void Rewind()
    {
        (Time, pass, isAtEnd) = (0, 0, false);
        if (!isStopped && !target.IsGone)
            Restart();
    }

    /// <summary>Shows the state at a time within one pass.</summary>
    private protected abstract void Pose(double time);

    /// <summary>Back to before the first pose, if there was one.</summary>
    private protected abstract void Restart();

    private protected virtual void OnStopped() { }

    void Show(double time)
    {
        Time = time > FullLength - Hair ? FullLength : Math.Max(time, 0);
        isAtEnd = Time == FullLength;
        if (double.IsInfinity(Time))
        {
            // The end of what has none.
            Pose(IsBack ? 0 : Length);
        }
        else
        {
            GoToPass(Length > 0 ? (int)Math.Min(Time / Length, Math.Ceiling(passes) - 1) : 0);
            var inPass = Time - pass * Length;
            Pose(IsBack ? Length - inPass : inPass);
        }
        if (!isStopped)
            onStep?.Invoke();
        if (isAtEnd)
            Complete(true);
    }

    /// <summary>Each pass on the way is brought to its end, so that a sequence leaves out no call.</summary>
    void GoToPass(int next)
    {
        for (; pass < next; pass++)
        {
            Pose(IsBack ? 0 : Length);
            if (!swings)
                Restart();
        }
        pass = next;
    }

    void Complete(bool toEnd)
    {
        ranToEnd ??= toEnd;
        awaited?.TrySetResult(toEnd);
    }
}
