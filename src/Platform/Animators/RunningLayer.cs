namespace Morvesk.Platform;

/// <summary>The progress of an animator in one layer of its state machine.</summary>
sealed class RunningLayer(Animator animator, StateLayer layer, int index)
{
    /// <summary>Tolerance for rounding errors in sums of frame times.</summary>
    const double Tolerance = 0.0001;

    readonly List<Owner?> targets = [];
    MachineState? state;
    double time;
    int entries;
    TaskCompletionSource<bool>? completion;
    MachineState? requested;
    float requestedProgress;
    TaskCompletionSource<bool>? requestCompletion;

    public AnimatorState CurrentState => state is null
        ? new("", 0, 0, false, index)
        : new(state.Name, state.TagHash, Length > 0 ? (float)(time / Length) : 1, state.Motion.Loops, index);

    /// <summary>Whether the state requested last ran to its end.</summary>
    public Task<bool> RequestFinished => (requestCompletion ??= new()).Task;

    float Length => state!.Motion.Length;

    bool HasEnded => time > Length - Tolerance;

    public bool Request(string name, float progress)
    {
        if (layer.Find(name) is not { } found)
            return false;
        requestCompletion?.TrySetResult(false);
        (requested, requestedProgress, requestCompletion) = (found, progress, null);
        return true;
    }

    public void Step(double seconds)
    {
        if (requested is { } next)
        {
            var nextCompletion = requestCompletion;
            (requested, requestCompletion) = (null, null);
            Enter(next, requestedProgress, nextCompletion);
        }
        else if (state is null)
        {
            Enter(layer.States[0], 0, null);
        }
        else
        {
            Advance(seconds);
            if (state is not null && FindExit() is { } exit)
                Enter(layer.Find(exit.To)!, 0, null);
        }
    }

    /// <summary>Ends all waits, because this layer no longer runs.</summary>
    public void ReleaseWaiters()
    {
        completion?.TrySetResult(false);
        requestCompletion?.TrySetResult(false);
        (completion, requestCompletion) = (null, null);
    }

    public void Reset()
    {
        ReleaseWaiters();
        (state, requested) = (null, null);
        entries++;
    }

    void Enter(MachineState next, float progress, TaskCompletionSource<bool>? nextCompletion)
    {
        var entry = ++entries;
        completion?.TrySetResult(false);
        completion = nextCompletion;
        if (state is not null)
            animator.NotifyExited(CurrentState);
        // A subscriber may have hidden or destroyed the node.
        if (entry != entries)
            return;

        state = next;
        time = progress * Length;
        targets.Clear();
        foreach (var track in next.Motion.Tracks)
            targets.Add(track.FindTarget(animator.Node));
        ApplyPose();
        if (entry == entries)
            animator.NotifyEntered(CurrentState);
        // Calls at exactly the starting time count, too.
        RunCallsSince(time - 2 * Tolerance, entry);
    }

    void Advance(double seconds)
    {
        var (entry, from) = (entries, time);
        time += seconds;
        ApplyPose();
        RunCallsSince(from, entry);
    }

    void ApplyPose()
    {
        var motion = state!.Motion;
        var now = (float)(motion.Loops && Length > 0 ? time % Length : Math.Min(time, Length));
        for (var i = 0; i < targets.Count; i++)
        {
            if (targets[i] is { IsGone: false } target)
                motion.Tracks[i].Apply(target, now);
        }
    }

    /// <summary>
    /// Makes the clip's calls since the given time, and ends the waits for it if it has finished. A clip or a call may hide or destroy
    /// the animator's own node; then this entry is over.
    /// </summary>
    void RunCallsSince(double from, int entry)
    {
        if (entry == entries && state!.Motion.Calls.Count > 0)
            RunCalls(state.Motion, from, time, entry);
        if (entry != entries || !HasEnded)
            return;
        completion?.TrySetResult(true);
        completion = null;
    }

    void RunCalls(Motion motion, double from, double now, int entry)
    {
        var loopLength = motion.Loops ? motion.Length : 0;
        var (first, last) = loopLength > 0 ? ((int)(Math.Max(from, 0) / loopLength), (int)((now + Tolerance) / loopLength)) : (0, 0);
        for (var i = first; i <= last; i++)
        {
            foreach (var call in motion.Calls)
            {
                var at = call.Time + i * loopLength - Tolerance;
                if (at <= from || at > now)
                    continue;
                call.Invoke(animator.Node);
                if (entry != entries)
                    return;
            }
        }
    }

    Exit? FindExit()
    {
        foreach (var exit in layer.AnyStateExits)
        {
            if ((exit.HasTrigger || exit.To != state!.Name) && animator.TryTake(exit, HasEnded))
                return exit;
        }
        foreach (var exit in state!.Exits)
        {
            if (animator.TryTake(exit, HasEnded))
                return exit;
        }
        return null;
    }
}
