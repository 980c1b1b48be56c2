namespace Morvesk.Server;

/// <summary>Makes sure that a battle only begins when both players are ready: an absent one would lose it without having seen it.</summary>
sealed class Agreement(Rooms rooms)
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly Dictionary<string, TaskCompletionSource> asking = []; // waiting players, by uid
    readonly HashSet<string> willing = []; // uids of all who have ever asked
    bool isReached;

    /// <summary>A player is ready to begin.</summary>
    /// <returns>Completes when the other player is ready too, or the time is up.</returns>
    public Task Ask(string uid)
    {
        willing.Add(uid);
        if (asking.TryGetValue(uid, out var own))
            return own.Task;
        if (asking.Count > 0)
        {
            isReached = true;
            foreach (var other in asking.Values)
                other.SetResult();
            asking.Clear();
            return Task.CompletedTask;
        }

        own = asking[uid] = new(TaskCreationOptions.RunContinuationsAsynchronously);
        rooms.After(Patience, () =>
        {
            // Withdrawn in the same step: a player who comes later must not begin alone.
            if (asking.GetValueOrDefault(uid) != own)
                return;
            asking.Remove(uid);
            own.SetResult();
        });
        return own.Task;
    }

    /// <summary>Whether the other player waited for this one in vain.</summary>
    public bool IsIdle(string uid) => willing.Count > 0 && asking.Count == 0 && !willing.Contains(uid);

    /// <returns>Whether both players were ready. That holds for one battle only.</returns>
    public bool Take()
    {
        var wasReached = isReached;
        isReached = false;
        return wasReached;
    }
}
