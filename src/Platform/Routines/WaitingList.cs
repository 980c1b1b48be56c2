namespace Morvesk.Platform;

/// <summary>Waiting routines in the order in which they began to wait. While they are resumed, they may wait here again.</summary>
sealed class WaitingList
{
    Waiting[] items = new Waiting[64];
    int count;

    public void Add(in Waiting waiting)
    {
        if (count == items.Length)
            Array.Resize(ref items, count * 2);
        items[count++] = waiting;
    }

    /// <summary>Resumes the routines that are due, or only those whose owner is gone. Returns whether there were any.</summary>
    public bool Resume(Clock clock, bool onlyEnded = false)
    {
        var present = count;
        var kept = 0;
        for (var i = 0; i < present; i++)
        {
            ref var waiting = ref items[i];
            if (waiting.Flow.IsOver || (!onlyEnded && waiting.IsDue(clock)))
            {
                // Copied first, because the routine may add to the list, which then moves to a new array.
                var (flow, next) = (waiting.Flow, waiting.Next);
                flow.Resume(next);
            }
            else
            {
                if (kept != i)
                    items[kept] = waiting;
                kept++;
            }
        }
        if (kept == present)
            return false;

        var added = count - present;
        Array.Copy(items, present, items, kept, added);
        Array.Clear(items, kept + added, present - kept);
        count = kept + added;
        return true;
    }
}
