using System.Runtime.CompilerServices;

namespace Morvesk.Platform;

/// <summary>
/// A running <c>async</c> method with its owner. Others can await it: they resume in the frame in which it ends, receive its
/// error, and end with their own owner if that is gone first. An error that nobody awaits is logged.
/// </summary>
public class Routine
{
    readonly Owner owner;
    readonly RoutineContext context;
    readonly Task task;
    bool isAwaited;

    internal Routine(Owner owner, Func<Task> body)
    {
        this.owner = owner;
        context = new(owner);
        var caller = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context);
        try
        {
            task = Start(body);
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(caller);
        }
        owner.Stage.Routines.Watch(this);
    }

    public bool IsDone => task.IsCompleted;

    /// <summary>Ends it at its current wait, as if its owner were gone.</summary>
    public void Stop()
    {
        context.Stop();
        owner.Stage.Routines.RequestSweep();
    }

    public TaskAwaiter GetAwaiter() => Join().GetAwaiter();

    public static implicit operator Task(Routine routine) => routine.Join();

    private protected Task Join()
    {
        isAwaited = true;
        return Wait.For(task);
    }

    internal void ReportError()
    {
        // Reading the exception also marks it as seen, so that the runtime does not report it once more.
        var error = task.Exception?.InnerException ?? (task.IsCanceled ? new TaskCanceledException(task) : null);
        if (error is null || isAwaited || (context.IsOver && error is RoutineEndedException))
            return;
        owner.Stage.Log.Error($"a routine of {owner}", error);
    }

    async Task Start(Func<Task> body)
    {
        context.ThrowIfOver();
        await body();
    }
}

/// <summary>A <see cref="Routine"/> with a result.</summary>
public sealed class Routine<T> : Routine
{
    readonly Task<T> result;

    internal Routine(Owner owner, Func<Task<T>> body) : this(owner, body, new()) { }

    Routine(Owner owner, Func<Task<T>> body, TaskCompletionSource<T> source)
        : base(owner, async () => source.SetResult(await body())) => result = source.Task;

    public new TaskAwaiter<T> GetAwaiter() => JoinResult().GetAwaiter();

    public static implicit operator Task<T>(Routine<T> routine) => routine.JoinResult();

    async Task<T> JoinResult()
    {
        await Join();
        return await result;
    }
}
