namespace Morvesk.Server;

/// <summary>
/// What strangers may do. Accounts cost nothing, so all who come from one network address share a limit. Twenty friends behind one router never
/// feel any, and this machine has none.
/// </summary>
sealed class Limits(TimeProvider clock)
{
    /// <summary>Of rooms. There are 90,000 numbers, and a stranger shall find none that leads to somebody.</summary>
    public Limit WrongNumbers { get; } = new(clock, 10, TimeSpan.FromMinutes(1));

    // What the server keeps for long, or for good.

    /// <summary>Also of devices, which come with the first session or with somebody else's player.</summary>
    public Limit Sessions { get; } = new(clock, 400, TimeSpan.FromHours(1));

    public Limit Players { get; } = new(clock, 60, TimeSpan.FromHours(1));
    public Limit DeckCodes { get; } = new(clock, 200, TimeSpan.FromHours(1));
}
