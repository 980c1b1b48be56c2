using System.Collections.Concurrent;

namespace Morvesk.Platform;

/// <summary>Keeps all waiting routines of a stage and resumes them at the right point of a frame.</summary>
sealed class RoutineRunner(Stage stage)
{
    /// <summary>Routines that keep waking each other must not block the frame.</summary>
    const int MostRounds = 1000;

    readonly WaitingList timed = new();
    readonly WaitingList endOfFrame = new();
    readonly WaitingList forTasks = new();
    readonly ConcurrentQueue<Action> deliveries = [];
    readonly List<Routine> running = [];
    bool someEnded;

    /// <summary>The context in which plain hooks run.</summary>
    public Flow Outside { get; } = new(stage) { IsOutside = true };

    public void Deliver(Action action) => deliveries.Enqueue(action);

    public void Watch(Routine routine) => running.Add(routine);

    public void SweepEnded() => someEnded = true;

    public void Add(Flow flow, Action next, Wait.Kind kind, double seconds, Task? task)
    {
        var clock = stage.Clock;
        var list = kind switch
        {
            Wait.Kind.EndOfFrame => endOfFrame,
            Wait.Kind.Task => forTasks,
            _ => timed,
        };
        var now = kind == Wait.Kind.Real ? clock.RealNow : clock.Now;
        list.Add(new(flow, next, kind, clock.Frame, now + seconds, task));
    }

    public void RunDue()
    {
        timed.Resume(stage.Clock);
        Leave();
    }

    public void RunEndOfFrame()
    {
        endOfFrame.Resume(stage.Clock);
        Leave();
        Settle();
        ReportErrors();
    }

    /// <summary>
    /// Runs after every phase, so that a routine resumes in the same frame in which its wait ends.
    /// </summary>
    public void Settle()
    {
        for (var round = 0; round < MostRounds; round++)
        {
            var moved = Receive();
            if (someEnded)
            {
                someEnded = false;
                moved |= timed.Resume(stage.Clock, onlyEnded: true);
                moved |= endOfFrame.Resume(stage.Clock, onlyEnded: true);
            }
            moved |= forTasks.Resume(stage.Clock);
            if (!moved)
                break;
        }
        Leave();
    }

    bool Receive()
    {
        var waiting = deliveries.Count;
        for (var i = 0; i < waiting && deliveries.TryDequeue(out var action); i++)
        {
            Leave();
            stage.Guard("a delivery", action);
        }
        return waiting > 0;
    }

    void Leave() => SynchronizationContext.SetSynchronizationContext(Outside);

    void ReportErrors()
    {
        // Not foreach: a subscriber of the log may start a routine.
        for (var i = 0; i < running.Count; i++)
            running[i].ReportError();
        running.RemoveAll(static routine => routine.IsDone);
    }
}
