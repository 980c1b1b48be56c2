namespace Morvesk.Platform;

/// <summary>Waiting routines in the order in which they began to wait. While they are resumed, they may wait here again.</summary>
sealed class WaitingList
{
    WaitingRoutine[] items = new WaitingRoutine[64];
    int count;

    public void Add(in WaitingRoutine waiting)
    {
        if (count == items.Length)
            Array.Resize(ref items, count * 2);
        items[count++] = waiting;
    }

    /// <summary>Resumes the routines that are due, or only those whose owner is gone. Returns whether there were any.</summary>
    public bool Resume(Clock clock, bool onlyEnded = false)
    {
        var initialCount = count;
        var kept = 0;
        for (var i = 0; i < initialCount; i++)
        {
            ref var waiting = ref items[i];
            if (waiting.Context.IsOver || (!onlyEnded && waiting.IsDue(clock)))
            {
                // Copied first, because the routine may add to the list, which then moves to a new array.
                var (context, next) = (waiting.Context, waiting.Next);
                context.Resume(next);
            }
            else
            {
                if (kept != i)
                    items[kept] = waiting;
                kept++;
            }
        }
        if (kept == initialCount)
            return false;

        var added = count - initialCount;
        Array.Copy(items, initialCount, items, kept, added);
        Array.Clear(items, kept + added, initialCount - kept);
        count = kept + added;
        return true;
    }
}
