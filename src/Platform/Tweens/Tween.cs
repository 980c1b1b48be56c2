using System.Runtime.CompilerServices;

namespace Morvesk.Platform;

/// <summary>
/// A change over time, which goes on even while its node is hidden. Awaiting it tells whether it ran to its end:
/// <c>if (await panel.MoveY(-120, 0.25f)) panel.Hide();</c>. Tweens of one property may overlap; the newer one wins.
/// When the target is gone, it ends silently.
/// </summary>
public abstract class Tween
{
    /// <summary>Tolerance for rounding errors in sums of frame times, so that no tween takes a frame too long.</summary>
    const double Tolerance = 0.0001;

    readonly Owner target;
    readonly long firstFrame;
    double passes = 1;
    int pass;
    bool isPingPong;
    bool isRealTime;
    bool isAtEnd;
    bool isStopped;
    bool? ranToEnd;
    Action? onStep;
    TaskCompletionSource<bool>? completion;

    private protected Tween(Owner target)
    {
        this.target = target;
        firstFrame = target.Stage.Clock.Frame;
        target.Stage.GetOrAdd(static stage => new TweenRunner(stage)).Add(this);
    }

    /// <summary>Seconds since its start, over all passes. To make several blink in step, use <c>other.SetTime(first.Time)</c>.</summary>
    public double Time { get; private set; }

    public bool IsDone => ranToEnd is not null;

    /// <summary>Whether it is controlled by a sequence.</summary>
    internal bool IsPart { get; set; }

    internal double FullLength => Length > 0 ? Length * passes : 0;

    /// <summary>Seconds of one pass.</summary>
    private protected abstract double Length { get; }

    bool IsReversed => isPingPong && pass % 2 == 1;

    /// <summary>Repeats from the start, with this many passes in all.</summary>
    public Tween Repeat(float totalPasses = float.PositiveInfinity)
    {
        passes = totalPasses;
        return this;
    }

    /// <summary>Runs there and back, this many times.</summary>
    public Tween PingPong(float roundTrips = float.PositiveInfinity)
    {
        (passes, isPingPong) = (roundTrips * 2, true);
        return this;
    }

    /// <summary>Makes it independent of game speed and long frames.</summary>
    public Tween InRealTime()
    {
        isRealTime = true;
        return this;
    }

    /// <summary>Runs an action after every step.</summary>
    public Tween OnStep(Action action)
    {
        onStep += action;
        return this;
    }

    /// <summary>Stops it where it is.</summary>
    public void Kill()
    {
        isStopped = true;
        Complete(false);
        OnStopped();
    }

    /// <summary>Jumps to the end now; for an endless tween, to the end of the current pass.</summary>
    public void Finish()
    {
        if (IsDone)
            return;
        MoveTo(FullLength);
        Complete(true);
        Kill();
    }

    /// <summary>Continues from another point of its time. On the way forward, a sequence runs the calls in between.</summary>
    public void SetTime(double time)
    {
        if (!IsDone)
            MoveTo(time);
    }

    public TaskAwaiter<bool> GetAwaiter() => ((Task<bool>)this).GetAwaiter();

    public static implicit operator Task<bool>(Tween tween)
    {
        if (tween.ranToEnd is { } result)
            return Task.FromResult(result);
        tween.completion ??= new();
        return Wait.For(tween.completion.Task);
    }

    /// <summary>Advances it by the time of this frame. Returns whether it goes on.</summary>
    internal bool Step(Clock clock)
    {
        if (IsPart || IsDone)
            return false;
        // A tween doesn't advance in the frame in which it was started, just like a wait.
        MoveTo(clock.Frame == firstFrame ? Time : Time + (isRealTime ? clock.RealDelta : clock.Delta));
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
            Seek(time);
        }
        catch (Exception error)
        {
            target.Stage.Log.Error($"a tween of {target}", error);
            Kill();
        }
    }

    /// <summary>Restores everything to what it was, for a sequence that runs again.</summary>
    internal void Rewind()
    {
        (Time, pass, isAtEnd) = (0, 0, false);
        if (!isStopped && !target.IsGone)
            Restart();
    }

    /// <summary>Shows the state at a time within one pass.</summary>
    private protected abstract void Apply(double time);

    /// <summary>Restores the state before the first pose, if there was one.</summary>
    private protected abstract void Restart();

    private protected virtual void OnStopped() { }

    void Seek(double time)
    {
        Time = time > FullLength - Tolerance ? FullLength : Math.Max(time, 0);
        isAtEnd = Time == FullLength;
        if (double.IsInfinity(Time))
        {
            // An endless tween ends where one of its passes does.
            Apply(IsReversed ? 0 : Length);
        }
        else
        {
            GoToPass(Length > 0 ? (int)Math.Min(Time / Length, Math.Ceiling(passes) - 1) : 0);
            var passTime = Time - pass * Length;
            Apply(IsReversed ? Length - passTime : passTime);
        }
        if (!isStopped)
            onStep?.Invoke();
        if (isAtEnd)
            Complete(true);
    }

    /// <summary>Every pass in between is run to its end, so that a sequence leaves out no call.</summary>
    void GoToPass(int next)
    {
        for (; pass < next; pass++)
        {
            Apply(IsReversed ? 0 : Length);
            if (!isPingPong)
                Restart();
        }
        pass = next;
    }

    void Complete(bool reachedEnd)
    {
        ranToEnd ??= reachedEnd;
        completion?.TrySetResult(reachedEnd);
    }
}
