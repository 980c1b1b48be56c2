namespace Morvesk.Server;

/// <summary>Knows whether a player is alone on the server.</summary>
sealed class PlayerPresence(TimeProvider clock)
{
    /// <summary>A player who makes no call for this long counts as gone. Browsing cards makes no calls, so it has to be long.</summary>
    static readonly TimeSpan Timeout = TimeSpan.FromHours(1);

    (string Uid, DateTimeOffset Time) last, before; // the latest calls of two different players

    public void RecordCall(string uid)
    {
        if (last.Uid != uid)
            before = last;
        last = (uid, clock.GetUtcNow());
    }

    /// <summary>Whether any other player has made a call lately.</summary>
    public bool HasOthers(string uid) => (last.Uid == uid ? before : last) is { Uid: not null, Time: var time } && time + Timeout > clock.GetUtcNow();
}
