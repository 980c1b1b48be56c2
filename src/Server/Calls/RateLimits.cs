namespace Morvesk.Server;

/// <summary>
/// Limits for strangers. Accounts cost nothing, so everybody at one network address shares a limit. Twenty friends behind one router never reach it,
/// and this machine has none.
/// </summary>
sealed class RateLimits(TimeProvider clock)
{
    /// <summary>Failed attempts to guess a room number. There are 90,000, and a stranger should not find one that is in use.</summary>
    public RateLimit RoomGuesses { get; } = new(clock, 10, TimeSpan.FromMinutes(1));

    // Limits for what the server stores for a long time, or forever.

    /// <summary>Also limits devices: each comes with its first session or with a transferred player.</summary>
    public RateLimit Sessions { get; } = new(clock, 400, TimeSpan.FromHours(1));

    public RateLimit NewPlayers { get; } = new(clock, 60, TimeSpan.FromHours(1));
    public RateLimit NewDeckCodes { get; } = new(clock, 200, TimeSpan.FromHours(1));
}
