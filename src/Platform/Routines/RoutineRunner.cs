using System.Collections.Concurrent;

namespace Morvesk.Platform;

/// <summary>Keeps all waiting routines of a stage and resumes them at the right point of a frame.</summary>
sealed class RoutineRunner(Stage stage)
{
    /// <summary>Routines that keep waking each other must not block the frame.</summary>
    const int MaxRounds = 1000;

    readonly WaitingList timed = new();
    readonly WaitingList endOfFrame = new();
    readonly WaitingList taskWaits = new();
    readonly ConcurrentQueue<Action> dispatchQueue = [];
    readonly List<Routine> running = [];
    bool someEnded;

    /// <summary>The context in which plain hooks run.</summary>
    public RoutineContext HookContext { get; } = new(stage) { IsHookContext = true };

    public void Dispatch(Action action) => dispatchQueue.Enqueue(action);

    public void Watch(Routine routine) => running.Add(routine);

    public void RequestSweep() => someEnded = true;

    public void Add(RoutineContext context, Action next, Wait.Kind kind, double seconds, Task? task)
    {
        var clock = stage.Clock;
        var list = kind switch
        {
            Wait.Kind.EndOfFrame => endOfFrame,
            Wait.Kind.Task => taskWaits,
            _ => timed,
        };
        var now = kind == Wait.Kind.Real ? clock.RealNow : clock.Now;
        list.Add(new(context, next, kind, clock.Frame, now + seconds, task));
    }

    public void RunDue()
    {
        timed.Resume(stage.Clock);
        ResetContext();
    }

    public void RunEndOfFrame()
    {
        endOfFrame.Resume(stage.Clock);
        ResetContext();
        RunReady();
        ReportErrors();
    }

    /// <summary>
    /// Runs after every phase, so that a routine resumes in the same frame in which its wait ends.
    /// </summary>
    public void RunReady()
    {
        for (var round = 0; round < MaxRounds; round++)
        {
            var madeProgress = RunDispatched();
            if (someEnded)
            {
                someEnded = false;
                madeProgress |= timed.Resume(stage.Clock, onlyEnded: true);
                madeProgress |= endOfFrame.Resume(stage.Clock, onlyEnded: true);
            }
            madeProgress |= taskWaits.Resume(stage.Clock);
            if (!madeProgress)
                break;
        }
        ResetContext();
    }

    bool RunDispatched()
    {
        var waiting = dispatchQueue.Count;
        for (var i = 0; i < waiting && dispatchQueue.TryDequeue(out var action); i++)
        {
            ResetContext();
            stage.Guard("a dispatched action", action);
        }
        return waiting > 0;
    }

    void ResetContext() => SynchronizationContext.SetSynchronizationContext(HookContext);

    void ReportErrors()
    {
        // Not foreach: a subscriber of the log may start a routine.
        for (var i = 0; i < running.Count; i++)
            running[i].ReportError();
        running.RemoveAll(static routine => routine.IsDone);
    }
}
