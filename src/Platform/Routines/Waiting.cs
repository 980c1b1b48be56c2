namespace Morvesk.Platform;

/// <summary>One routine that is waiting.</summary>
readonly record struct Waiting(Flow Flow, Action Next, Wait.Kind Kind, long Frame, double Due, Task? Task)
{
    /// <summary>Tolerance for rounding errors in sums of frame times, so that no wait takes a frame too long.</summary>
    const double Hair = 0.0001;

    public bool IsDue(Clock clock) => Kind switch
    {
        Wait.Kind.Game => clock.Frame > Frame && clock.Now >= Due - Hair,
        Wait.Kind.Real => clock.Frame > Frame && clock.RealNow >= Due - Hair,
        Wait.Kind.Task => Task!.IsCompleted,
        _ => true,
    };
}
