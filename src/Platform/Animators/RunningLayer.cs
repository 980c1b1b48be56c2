namespace Morvesk.Platform;

/// <summary>The progress of an animator in one layer of its state machine.</summary>
sealed class RunningLayer(Animator animator, StateLayer layer, int index)
{
    /// <summary>Tolerance for rounding errors in sums of frame times.</summary>
    const double Hair = 0.0001;

    readonly List<Owner?> targets = [];
    MachineState? state;
    double time;
    int entries;
    TaskCompletionSource<bool>? end;
    MachineState? asked;
    float askedProgress;
    TaskCompletionSource<bool>? askedEnd;

    public AnimatorState Now => state is null
        ? new("", 0, 0, false, index)
        : new(state.Name, state.TagHash, Length > 0 ? (float)(time / Length) : 1, state.Motion.Loops, index);

    /// <summary>Whether the state requested last ran to its end.</summary>
    public Task<bool> AskedEnd => (askedEnd ??= new()).Task;

    float Length => state!.Motion.Length;

    bool HasEnded => time > Length - Hair;

    public bool Ask(string name, float progress)
    {
        if (layer.Find(name) is not { } found)
            return false;
        askedEnd?.TrySetResult(false);
        (asked, askedProgress, askedEnd) = (found, progress, null);
        return true;
    }

    public void Step(double seconds)
    {
        if (asked is { } next)
        {
            var ending = askedEnd;
            (asked, askedEnd) = (null, null);
            Enter(next, askedProgress, ending);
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
    public void ReleaseWaiting()
    {
        end?.TrySetResult(false);
        askedEnd?.TrySetResult(false);
        (end, askedEnd) = (null, null);
    }

    public void Forget()
    {
        ReleaseWaiting();
        (state, asked) = (null, null);
        entries++;
    }

    void Enter(MachineState next, float progress, TaskCompletionSource<bool>? ending)
    {
        var entry = ++entries;
        end?.TrySetResult(false);
        end = ending;
        if (state is not null)
            animator.TellLeft(Now);
        // A subscriber may have hidden or destroyed the node.
        if (entry != entries)
            return;

        state = next;
        time = progress * Length;
        targets.Clear();
        foreach (var track in next.Motion.Tracks)
            targets.Add(track.FindTarget(animator.Node));
        Pose();
        if (entry == entries)
            animator.TellEntered(Now);
        // Calls at exactly the starting time count, too.
        CallSince(time - 2 * Hair, entry);
    }

    void Advance(double seconds)
    {
        var (entry, from) = (entries, time);
        time += seconds;
        Pose();
        CallSince(from, entry);
    }

    void Pose()
    {
        var motion = state!.Motion;
        var now = (float)(motion.Loops && Length > 0 ? time % Length : Math.Min(time, Length));
        for (var i = 0; i < targets.Count; i++)
        {
            if (targets[i] is { IsGone: false } target)
                motion.Tracks[i].Pose(target, now);
        }
    }

    /// <summary>
    /// Makes the clip's calls since the given time, and ends the waits for it if it has finished. A clip or a call may hide or destroy
    /// the animator's own node; then this entry is over.
    /// </summary>
    void CallSince(double from, int entry)
    {
        if (entry == entries && state!.Motion.Calls.Count > 0)
            Call(state.Motion, from, time, entry);
        if (entry != entries || !HasEnded)
            return;
        end?.TrySetResult(true);
        end = null;
    }

    void Call(Motion motion, double from, double now, int entry)
    {
        var round = motion.Loops ? motion.Length : 0;
        var (first, last) = round > 0 ? ((int)(Math.Max(from, 0) / round), (int)((now + Hair) / round)) : (0, 0);
        for (var i = first; i <= last; i++)
        {
            foreach (var call in motion.Calls)
            {
                var at = call.Time + i * round - Hair;
                if (at <= from || at > now)
                    continue;
                call.Tell(animator.Node);
                if (entry != entries)
                    return;
            }
        }
    }

    Exit? FindExit()
    {
        foreach (var exit in layer.FromAnywhere)
        {
            if ((exit.HasTrigger || exit.To != state!.Name) && animator.Take(exit, HasEnded))
                return exit;
        }
        foreach (var exit in state!.Exits)
        {
            if (animator.Take(exit, HasEnded))
                return exit;
        }
        return null;
    }
}
