namespace Morvesk.Platform;

/// <summary>
/// The context of one routine. As the synchronization context it is kept across every await, so each wait knows its owner
/// without being told, and the code after it runs on the stage's thread.
/// </summary>
sealed class RoutineContext(Owner owner) : SynchronizationContext
{
    readonly int stopCount = owner.StopCount;
    bool isStopped;

    public static RoutineContext Active
    {
        get
        {
            if (SynchronizationContext.Current is not RoutineContext context)
                throw new InvalidOperationException("Only routines can wait. Start one with Run(...).");
            if (context.IsHookContext)
            {
                // The task that carries this exception is usually discarded, so it must be logged.
                var error = new InvalidOperationException("A hook called a routine without Run(...).");
                context.Stage.Log.Error("waiting outside a routine", error);
                throw error;
            }
            return context;
        }
    }

    public Stage Stage => owner.Stage;

    public Owner Owner => owner;

    /// <summary>Marks the context of plain hooks, which belong to no routine.</summary>
    public bool IsHookContext { get; init; }

    public bool IsOver => isStopped || owner.IsGone || stopCount != owner.StopCount;

    public void Stop() => isStopped = true;

    /// <exception cref="RoutineEndedException">The routine is over.</exception>
    public void ThrowIfOver()
    {
        if (IsOver)
            throw new RoutineEndedException();
    }

    /// <summary>Continues the routine at once, even if it is over: only then do its <c>finally</c> blocks run.</summary>
    public void Resume(Action next)
    {
        SetSynchronizationContext(this);
        next();
    }

    public override void Post(SendOrPostCallback callback, object? state)
    {
        // Inner routines resume this one directly when they end. Anything posted from elsewhere comes from a foreign task.
        var isForeign = SynchronizationContext.Current != this;
        Stage.Dispatch(() => RunPosted(callback, state, isForeign));
    }

    public override void Send(SendOrPostCallback callback, object? state) =>
        throw new NotSupportedException("Nobody may block on the stage's thread.");

    public override SynchronizationContext CreateCopy() => this;

    void RunPosted(SendOrPostCallback callback, object? state, bool isForeign)
    {
        if (isForeign && IsOver && !IsHookContext)
        {
            // Going on would run code of a closed screen; only For(...) ends such a wait properly. The stage's own routines end with everything else.
            if (owner != Stage && state is Action { Target: { } routine })
                Stage.Log.Error("ending a routine", new InvalidOperationException($"It awaited a foreign task without For(...): {routine.GetType()}"));
            return;
        }
        Resume(() => callback(state));
    }
}
