namespace Morvesk;

/// <summary>
/// The time after which a show must be stuck: ten seconds of game time, and as many real ones, since a game that runs faster does not
/// load faster.
/// </summary>
sealed class Deadline(Clock clock)
{
    const double MaxSeconds = 10;

    readonly double start = clock.Now, realStart = clock.RealNow;

    public bool HasPassed => Math.Min(clock.Now - start, clock.RealNow - realStart) > MaxSeconds;
}
