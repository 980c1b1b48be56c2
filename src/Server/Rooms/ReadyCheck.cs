namespace Morvesk.Server;

/// <summary>Makes sure that a battle only begins when both players are ready: an absent one would lose it without having seen it.</summary>
sealed class ReadyCheck(Rooms rooms)
{
    static readonly TimeSpan Timeout = TimeSpan.FromSeconds(5);

    readonly Dictionary<string, TaskCompletionSource> waiting = []; // waiting players, by uid
    readonly HashSet<string> everReady = []; // uids of all who have ever asked
    bool bothReady;

    /// <summary>A player is ready to begin.</summary>
    /// <returns>Completes when the other player is ready too, or the time is up.</returns>
    public Task SetReadyAndWait(string uid)
    {
        everReady.Add(uid);
        if (waiting.TryGetValue(uid, out var own))
            return own.Task;
        if (waiting.Count > 0)
        {
            bothReady = true;
            foreach (var other in waiting.Values)
                other.SetResult();
            waiting.Clear();
            return Task.CompletedTask;
        }

        own = waiting[uid] = new(TaskCreationOptions.RunContinuationsAsynchronously);
        rooms.RunAfter(Timeout, () =>
        {
            // Withdrawn in the same step: a player who comes later must not begin alone.
            if (waiting.GetValueOrDefault(uid) != own)
                return;
            waiting.Remove(uid);
            own.SetResult();
        });
        return own.Task;
    }

    /// <summary>Whether the other player waited for this one in vain.</summary>
    public bool IsAbsent(string uid) => everReady.Count > 0 && waiting.Count == 0 && !everReady.Contains(uid);

    /// <returns>Whether both players were ready. That holds for one battle only.</returns>
    public bool TryConsumeAgreement()
    {
        var wereReady = bothReady;
        bothReady = false;
        return wereReady;
    }
}
