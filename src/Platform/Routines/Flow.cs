namespace Morvesk.Platform;

/// <summary>
/// The context of one routine. As the synchronization context it is kept across every await, so each wait knows its owner
/// without being told, and the code after it runs on the stage's thread.
/// </summary>
sealed class Flow(Owner owner) : SynchronizationContext
{
    readonly int round = owner.Round;
    bool stopped;

    public static Flow Here
    {
        get
        {
            if (SynchronizationContext.Current is not Flow flow)
                throw new InvalidOperationException("Only routines can wait. Start one with Run(...).");
            if (flow.IsOutside)
            {
                // The task that carries this exception is usually discarded, so it must be logged.
                var error = new InvalidOperationException("A hook called a routine without Run(...).");
                flow.Stage.Log.Error("waiting outside a routine", error);
                throw error;
            }
            return flow;
        }
    }

    public Stage Stage => owner.Stage;

    public Owner Owner => owner;

    /// <summary>Marks the context of plain hooks, which belong to no routine.</summary>
    public bool IsOutside { get; init; }

    public bool IsOver => stopped || owner.IsGone || round != owner.Round;

    public void Stop() => stopped = true;

    public void ThrowIfOver()
    {
        if (IsOver)
            throw new RoutineEnded();
    }

    public void Resume(Action next)
    {
        SetSynchronizationContext(this);
        next();
    }

    public override void Post(SendOrPostCallback callback, object? state)
    {
        // Inner routines resume this one directly when they end. Anything posted from elsewhere comes from a foreign task.
        var isForeign = SynchronizationContext.Current != this;
        Stage.Deliver(() => Arrive(callback, state, isForeign));
    }

    public override void Send(SendOrPostCallback callback, object? state) =>
        throw new NotSupportedException("Nobody may block on the stage's thread.");

    public override SynchronizationContext CreateCopy() => this;

    void Arrive(SendOrPostCallback callback, object? state, bool isForeign)
    {
        if (isForeign && IsOver && !IsOutside)
        {
            // Going on would run code of a closed screen; only For(...) ends such a wait properly. The stage's own routines end with everything else.
            if (owner != Stage && state is Action { Target: { } routine })
                Stage.Log.Error("ending a routine", new InvalidOperationException($"It awaited a foreign task without For(...): {routine.GetType()}"));
            return;
        }
        Resume(() => callback(state));
    }
}
