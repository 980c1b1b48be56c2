namespace Morvesk.Server;

/// <summary>Both players of a room begin their battle, or none: whoever is not there would lose one that he has never seen.</summary>
sealed class Agreement(Rooms rooms)
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    readonly Dictionary<string, TaskCompletionSource> asking = []; // by uid
    readonly HashSet<string> willing = []; // by uid; whoever has ever asked
    bool isReached;

    /// <summary>A player wants to begin.</summary>
    /// <returns>Done as soon as the other one wants it too, or has not said so in time.</returns>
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
            // Taken back at the same moment: whoever comes now must not begin alone.
            if (asking.GetValueOrDefault(uid) != own)
                return;
            asking.Remove(uid);
            own.SetResult();
        });
        return own.Task;
    }

    /// <summary>Whether the other one has waited for him in vain.</summary>
    public bool IsIdle(string uid) => willing.Count > 0 && asking.Count == 0 && !willing.Contains(uid);

    /// <returns>Whether both have wanted it. It holds for one battle.</returns>
    public bool Take()
    {
        var wasReached = isReached;
        isReached = false;
        return wasReached;
    }
}
