namespace Morvesk.Server;

/// <summary>Knows whether a player is alone on the server.</summary>
sealed class Company(TimeProvider clock)
{
    /// <summary>After so long without a call somebody is no longer there. Who only looks at his cards calls nobody for long.</summary>
    static readonly TimeSpan Absence = TimeSpan.FromHours(1);

    (string Uid, DateTimeOffset Time) last, before; // calls of two different players

    public void Note(string uid)
    {
        if (last.Uid != uid)
            before = last;
        last = (uid, clock.GetUtcNow());
    }

    /// <summary>Whether anybody else has called lately.</summary>
    public bool Has(string uid) => (last.Uid == uid ? before : last) is { Uid: not null, Time: var time } && time + Absence > clock.GetUtcNow();
}
