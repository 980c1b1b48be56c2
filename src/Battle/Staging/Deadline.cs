namespace Morvesk;

/// <summary>
/// When a show that began now cannot have meant to go on. It has ten seconds of the game, and as many real ones: a game that runs faster does not
/// load faster.
/// </summary>
sealed class Deadline(Clock clock)
{
    const double Longest = 10;

    readonly double start = clock.Now, realStart = clock.RealNow;

    public bool HasPassed => Math.Min(clock.Now - start, clock.RealNow - realStart) > Longest;
}
